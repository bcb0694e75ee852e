/*
 * Resets a forgotten password in two steps. Either of the first two routes finds the account,
 * makes a random handle and sends a code; the last one takes the handle, the code and the new
 * password together, and signs the person in. The handle leads to the account and the code proves
 * that the message arrived, so neither is enough alone.
 */
import { randomBytes } from 'node:crypto';
import type { SuccessAnswer } from '../../src/api/records/common';
import type { SignInAnswer } from '../../src/api/records/users';
import { CountryCodes } from '../../src/constants/CountryCodes';
import { UserAuthTypes } from '../../src/constants/SharedConstants';
import type { Route } from '../server/Route';
import type { World } from '../World';
import type { Account } from './Account';
import { Codes, codeLifetimeMs, veiled } from './Codes';
import { hashNewPassword } from './passwords';
import { ShortLived } from './ShortLived';

const ignoresAuth = { ignoresAuth: true };

interface ResetAnswer extends SuccessAnswer {
  authResetChip?: string;
  resetType?: UserAuthTypes;
  resetDisplay?: string;
}

/** Forgotten passwords. */
export function passwordResetRoutes(route: Route, world: World): void {
  const { accounts } = world;
  const codes = world.of(Codes);
  // The handle of a password reset under way, and whose password it is.
  const resets = new ShortLived<Account>(codeLifetimeMs);

  // The purpose string, `reset ` plus the handle, ties the code to this one reset. The last route
  // has to build it in the same way.
  const startReset = (account: Account, sentTo: string) => {
    const authResetChip = randomBytes(16).toString('hex');
    resets.set(authResetChip, account);
    codes.send(`reset ${authResetChip}`, sentTo, `reset of ${account.user.id}`);
    return authResetChip;
  };

  route(
    'POST /forgotpassword/usernameemail',
    ({ body }): ResetAnswer => {
      const account = accounts.find(body<{ login: string }>().login);
      const sentTo = account?.email ?? account?.phoneNumber;
      // No account, no password hash and no address to send to all get the same bare refusal.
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
      const prefix = CountryCodes.find(({ code }) => code === countryCode)?.prefix;
      const account = accounts.find(`+${prefix}${phoneNumber}`);
      if (!account?.passwordHash) return { success: false };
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
      // Hashing comes before the code is used: a password that is too short throws here and leaves
      // both handle and code good for another try.
      const passwordHash = await hashNewPassword(password);
      if (!account || !codes.use(`reset ${authResetChip}`, authCode)) return { success: false };
      resets.delete(authResetChip);
      account.passwordHash = passwordHash;
      // The older sessions end before `signIn` opens the new one, which would otherwise be ended
      // with them.
      accounts.signOutOthers(account.user.id);
      return { success: true, ...accounts.signIn(account) };
    },
    ignoresAuth,
  );
}
