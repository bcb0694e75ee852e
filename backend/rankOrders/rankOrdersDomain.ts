import type { EntityRankOrder } from '../../src/api/records/passes';
import { seeded } from '../seeded';
import type { Domain } from '../server/Domain';
import { found } from '../server/found';
import type { Route } from '../server/Route';

const orders: EntityRankOrder[] = [
  { id: seeded.rankOrderId, display: 'Rank the contenders', subDisplay: 'Who lifts the trophy this season?' },
];

function routes(route: Route): void {
  route('GET /entityrankorders/:rankOrderId', ({ params }): { entityRankOrder: EntityRankOrder } => ({
    entityRankOrder: found(orders, params.rankOrderId, 'ranking'),
  }));
}

export const rankOrdersDomain: Domain = { routes: [routes] };
