import { SocketTypes } from '../../src/constants/SharedConstants';
import type { Domain } from '../server/Domain';
import { playLive, pushPlays } from './playLive';
import { playPageRoutes } from './playPageRoutes';
import { videoRoutes } from './videoRoutes';

/** The page of one play. The plays themselves come from the games. */
export const playsDomain: Domain = {
  routes: [playPageRoutes, videoRoutes],
  live: { [SocketTypes.Play]: playLive },
  start: pushPlays,
};
