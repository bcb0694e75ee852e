/*
 * Bundles this folder's routes and seeds the pulls when a world starts. The route that grants
 * pulls on request is kept apart under devRoutes.
 */
import type { Domain } from '../server/Domain';
import { craftRoutes } from './craftRoutes';
import { Pulls } from './Pulls';
import { prestigeRoutes } from './prestigeRoutes';
import { pullDevRoutes, pullRoutes } from './pullRoutes';
import { traitSlotRoutes } from './traitSlotRoutes';

export const craftingDomain: Domain = {
  routes: [pullRoutes, prestigeRoutes, craftRoutes, traitSlotRoutes],
  devRoutes: [pullDevRoutes],
  start: (world) => world.of(Pulls).seed(),
};
