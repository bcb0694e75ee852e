/*
 * Joins the map, stats and achievement routes into one domain for the server.
 */
import type { Domain } from '../server/Domain';
import { achievementRoutes } from './achievementRoutes';
import { mapRoutes } from './mapRoutes';
import { statsRoutes } from './statsRoutes';

export const collectionsDomain: Domain = { routes: [mapRoutes, statsRoutes, achievementRoutes] };
