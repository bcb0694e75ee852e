/*
 * Gathers the routes, the live connection types and the start-up work around games into one record
 * for the server. Requests are answered by the route functions, while the pushers started here
 * send what happens later to open connections.
 */
import { SocketTypes } from '../../src/constants/SharedConstants';
import type { Domain } from '../server/Domain';
import { daysRoutes } from './daysRoutes';
import { directingRoutes } from './directingRoutes';
import { feedRoutes } from './feedRoutes';
import { gameLive, pushGames, scoresLive } from './gameLive';
import { gameRoutes } from './gameRoutes';
import { playGroupRoutes } from './playGroups';
import { playRoutes } from './playRoutes';
import { postLive, postRoutes } from './postRoutes';
import { gameStatsLive, pushStats, statsRoutes } from './stats/gameStats';
import { positionGraphLive, pushPositions } from './stats/positionGraph';

export const gamesDomain: Domain = {
  routes: [gameRoutes, daysRoutes, feedRoutes, statsRoutes, playRoutes, playGroupRoutes, postRoutes],
  devRoutes: [directingRoutes],
  live: {
    [SocketTypes.Game]: gameLive,
    [SocketTypes.Post]: postLive,
    [SocketTypes.Scores]: scoresLive,
    [SocketTypes.GameStats]: gameStatsLive,
    [SocketTypes.PositionGraph]: positionGraphLive,
  },
  // pushGames works by listening to the schedule's events, so what was played before this call is
  // not pushed by it.
  start(world) {
    pushGames(world);
    pushStats(world);
    pushPositions(world);
  },
};
