import type { SuccessAnswer } from '../../src/api/records/common';
import type { OnboardingInfo } from '../../src/api/records/users';
import type { Domain } from '../server/Domain';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { checklistRoutes } from './checklistRoutes';

const needsAuth = { needsAuth: true };

function routes(route: Route, world: World): void {
  route('PUT /useronboardingfavoritescomplete', (): SuccessAnswer => ({ success: true }), needsAuth);

  route(
    'GET /useronboardinginfo',
    (): { onboardingInfo: OnboardingInfo } => ({ onboardingInfo: examplePlay(world) }),
    needsAuth,
  );

  route('GET /userfavoritetopplay', (): OnboardingInfo => examplePlay(world));
}

/** The best play of the day, with the game that a newcomer can watch again. */
export function examplePlay({ schedule }: World): OnboardingInfo {
  const [play] = schedule.live.flatMap(({ plays }) => plays).sort((a, b) => b.value - a.value);
  return {
    play,
    gameId: play.gameId,
    sport: play.sport,
    replayNumPlays: 5,
    replayPlayDelayMs: 2500,
    ignoreReplayPlayIds: [],
  };
}

export const onboardingDomain: Domain = { routes: [routes, checklistRoutes] };
