/*
 * Joins the routes of player and team pages into one domain.
 */
import type { Domain } from '../server/Domain';
import { playerRoutes } from './playerRoutes';
import { teamRoutes } from './teamRoutes';

export const entityPagesDomain: Domain = { routes: [playerRoutes, teamRoutes] };
