import type { Domain } from '../server/Domain';
import { accountRoutes } from './accountRoutes';
import { inactiveNameRoutes } from './inactiveNameRoutes';
import { signInRoutes } from './signInRoutes';

export const accountsDomain: Domain = { routes: [signInRoutes, accountRoutes, inactiveNameRoutes] };
