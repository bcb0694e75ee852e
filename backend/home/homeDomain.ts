/*
 * Hands the server the routes and live connections of the home tab, its menu and the trending
 * list, with pushTrending as the start hook.
 */
import { SocketTypes } from '../../src/constants/SharedConstants';
import type { Domain } from '../server/Domain';
import { homeLive } from './homeLive';
import { homeRoutes } from './homeRoutes';
import { menuRoutes } from './menuRoutes';
import { pushTrending, trendingLive, trendingRoutes } from './trending';

export const homeDomain: Domain = {
  routes: [menuRoutes, homeRoutes, trendingRoutes],
  live: { [SocketTypes.Home]: homeLive, [SocketTypes.Trending]: trendingLive },
  start: pushTrending,
};
