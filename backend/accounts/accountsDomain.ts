import type { Domain } from '../server/Domain';
import { accountRoutes } from './accountRoutes';
import { signInRoutes } from './signInRoutes';

export const accountsDomain: Domain = { routes: [signInRoutes, accountRoutes] };
