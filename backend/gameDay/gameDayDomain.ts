/*
 * Registers the game day routes, with no socket type or start step.
 */
import type { Domain } from '../server/Domain';
import { gameSettingsRoutes } from './gameSettingsRoutes';
import { liveActivityRoutes } from './liveActivityRoutes';

export const gameDayDomain: Domain = { routes: [gameSettingsRoutes, liveActivityRoutes] };
