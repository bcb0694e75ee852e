/*
 * Gathers the profile routes, lists the picture uploads apart under `mediaRoutes`, and names the
 * seeding function as `start`.
 */
import type { Domain } from '../server/Domain';
import { feedRoutes } from './feedRoutes';
import { pictureRoutes } from './pictureRoutes';
import { profileRoutes } from './profileRoutes';
import { seedProfiles } from './seedProfiles';
import { skinRoutes } from './skinRoutes';

export const profilesDomain: Domain = {
  routes: [feedRoutes, profileRoutes, skinRoutes],
  mediaRoutes: [pictureRoutes],
  start: seedProfiles,
};
