/*
 * Lets people mute, block and report one another, and lets staff ban or shadow ban them. Mutes and
 * blocks are stored with the person who asks for them; reports and bans are stored with the person
 * they are about. The staff's routes check the caller's canBan flag before they do anything else.
 */
import type { MenuOptionRecord, RefusableAnswer, SuccessAnswer } from '../../src/api/records/common';
import type { UserRecord } from '../../src/api/records/users';
import { type Account, briefRecord } from '../accounts/Account';
import { Connections } from '../connections/Connections';
import { Refusal } from '../server/Refusal';
import type { Route } from '../server/Route';
import { textOf } from '../visibleText';
import type { World } from '../World';
import { Conduct } from './Conduct';

const hourMs = 3_600_000;

/**
 * The value is what a client sends back as strikeType. The hours set the length of the ban and the
 * description tells it to people, so the two must be changed together: 24 is 1 day, 720 is 30
 * days.
 */
const strikes = [
  { value: 'spam', label: 'Spam', description: '1 hour', hours: 1 },
  { value: 'insults', label: 'Insults', description: '1 day', hours: 24 },
  { value: 'hate', label: 'Hate or threats', description: '30 days', hours: 720 },
];

/** Muting, blocking and reporting people, and the staff's strikes. */
export function conductRoutes(route: Route, world: World): void {
  const { accounts } = world;
  const conduct = world.of(Conduct);

  // Keeps people from muting, blocking, reporting or banning themselves.
  const otherThan = (account: Account, userId: string) => {
    if (userId === account.user.id) throw new Refusal(400, 'That is you.');
    return accounts.asked(userId);
  };
  const checkStaff = ({ user }: Account) => {
    if (!user.flags.canBan) throw new Refusal(403, 'Only the staff can do that.');
  };

  // Each pair makes three routes: mute and muted give the list at mutedusers and the actions mute
  // and unmute. The second word is also the name of the set in the person's standing, so it cannot
  // be changed here alone.
  for (const [verb, list] of [
    ['mute', 'muted'],
    ['block', 'blocked'],
  ] as const) {
    // An id whose account is not found is left out of the list instead of failing it.
    route(`GET /${list}users`, ({ account }): { users: UserRecord[] } => ({
      users: [...conduct.of(account)[list]].flatMap((id) => accounts.get(id) ?? []).map(briefRecord),
    }));

    route(`PUT /user/:userId/${verb}`, ({ account, params }): SuccessAnswer => {
      const other = otherThan(account, params.userId);
      // The list is a set, so muting or blocking somebody twice changes nothing.
      conduct.of(account)[list].add(other.user.id);
      // Blocking also ends the connection between the two; muting leaves it as it is.
      if (verb === 'block') world.of(Connections).sever(account, other);
      return { success: true };
    });

    route(`PUT /user/:userId/un${verb}`, ({ account, params }): SuccessAnswer => {
      // An id that is not in the set is no error. Unblocking does not bring back the connection
      // that the block ended.
      conduct.of(account)[list].delete(params.userId);
      return { success: true };
    });
  }

  route('POST /user/:userId/report', ({ account, params, body }): SuccessAnswer => {
    const { reason, commentId } = body<{ reason: string; commentId: number }>();
    // Reports add up: two from the same person are both kept.
    conduct
      .of(otherThan(account, params.userId))
      .reports.push({ byUserId: account.user.id, reason: textOf(reason), commentId });
    return { success: true };
  });

  route(
    'GET /userbanstrikeinfo',
    ({ account }): { header: string; description: string; options: MenuOptionRecord[] } => {
      checkStaff(account);
      // The hours are taken out of the options, as the description already tells the length.
      return {
        header: 'Ban strike',
        description: 'The member cannot comment for as long as the strike lasts.',
        options: strikes.map(({ hours, ...option }) => option),
      };
    },
  );

  route('PUT /user/:userId/shadowban', ({ account, params }): SuccessAnswer & { isShadowBanned: boolean } => {
    checkStaff(account);
    const standing = conduct.of(otherThan(account, params.userId));
    // One route both sets and lifts the ban. The flag is missing at first, so the first call makes
    // it true and the next false.
    standing.isShadowBanned = !standing.isShadowBanned;
    return { success: true, isShadowBanned: standing.isShadowBanned };
  });

  route('PUT /user/:userId/banstrike', ({ account, params, body }): RefusableAnswer => {
    checkStaff(account);
    const struck = otherThan(account, params.userId);
    const strike = strikes.find(({ value }) => value === body<{ strikeType: string }>().strikeType);
    // An unknown strike is answered with a message, not thrown as a refusal.
    if (!strike) return { success: false, message: 'There is no such strike.' };
    const standing = conduct.of(struck);
    // The later end wins, so strikes neither add up nor shorten one another: an hour for spam
    // during a ban of 30 days leaves the 30 days as they are.
    standing.suspendedUntil = Math.max(standing.suspendedUntil, Date.now() + strike.hours * hourMs);
    return { success: true, message: `@${struck.user.userName} is banned for ${strike.description}` };
  });
}
