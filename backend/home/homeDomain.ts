import { SocketTypes } from '../../src/constants/SharedConstants';
import type { Domain } from '../server/Domain';
import { homeLive } from './homeLive';
import { homeRoutes } from './homeRoutes';
import { menuRoutes } from './menuRoutes';

export const homeDomain: Domain = {
  routes: [menuRoutes, homeRoutes],
  live: { [SocketTypes.Home]: homeLive },
};
