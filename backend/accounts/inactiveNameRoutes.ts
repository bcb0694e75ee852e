/*
 * Lets an account ask whether a name is on the list of inactive ones, and take it over. Both
 * routes go through `check`, which looks at the account's last claim first and at the name second;
 * only the POST route changes anything.
 */
import type { RefusableAnswer } from '../../src/api/records/common';
import type { Route } from '../server/Route';
import type { World } from '../World';
import type { Account } from './Account';
import { PerAccount } from './PerAccount';
import { nameKeyOf, toUserName } from './userNames';

const monthMs = 30 * 24 * 60 * 60_000;

/** Taking over the name of an account that nobody uses any more. */
export function inactiveNameRoutes(route: Route, { accounts }: World): void {
  // `lastAt` starts at 0, so whoever has not claimed a name yet passes the month test.
  const claims = new PerAccount(() => ({ lastAt: 0 }));

  function check(account: Account, userName: string): RefusableAnswer {
    if (Date.now() - claims.of(account).lastAt < monthMs) {
      return { success: false, message: 'You can request an inactive username once a month.' };
    }
    if (accounts.inactiveNames.has(nameKeyOf(userName))) return { success: true };
    return { success: false, message: 'No inactive account has that username.' };
  }

  route(
    'GET /usernameinactive',
    ({ account, query }): RefusableAnswer => check(account, query.userName ?? ''),
  );

  route('POST /changeusernameinactive', ({ account, session, body }): RefusableAnswer => {
    const userName = toUserName(body<{ userName: string }>().userName);
    const answer = check(account, userName);
    if (!answer.success) return answer;
    // The name leaves the inactive set before the account takes it, so a later claim of the same
    // name is refused.
    accounts.inactiveNames.delete(nameKeyOf(userName));
    claims.of(account).lastAt = Date.now();
    accounts.change(session, { userName });
    return answer;
  });
}
