/*
 * Hands the picture routes to the server as one domain.
 */
import type { Domain } from '../server/Domain';
import { mediaRoutes } from './mediaRoutes';

export const mediaDomain: Domain = { mediaRoutes: [mediaRoutes] };
