import type { Domain } from '../server/Domain';
import { Polls } from './Polls';
import { pollListRoutes } from './pollListRoutes';
import { pollRoutes } from './pollRoutes';

export const pollsDomain: Domain = {
  routes: [pollRoutes, pollListRoutes],
  start: (world) => void world.schedule.events.on('gamesChanged', () => world.of(Polls).settle()),
};
