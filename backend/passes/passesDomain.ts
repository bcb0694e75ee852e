/*
 * Gathers the routes and the seeding of passes into one domain. The avatar upload is listed apart
 * under mediaRoutes because it reads a file from the request.
 */
import type { Domain } from '../server/Domain';
import { boosterRoutes } from './boosterRoutes';
import { embedRoutes } from './embedRoutes';
import { homeRoutes } from './homeRoutes';
import { pageRoutes } from './pageRoutes';
import { seedPasses } from './seedPasses';
import { avatarRoutes, settingsRoutes } from './settingsRoutes';

export const passesDomain: Domain = {
  routes: [homeRoutes, pageRoutes, settingsRoutes, boosterRoutes, embedRoutes],
  mediaRoutes: [avatarRoutes],
  start: seedPasses,
};
