import type { Domain } from '../server/Domain';
import { gridRoutes } from './gridRoutes';
import { seedCardCounts } from './seedCards';

export const cardsDomain: Domain = {
  routes: [gridRoutes],
  start: seedCardCounts,
};
