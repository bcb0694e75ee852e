/*
 * Answers with the whole user record of the account behind the request.
 */
import type { FastifyInstance } from 'fastify';
import { accountOf } from './createRestServer';

export function userRoutes(app: FastifyInstance): void {
  app.get('/user', async (request) => ({
    user: accountOf(request).user,
    activityConnectionInfo: null,
  }));
}
