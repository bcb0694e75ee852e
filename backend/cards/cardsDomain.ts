/*
 * Joins the card routes, the grid routes and the seeding of counts into one domain.
 */
import type { Domain } from '../server/Domain';
import { cardRoutes } from './cardRoutes';
import { gridRoutes } from './gridRoutes';
import { seedCardCounts } from './seedCards';

export const cardsDomain: Domain = {
  routes: [cardRoutes, gridRoutes],
  start: seedCardCounts,
};
