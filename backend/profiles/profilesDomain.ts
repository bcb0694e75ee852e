import type { Domain } from '../server/Domain';
import { pictureRoutes } from './pictureRoutes';
import { profileRoutes } from './profileRoutes';
import { seedProfiles } from './seedProfiles';
import { skinRoutes } from './skinRoutes';

export const profilesDomain: Domain = {
  routes: [profileRoutes, skinRoutes],
  mediaRoutes: [pictureRoutes],
  start: seedProfiles,
};
