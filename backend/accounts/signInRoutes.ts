import { randomBytes } from 'node:crypto';
import type { FastifyInstance } from 'fastify';
import { MinPasswordLength, TwoFactorTypes, UserStatuses } from '../../src/constants/SharedConstants';
import type { Account } from '../records';
import { accountOf } from '../server/createRestServer';
import { Refusal } from '../server/Refusal';
import type { World } from '../World';
import { hashPassword, isPassword } from './passwords';

const ignoresAuth = { config: { ignoresAuth: true } };
const referralCode = 'friends';

/** Signing in and out, signing up, and forgotten passwords. */
export function signInRoutes(app: FastifyInstance, { accounts, codes }: World): void {
  // The handle of a password reset under way, and whose password it is.
  const resets = new Map<string, Account>();

  const startReset = (account: Account, sentTo: string) => {
    const authResetChip = randomBytes(16).toString('hex');
    resets.set(authResetChip, account);
    codes.send(`reset ${authResetChip}`, sentTo);
    return authResetChip;
  };

  app.post<{ Body: { login?: string; password?: string; tfaAuthCode?: string } }>(
    '/login',
    ignoresAuth,
    async ({ body: { login = '', password = '', tfaAuthCode } }) => {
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
  );

  app.put('/logout', async (request) => {
    accountOf(request);
    accounts.signOut(request.session?.deviceId ?? '');
    return { success: true };
  });

  app.post<{ Body: { userName?: string } }>('/signup/verifyusername', async (request) => ({
    available: accounts.isNameFree(request.body.userName ?? '', request.session?.account),
  }));

  app.post<{ Body: { email?: string; userName?: string; referralCode?: string } }>(
    '/signup/email',
    ignoresAuth,
    async ({ body: { email = '', ...rest } }) => {
      if (!/^\S+@\S+\.\S+$/.test(email)) throw new Refusal(400, 'That is not an email address.');
      return signUp({ email }, email, rest);
    },
  );

  app.post<{
    Body: { phoneNumber?: string; countryCode?: string; userName?: string; referralCode?: string };
  }>('/signup/phone', ignoresAuth, async ({ body: { phoneNumber = '', countryCode = 'US', ...rest } }) => {
    if (!/^\d{6,14}$/.test(phoneNumber)) throw new Refusal(400, 'That is not a phone number.');
    return signUp({ phoneNumber, countryCode, phonePrefix: '1' }, phoneNumber, rest);
  });

  function signUp(
    credentials: Partial<Account>,
    sentTo: string,
    { userName = '', referralCode: given }: { userName?: string; referralCode?: string },
  ) {
    const known = accounts.find(sentTo);
    const answer = { exists: known !== undefined, deviceId: null };
    if (known && known.user.status !== UserStatuses.Unverified) {
      return { ...answer, user: { id: known.user.id, status: known.user.status } };
    }
    if (!accounts.isNameFree(userName, known)) throw new Refusal(400, 'Username is not available');
    const { user } = known ?? accounts.create({ userName, ...credentials });
    codes.send(`signup ${user.id}`, sentTo);
    return {
      ...answer,
      user: { id: user.id, status: user.status },
      ...(given &&
        given !== referralCode && { referralCodeErrorMessage: 'We do not know that referral code.' }),
    };
  }

  app.post<{ Body: { userId?: string; authCode?: string; authResetChip?: string } }>(
    '/signup/verifyauthcode',
    ignoresAuth,
    async ({ body: { userId, authCode, authResetChip } }) => ({
      success: codes.check(authResetChip ? `reset ${authResetChip}` : `signup ${userId}`, authCode),
    }),
  );

  app.put<{
    Body: { userId?: string; authCode?: string; password?: string; userName?: string };
  }>(
    '/signup/complete',
    ignoresAuth,
    async ({ body: { userId = '', authCode, password, userName = '' } }) => {
      const account = accounts.get(userId);
      const passwordHash = await hashNewPassword(password);
      if (!accounts.isNameFree(userName, account)) throw new Refusal(400, 'Username is not available');
      if (!account || !codes.use(`signup ${userId}`, authCode)) return { success: false };
      account.passwordHash = passwordHash;
      Object.assign(account.user, { userName, name: userName, status: UserStatuses.Verified });
      return { success: true, ...accounts.signIn(account) };
    },
  );

  app.post<{ Body: { login?: string } }>(
    '/forgotpassword/usernameemail',
    ignoresAuth,
    async ({ body: { login = '' } }) => {
      const account = accounts.find(login);
      const sentTo = account?.email ?? account?.phoneNumber;
      if (!account?.passwordHash || !sentTo) return { success: false };
      const resetType = account.email ? TwoFactorTypes.Email : TwoFactorTypes.PhoneNumber;
      return {
        success: true,
        authResetChip: startReset(account, sentTo),
        resetType,
        resetDisplay: veiled(sentTo),
      };
    },
  );

  app.post<{ Body: { phoneNumber?: string } }>(
    '/forgotpassword/phonenumber',
    ignoresAuth,
    async ({ body: { phoneNumber = '' } }) => {
      const account = accounts.find(phoneNumber);
      if (!account?.passwordHash || account.phoneNumber !== phoneNumber) return { success: false };
      return { success: true, authResetChip: startReset(account, phoneNumber) };
    },
  );

  app.put<{ Body: { authResetChip?: string; authCode?: string; password?: string } }>(
    '/forgotpassword/complete',
    ignoresAuth,
    async ({ body: { authResetChip = '', authCode, password } }) => {
      const account = resets.get(authResetChip);
      const passwordHash = await hashNewPassword(password);
      if (!account || !codes.use(`reset ${authResetChip}`, authCode)) return { success: false };
      resets.delete(authResetChip);
      account.passwordHash = passwordHash;
      accounts.signOutOthers(account.user.id);
      return { success: true, ...accounts.signIn(account) };
    },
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
