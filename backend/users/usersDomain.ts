/*
 * Gathers the route sets about people and ties the user socket type to userLive, so that both are
 * offered as one domain.
 */
import { SocketTypes } from '../../src/constants/SharedConstants';
import type { Domain } from '../server/Domain';
import { conductRoutes } from './conductRoutes';
import { followRoutes } from './followRoutes';
import { helpRoutes } from './helpRoutes';
import { userLive } from './userLive';
import { userRoutes } from './userRoutes';

export const usersDomain: Domain = {
  routes: [conductRoutes, userRoutes, followRoutes, helpRoutes],
  live: { [SocketTypes.User]: userLive },
};
