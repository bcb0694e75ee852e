/*
 * Signs people in and out, and tells which accounts on a device have unread activity. A two-factor
 * sign-in takes two calls to the same route: the first brings no code and has one sent, the second
 * repeats login and password along with it. The purpose string, `login ` plus the user id, ties
 * the two together.
 */
import { intersection } from 'es-toolkit';
import type { SuccessAnswer } from '../../src/api/records/common';
import type { LoginAnswer } from '../../src/api/records/users';
import { listOf } from '../listOf';
import type { Route } from '../server/Route';
import { Unseen } from '../users/Unseen';
import type { World } from '../World';
import { factorAddressOf } from './Account';
import { Codes, veiled } from './Codes';
import { isPassword } from './passwords';

const ignoresAuth = { ignoresAuth: true };

interface UnreadInfo {
  userId: string;
  isUnread: boolean;
}

/** Signing in and out. */
export function signInRoutes(route: Route, world: World): void {
  const { accounts } = world;
  const codes = world.of(Codes);

  route(
    'POST /login',
    async ({ body }): Promise<LoginAnswer> => {
      const { login, password, tfaAuthCode } = body<{
        login: string;
        password: string;
        tfaAuthCode: string;
      }>();
      const account = accounts.find(login);
      // An unknown login, an account without a password and a wrong password share one answer,
      // which does not tell them apart.
      if (!account?.passwordHash || !(await isPassword(password, account.passwordHash))) {
        return { success: false, message: 'That login and password do not match.' };
      }
      // Reached only with the right password, so a login name alone does not get a code sent.
      if (account.twoFactorType) {
        const purpose = `login ${account.user.id}`;
        const sentTo = factorAddressOf(account, account.twoFactorType);
        if (!tfaAuthCode) {
          codes.send(purpose, sentTo ?? '');
          return {
            success: false,
            tfaRequired: true,
            message: `Enter the code we sent to ${veiled(sentTo)}.`,
          };
        }
        // `use` takes the code away, so it does not open a second session.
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
    const userIds = listOf(body<{ userIds: string[] }>().userIds);
    // Ids that do not share this session's device are left out of the answer without an error,
    // before anything about them is looked up.
    const unreadInfo = intersection(userIds, accounts.sharingDevice(session)).map((userId) => ({
      userId,
      isUnread: Boolean(world.of(Unseen).of(accounts.asked(userId)).activityInfo),
    }));
    return { unreadInfo };
  });
}
