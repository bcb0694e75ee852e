import type { Domain } from '../server/Domain';
import { boosterRoutes } from './boosterRoutes';
import { seedPasses } from './seedPasses';

export const passesDomain: Domain = {
  routes: [boosterRoutes],
  start: seedPasses,
};
