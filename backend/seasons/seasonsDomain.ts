import type { Domain } from '../server/Domain';
import { leaderRoutes } from './leaderRoutes';
import { rankingRoutes } from './rankingRoutes';
import { standingsRoutes } from './standingsRoutes';

export const seasonsDomain: Domain = { routes: [leaderRoutes, rankingRoutes, standingsRoutes] };
