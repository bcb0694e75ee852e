import { SocketTypes } from '../../src/constants/SharedConstants';
import type { Domain } from '../server/Domain';
import { gameLive, pushGames, scoresLive } from './gameLive';
import { gameRoutes } from './gameRoutes';
import { playRoutes } from './playRoutes';

export const gamesDomain: Domain = {
  routes: [gameRoutes, playRoutes],
  live: { [SocketTypes.Game]: gameLive, [SocketTypes.Scores]: scoresLive },
  start: pushGames,
};
