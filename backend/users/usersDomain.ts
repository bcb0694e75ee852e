import { SocketTypes } from '../../src/constants/SharedConstants';
import type { Domain } from '../server/Domain';
import { conductRoutes } from './conductRoutes';
import { faceRoutes } from './faceRoutes';
import { followRoutes } from './followRoutes';
import { helpRoutes } from './helpRoutes';
import { skinRoutes } from './skinRoutes';
import { userLive } from './userLive';
import { userRoutes } from './userRoutes';

export const usersDomain: Domain = {
  routes: [conductRoutes, userRoutes, skinRoutes, followRoutes, helpRoutes],
  mediaRoutes: [faceRoutes],
  live: { [SocketTypes.User]: userLive },
};
