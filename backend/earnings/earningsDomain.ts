/*
 * Adds the earnings routes to the backend and has Earnings settle games whenever they change.
 */
import type { Domain } from '../server/Domain';
import { claimRoutes } from './claimRoutes';
import { Earnings } from './Earnings';
import { earningsRoutes } from './earningsRoutes';
import { passListRoutes } from './passListRoutes';
import { shopRoutes } from './shopRoutes';

export const earningsDomain: Domain = {
  routes: [earningsRoutes, claimRoutes, passListRoutes, shopRoutes],
  start(world) {
    world.schedule.events.on('gamesChanged', (games) => {
      // Running games and those already paid are passed over by settle, so repeated events do no
      // harm.
      for (const { id } of games) world.of(Earnings).settle(world.schedule.numbered(id));
    });
  },
};
