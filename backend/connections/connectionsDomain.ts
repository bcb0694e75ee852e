import type { SuccessAnswer } from '../../src/api/records/common';
import type { Domain } from '../server/Domain';
import type { Route } from '../server/Route';
import { Unseen } from '../users/Unseen';
import type { World } from '../World';

function routes(route: Route, world: World): void {
  route(
    'PUT /connections/clearfriendrequestinfo',
    ({ account }): SuccessAnswer => world.of(Unseen).set(account, { activityConnectionInfo: null }),
  );
}

export const connectionsDomain: Domain = { routes: [routes] };
