import { SocketTypes } from '../../src/constants/SharedConstants';
import type { Domain } from '../server/Domain';
import { homeLive } from './homeLive';
import { homeRoutes } from './homeRoutes';

export const homeDomain: Domain = { routes: [homeRoutes], live: { [SocketTypes.Home]: homeLive } };
