/*
 * Gathers the five functions that set up the account routes into one Domain value, so they are
 * taken up together.
 */
import type { Domain } from '../server/Domain';
import { accountRoutes } from './accountRoutes';
import { inactiveNameRoutes } from './inactiveNameRoutes';
import { passwordResetRoutes } from './passwordResetRoutes';
import { signInRoutes } from './signInRoutes';
import { signUpRoutes } from './signUpRoutes';

export const accountsDomain: Domain = {
  routes: [signInRoutes, signUpRoutes, passwordResetRoutes, accountRoutes, inactiveNameRoutes],
};
