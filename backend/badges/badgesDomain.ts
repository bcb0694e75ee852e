import type { BadgeInfo } from '../../src/api/records/achievements';
import { briefRecord } from '../accounts/Account';
import type { Domain } from '../server/Domain';
import { found } from '../server/found';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { seedBadges } from './seedBadges';

function routes(route: Route, { accounts }: World): void {
  route('GET /user/badge/:badgeId', ({ params }): BadgeInfo => {
    const { userId, ...badge } = found(seedBadges, params.badgeId, 'badge');
    return { badge, user: briefRecord(accounts.asked(userId)) };
  });
}

export const badgesDomain: Domain = { routes: [routes] };
