/*
 * Brings the poll routes together and, once started, settles the polls whenever the schedule
 * reports that games have changed.
 */
import type { Domain } from '../server/Domain';
import { Polls } from './Polls';
import { pollListRoutes } from './pollListRoutes';
import { pollRoutes } from './pollRoutes';
import { streakRoutes } from './streakRoutes';

export const pollsDomain: Domain = {
  routes: [pollRoutes, pollListRoutes, streakRoutes],
  start: (world) => void world.schedule.events.on('gamesChanged', () => world.of(Polls).settle()),
};
