import type { Domain } from '../server/Domain';
import { activityRoutes } from './activityRoutes';

export const activityDomain: Domain = { routes: [activityRoutes] };
