import type { Domain } from '../server/Domain';
import { packHistoryRoutes } from './packHistoryRoutes';

export const packsDomain: Domain = { routes: [packHistoryRoutes] };
