/*
 * Gathers the route groups about seasons, from leaders and rankings to standings and comparisons,
 * into one domain.
 */
import type { Domain } from '../server/Domain';
import { compareRoutes } from './compareRoutes';
import { leaderRoutes } from './leaderRoutes';
import { rankingRoutes } from './rankingRoutes';
import { standingsRoutes } from './standingsRoutes';
import { statInfoRoutes } from './statInfoRoutes';
import { stretchRoutes } from './stretchRoutes';

export const seasonsDomain: Domain = {
  routes: [leaderRoutes, rankingRoutes, standingsRoutes, compareRoutes, stretchRoutes, statInfoRoutes],
};
