/*
 * Hands the server the setting routes and the rule routes as one domain.
 */
import type { Domain } from '../server/Domain';
import { ruleRoutes } from './ruleRoutes';
import { settingRoutes } from './settingRoutes';

export const notificationsDomain: Domain = { routes: [settingRoutes, ruleRoutes] };
