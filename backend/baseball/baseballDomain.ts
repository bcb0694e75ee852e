import type { Domain } from '../server/Domain';
import { baseballRoutes } from './baseballRoutes';

/** Scorebooks and stadiums. The at-bats themselves come from the games. */
export const baseballDomain: Domain = { routes: [baseballRoutes] };
