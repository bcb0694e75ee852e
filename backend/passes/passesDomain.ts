import type { Domain } from '../server/Domain';
import { boosterRoutes } from './boosterRoutes';
import { embedRoutes } from './embedRoutes';
import { seedPasses } from './seedPasses';

export const passesDomain: Domain = {
  routes: [boosterRoutes, embedRoutes],
  start: seedPasses,
};
