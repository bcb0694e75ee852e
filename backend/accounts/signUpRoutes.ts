/*
 * Creates an account in stages: a sign-up by email or phone sends a code, a check can confirm it,
 * and completion sets the password, settles the name and signs in. Both ways of signing up end in
 * `signUp`, which keeps the unfinished account in `accounts.newcomers` under its user id, where
 * completion finds it. The code's purpose, `signup ` plus that id, has to be the same wherever a
 * code is sent, checked or used.
 */
import type { SuccessAnswer } from '../../src/api/records/common';
import type { SignInAnswer, SignupAnswer } from '../../src/api/records/users';
import { CountryCodes } from '../../src/constants/CountryCodes';
import { Referrals } from '../referrals/Referrals';
import { Refusal } from '../server/Refusal';
import type { Route } from '../server/Route';
import type { World } from '../World';
import type { Account } from './Account';
import { isEmail, isPhoneNumber } from './addresses';
import { Codes } from './Codes';
import { hashNewPassword } from './passwords';

const ignoresAuth = { ignoresAuth: true };

/** A new account: unverified until the code that was sent comes back with a password. */
export function signUpRoutes(route: Route, world: World): void {
  const { accounts } = world;
  const codes = world.of(Codes);

  route('POST /signup/verifyusername', ({ viewer, body }): { available: boolean } => {
    const { userName, isChangingUserName } = body<{ userName: string; isChangingUserName: boolean }>();
    // Who signs up for a second account cannot have the name of the first.
    return { available: Boolean(accounts.freeName(userName, isChangingUserName ? viewer : undefined)) };
  });

  route(
    'POST /signup/email',
    ({ body }): SignupAnswer => {
      const { email = '', ...rest } = body<{ email: string; userName: string; referralCode: string }>();
      if (!isEmail(email)) throw new Refusal(400, 'That is not an email address.');
      return signUp({ email }, email, email, rest);
    },
    ignoresAuth,
  );

  route(
    'POST /signup/phone',
    ({ body }): SignupAnswer => {
      const {
        phoneNumber = '',
        countryCode = 'US',
        ...rest
      } = body<{ phoneNumber: string; countryCode: string; userName: string; referralCode: string }>();
      if (!isPhoneNumber(phoneNumber)) throw new Refusal(400, 'That is not a phone number.');
      const country = CountryCodes.find(({ code }) => code === countryCode);
      if (!country) throw new Refusal(400, 'That is not a country.');
      // US with 3125550142 gives +13125550142. The prefix is part of the login, so equal digits
      // under another prefix belong to somebody else.
      const login = `+${country.prefix}${phoneNumber}`;
      return signUp({ phoneNumber, countryCode, phonePrefix: country.prefix }, login, phoneNumber, rest);
    },
    ignoresAuth,
  );

  // Turns the empty answer of `accounts.freeName` into a refusal, so that callers below always
  // hold a usable name.
  function freeName(sent?: string): string {
    const userName = accounts.freeName(sent);
    if (!userName) throw new Refusal(400, 'Username is not available');
    return userName;
  }

  function signUp(
    credentials: Partial<Account>,
    login: string,
    sentTo: string,
    { userName: wanted, referralCode: given }: { userName?: string; referralCode?: string },
  ): SignupAnswer {
    // For a login that already has an account the answer only says so: nothing is created and no
    // code is sent.
    const member = accounts.find(login);
    if (member) {
      const { id, status } = member.user;
      return { exists: true, deviceId: null, user: { id, status } };
    }
    const userName = freeName(wanted);
    // Signing up again takes the unfinished account with its old id and sends a new code for it.
    // The wanted name must be free but is stored only on a new account; completion asks for it
    // again.
    const known = accounts.newcomerAt(login);
    const account = known ?? accounts.begin({ userName, ...credentials });
    const { user } = account;
    const isReferred = world.of(Referrals).join(account, given);
    // Set for a known account too, which starts its hour anew.
    accounts.newcomers.set(user.id, account);
    codes.send(`signup ${user.id}`, sentTo);
    return {
      exists: known !== undefined,
      deviceId: null,
      user: { id: user.id, status: user.status },
      ...(given && !isReferred && { referralCodeErrorMessage: 'We do not know that referral code.' }),
    };
  }

  route(
    'POST /signup/verifyauthcode',
    ({ body }): SuccessAnswer => {
      const { userId, authCode, authResetChip } = body<{
        userId: string;
        authCode: string;
        authResetChip: string;
      }>();
      // `check` leaves the code in place, because the completing request has to bring it again.
      // With a reset handle the same route serves forgotten passwords.
      return {
        success: codes.check(authResetChip ? `reset ${authResetChip}` : `signup ${userId}`, authCode),
      };
    },
    ignoresAuth,
  );

  route(
    'PUT /signup/complete',
    async ({ body }): Promise<SignInAnswer> => {
      const {
        userId = '',
        authCode,
        password,
        userName,
      } = body<{
        userId: string;
        authCode: string;
        password: string;
        userName: string;
      }>();
      const account = accounts.newcomers.get(userId);
      // The only wait in this handler. From the code check to `signIn` no other request gets in
      // between, so a name found free is still free when `finish` takes it.
      const passwordHash = await hashNewPassword(password);
      if (!account || !codes.check(`signup ${userId}`, authCode)) return { success: false };
      // The code has only been checked so far: a name that is taken throws here, and the person
      // can try another with the same code.
      const name = freeName(userName);
      codes.use(`signup ${userId}`, authCode);
      account.passwordHash = passwordHash;
      accounts.finish(account, name);
      world.of(Referrals).welcome(account);
      return { success: true, ...accounts.signIn(account) };
    },
    ignoresAuth,
  );
}
