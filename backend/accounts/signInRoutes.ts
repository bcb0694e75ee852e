import { randomBytes } from 'node:crypto';
import { intersection } from 'es-toolkit';
import type { SuccessAnswer } from '../../src/api/records/common';
import type { LoginAnswer, SignInAnswer, SignupAnswer } from '../../src/api/records/users';
import { CountryCodes } from '../../src/constants/CountryCodes';
import {
  MinPasswordLength,
  TwoFactorTypes,
  UserAuthTypes,
  UserStatuses,
} from '../../src/constants/SharedConstants';
import { Referrals } from '../referrals/Referrals';
import { Refusal } from '../server/Refusal';
import type { Route } from '../server/Route';
import { Unseen } from '../users/Unseen';
import type { World } from '../World';
import type { Account } from './Account';
import { Codes } from './Codes';
import { hashPassword, isPassword } from './passwords';

const ignoresAuth = { ignoresAuth: true };

interface UnreadInfo {
  userId: string;
  isUnread: boolean;
}

interface ResetAnswer extends SuccessAnswer {
  authResetChip?: string;
  resetType?: UserAuthTypes;
  resetDisplay?: string;
}

/** Signing in and out, signing up, and forgotten passwords. */
export function signInRoutes(route: Route, world: World): void {
  const { accounts } = world;
  const codes = world.of(Codes);
  // The handle of a password reset under way, and whose password it is.
  const resets = new Map<string, Account>();

  const startReset = (account: Account, sentTo: string) => {
    const authResetChip = randomBytes(16).toString('hex');
    resets.set(authResetChip, account);
    codes.send(`reset ${authResetChip}`, sentTo);
    return authResetChip;
  };

  route(
    'POST /login',
    async ({ body }): Promise<LoginAnswer> => {
      const {
        login = '',
        password = '',
        tfaAuthCode,
      } = body<{ login: string; password: string; tfaAuthCode: string }>();
      const account = accounts.find(login);
      if (!account?.passwordHash || !(await isPassword(password, account.passwordHash))) {
        return { success: false, message: 'That login and password do not match.' };
      }
      if (account.twoFactorType) {
        const purpose = `login ${account.user.id}`;
        const sentTo = account.twoFactorType === TwoFactorTypes.Email ? account.email : account.phoneNumber;
        if (!tfaAuthCode) {
          codes.send(purpose, sentTo ?? '');
          return {
            success: false,
            tfaRequired: true,
            message: `Enter the code we sent to ${veiled(sentTo)}.`,
          };
        }
        if (!codes.use(purpose, tfaAuthCode)) {
          return { success: false, tfaRequired: true, message: 'That code is wrong or has expired.' };
        }
      }
      return { success: true, ...accounts.signIn(account) };
    },
    ignoresAuth,
  );

  route('PUT /logout', ({ session }): SuccessAnswer => {
    accounts.signOut(session.deviceId);
    return { success: true };
  });

  route('POST /useraccountsunread', ({ session, body }): { unreadInfo: UnreadInfo[] } => {
    const { userIds = [] } = body<{ userIds: string[] }>();
    const unreadInfo = intersection(userIds, accounts.sharingDevice(session)).map((userId) => ({
      userId,
      isUnread: Boolean(world.of(Unseen).of(accounts.asked(userId)).activityInfo),
    }));
    return { unreadInfo };
  });

  route('POST /signup/verifyusername', ({ viewer, body }): { available: boolean } => {
    const { userName = '', isChangingUserName } = body<{ userName: string; isChangingUserName: boolean }>();
    // Who signs up for a second account cannot have the name of the first.
    return { available: accounts.isNameFree(userName, isChangingUserName ? viewer : undefined) };
  });

  route(
    'POST /signup/email',
    ({ body }): SignupAnswer => {
      const { email = '', ...rest } = body<{ email: string; userName: string; referralCode: string }>();
      if (!/^\S+@\S+\.\S+$/.test(email)) throw new Refusal(400, 'That is not an email address.');
      return signUp({ email }, email, rest);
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
      if (!/^\d{6,14}$/.test(phoneNumber)) throw new Refusal(400, 'That is not a phone number.');
      const country = CountryCodes.find(({ code }) => code === countryCode);
      if (!country) throw new Refusal(400, 'That is not a country.');
      return signUp({ phoneNumber, countryCode, phonePrefix: country.prefix }, phoneNumber, rest);
    },
    ignoresAuth,
  );

  function signUp(
    credentials: Partial<Account>,
    sentTo: string,
    { userName = '', referralCode: given }: { userName?: string; referralCode?: string },
  ): SignupAnswer {
    const known = accounts.find(sentTo);
    const answer = { exists: known !== undefined, deviceId: null };
    if (known && known.user.status !== UserStatuses.Unverified) {
      return { ...answer, user: { id: known.user.id, status: known.user.status } };
    }
    if (!accounts.isNameFree(userName, known)) throw new Refusal(400, 'Username is not available');
    const account = known ?? accounts.create({ userName, ...credentials });
    const { user } = account;
    const isReferred = world.of(Referrals).join(account, given);
    codes.send(`signup ${user.id}`, sentTo);
    return {
      ...answer,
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
        userName = '',
      } = body<{ userId: string; authCode: string; password: string; userName: string }>();
      const account = accounts.get(userId);
      const passwordHash = await hashNewPassword(password);
      if (!accounts.isNameFree(userName, account)) throw new Refusal(400, 'Username is not available');
      if (!account || !codes.use(`signup ${userId}`, authCode)) return { success: false };
      account.passwordHash = passwordHash;
      Object.assign(account.user, { userName, name: userName, status: UserStatuses.Verified });
      world.of(Referrals).welcome(account);
      return { success: true, ...accounts.signIn(account) };
    },
    ignoresAuth,
  );

  route(
    'POST /forgotpassword/usernameemail',
    ({ body }): ResetAnswer => {
      const { login = '' } = body<{ login: string }>();
      const account = accounts.find(login);
      const sentTo = account?.email ?? account?.phoneNumber;
      if (!account?.passwordHash || !sentTo) return { success: false };
      const resetType = account.email ? UserAuthTypes.Email : UserAuthTypes.Phone;
      return {
        success: true,
        authResetChip: startReset(account, sentTo),
        resetType,
        resetDisplay: veiled(sentTo),
      };
    },
    ignoresAuth,
  );

  route(
    'POST /forgotpassword/phonenumber',
    ({ body }): ResetAnswer => {
      const { phoneNumber = '', countryCode } = body<{ phoneNumber: string; countryCode: string }>();
      const account = accounts.find(phoneNumber);
      const prefix = CountryCodes.find(({ code }) => code === countryCode)?.prefix;
      const isTheirs = account?.phoneNumber === phoneNumber && account.phonePrefix === prefix;
      if (!isTheirs || !account.passwordHash) return { success: false };
      return { success: true, authResetChip: startReset(account, phoneNumber) };
    },
    ignoresAuth,
  );

  route(
    'PUT /forgotpassword/complete',
    async ({ body }): Promise<SignInAnswer> => {
      const {
        authResetChip = '',
        authCode,
        password,
      } = body<{ authResetChip: string; authCode: string; password: string }>();
      const account = resets.get(authResetChip);
      const passwordHash = await hashNewPassword(password);
      if (!account || !codes.use(`reset ${authResetChip}`, authCode)) return { success: false };
      resets.delete(authResetChip);
      account.passwordHash = passwordHash;
      accounts.signOutOthers(account.user.id);
      return { success: true, ...accounts.signIn(account) };
    },
    ignoresAuth,
  );
}

async function hashNewPassword(password = ''): Promise<string> {
  if (password.length < MinPasswordLength) {
    throw new Refusal(400, `A password needs at least ${MinPasswordLength} characters.`);
  }
  return hashPassword(password);
}

/** "mara@kivo.example" as "m•••@kivo.example", and a number by its last digits. */
export function veiled(sentTo: string | null): string {
  if (!sentTo) return '';
  return sentTo.includes('@') ? sentTo.replace(/^(.).*@/, '$1•••@') : `•••${sentTo.slice(-4)}`;
}
