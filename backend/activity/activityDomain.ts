/*
 * Registers the activity routes and, at start, marks part of one seeded account's history as
 * unseen.
 */
import { seeded } from '../seeded';
import type { Domain } from '../server/Domain';
import { Unseen } from '../users/Unseen';
import { activityRoutes } from './activityRoutes';
import { hoursAgo } from './seedAnnouncements';

export const activityDomain: Domain = {
  routes: [activityRoutes],
  // The latest of mara's past are new to her.
  start(world) {
    // Must agree with pastActivityOf: its entries at 0.5 and 2 hours are newer than 2.5, the third
    // is at 3.
    const activityInfo = { count: 2, bumpedAt: hoursAgo(2.5) };
    world.of(Unseen).set(world.accounts.asked(seeded.users.mara), { activityInfo });
  },
};
