import type { Domain } from '../server/Domain';
import { seedPasses } from './seedPasses';

export const passesDomain: Domain = {
  routes: [],
  start: seedPasses,
};
