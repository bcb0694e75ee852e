/*
 * Ties the group routes, the live feeds and the background work together into one domain for the
 * server. The two live handlers are chosen by socket type, and uploads are listed apart from the
 * ordinary routes.
 */
import { SocketTypes } from '../../src/constants/SharedConstants';
import type { Domain } from '../server/Domain';
import { exploreRoutes } from './exploreRoutes';
import { feedRoutes } from './feedRoutes';
import { GroupChatter } from './GroupChatter';
import { groupMediaRoutes, groupRoutes } from './groupRoutes';
import { groupFeedLive, groupsLive } from './groupsLive';
import { memberRoutes } from './memberRoutes';
import { seedMembers } from './seedMembers';

export const groupsDomain: Domain = {
  routes: [groupRoutes, memberRoutes, exploreRoutes, feedRoutes],
  mediaRoutes: [groupMediaRoutes],
  live: { [SocketTypes.Groups]: groupsLive, [SocketTypes.GroupFeed]: groupFeedLive },
  start: seedMembers,
  // Looks the chatter up in the world on each tick, so nothing is held here between ticks.
  tick: (world) => world.of(GroupChatter).tick(),
};
