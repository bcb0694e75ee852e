/*
 * Joins the album, gallery and featured card routes with the picture routes and the seeding, for
 * the server to load as one domain.
 */
import type { Domain } from '../server/Domain';
import { albumRoutes } from './albumRoutes';
import { featuredRoutes } from './featuredRoutes';
import { galleryRoutes } from './galleryRoutes';
import { seedAlbums } from './seedAlbums';
import { pictureRoutes, shelfRoutes } from './shelfRoutes';

export const albumsDomain: Domain = {
  routes: [shelfRoutes, albumRoutes, galleryRoutes, featuredRoutes],
  mediaRoutes: [pictureRoutes],
  start: seedAlbums,
};
