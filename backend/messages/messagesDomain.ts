import type { SuccessAnswer } from '../../src/api/records/common';
import type { Domain } from '../server/Domain';
import type { Route } from '../server/Route';
import { Unseen } from '../users/Unseen';
import type { World } from '../World';

function routes(route: Route, world: World): void {
  const unseen = world.of(Unseen);

  route('PUT /messages/channels/:channelId/seen', ({ account, params }): SuccessAnswer => {
    delete unseen.of(account).activityMessageInfo[params.channelId];
    return { success: true };
  });

  route(
    'PUT /messages/channelrequestsseen',
    ({ account }): SuccessAnswer => unseen.set(account, { activityMessageRequestInfo: null }),
  );

  route(
    'PUT /messages/markallasread',
    ({ account }): SuccessAnswer =>
      unseen.set(account, { activityMessageInfo: {}, activityMessageRequestInfo: null }),
  );
}

export const messagesDomain: Domain = { routes: [routes] };
