/*
 * Bundles the explore routes with the live feed's socket type and the start step that pushes new
 * plays to its followers.
 */
import { SocketTypes } from '../../src/constants/SharedConstants';
import type { Domain } from '../server/Domain';
import { contentRoutes } from './contentRoutes';
import { listRoutes } from './listRoutes';
import { liveFeedLive, liveFeedRoutes, pushLiveFeed } from './liveFeed';

export const exploreDomain: Domain = {
  routes: [contentRoutes, listRoutes, liveFeedRoutes],
  live: { [SocketTypes.LiveFeed]: liveFeedLive },
  start: pushLiveFeed,
};
