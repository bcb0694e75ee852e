/*
 * Answers for one badge, for a person's badges by category, and for the choice of favorites. The
 * routes share the entry that Badges has for an account: the last one replaces its favorites, and
 * the list by category reads its priorities from them.
 */
import { groupBy } from 'es-toolkit';
import type { BadgeCategory, BadgeInfo } from '../../src/api/records/achievements';
import type { PriorityRecord, SuccessAnswer } from '../../src/api/records/common';
import { NumBadgeFavorites } from '../../src/constants/ProfileDisplay';
import { briefRecord } from '../accounts/Account';
import { chosenAmong } from '../profiles/chosenAmong';
import type { Domain } from '../server/Domain';
import { found } from '../server/found';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { Badges } from './Badges';
import { holderIdOf } from './seedBadges';

function routes(route: Route, world: World): void {
  const { accounts } = world;
  const badges = world.of(Badges);

  route('GET /user/badge/:badgeId', ({ params: { badgeId } }): BadgeInfo => {
    // The path names no user, as the badge id tells its holder: 1203 belongs to account 12. The
    // badge is then looked for among that person's own.
    const holder = accounts.asked(holderIdOf(Number(badgeId)));
    return { badge: found(badges.of(holder).all, badgeId, 'badge'), user: briefRecord(holder) };
  });

  route('GET /user/:userId/badges', ({ params }): { badges: BadgeCategory[] } => {
    const { all, favorites } = badges.of(accounts.asked(params.userId));
    // Priorities count from 1 in the order of the favorites. A badge that is not among them has
    // index -1 and so gets 0.
    const records = all.map((badge) => ({ ...badge, priority: favorites.indexOf(badge) + 1 }));
    const categories = Object.entries(groupBy(records, ({ category }) => category));
    return { badges: categories.map(([category, badges]) => ({ category, badges })) };
  });

  route('PUT /userbadgepriorities', ({ account, body }): SuccessAnswer => {
    const { badgePriority } = body<{ badgePriority: PriorityRecord[] }>();
    const own = badges.of(account);
    // The favorites have to be the very objects of own.all: indexOf compares by identity, and
    // copies would all be listed with priority 0.
    own.favorites = chosenAmong(own.all, ({ id }) => id, badgePriority, NumBadgeFavorites);
    return { success: true };
  });
}

export const badgesDomain: Domain = { routes: [routes] };
