/*
 * Hands the card routes to the server as one domain.
 */
import type { Domain } from '../server/Domain';
import { cardRoutes } from './cardRoutes';

export const performancesDomain: Domain = { routes: [cardRoutes] };
