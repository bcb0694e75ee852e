/*
 * Picks an example play from the live games for newcomers, together with the settings for
 * replaying it, and offers it on two routes. The route that marks the favourites as complete only
 * answers with success and changes nothing.
 */
import type { SuccessAnswer } from '../../src/api/records/common';
import type { OnboardingInfo } from '../../src/api/records/users';
import type { Account } from '../accounts/Account';
import { favoritesOf } from '../explore/favoritesOf';
import type { Domain } from '../server/Domain';
import { Refusal } from '../server/Refusal';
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

  // Passes the viewer on, so their favourites go first; the route above asks without an account.
  route('GET /userfavoritetopplay', ({ viewer }): OnboardingInfo => examplePlay(world, viewer));
}

/** The best play of the live games, if it can be one of this person's favourites, with its game to watch again. */
export function examplePlay({ schedule }: World, account?: Account): OnboardingInfo {
  const isFavorite = favoritesOf(account);
  // flatMap makes a new array, so sorting it leaves the schedule's own plays in order. With the
  // highest value first, find gives the best favourite and at(0) the best of all.
  const plays = schedule.live.flatMap(({ plays }) => plays).sort((a, b) => b.value - a.value);
  const play =
    plays.find(
      ({ primaryPlayer, teamId }) => primaryPlayer && isFavorite({ playerId: primaryPlayer.id, teamId }),
    ) ?? plays.at(0);
  // Lacking a favourite is no reason to end here, since the best play of all takes its place. This
  // is reached only when the live games hold no plays between them.
  if (!play) throw new Refusal(409, 'No game is live.');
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
