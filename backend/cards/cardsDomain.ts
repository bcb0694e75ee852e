import type { Domain } from '../server/Domain';
import { seedCardCounts } from './seedCards';

export const cardsDomain: Domain = {
  routes: [],
  start: seedCardCounts,
};
