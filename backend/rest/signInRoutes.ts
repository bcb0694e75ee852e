/*
 * Signs a person in by login and password, and adds what `signIn` returns to the answer.
 */
import type { FastifyInstance } from 'fastify';
import { isPassword } from '../accounts/passwords';
import type { World } from '../World';

const ignoresAuth = { config: { ignoresAuth: true } };

export function signInRoutes(app: FastifyInstance, { accounts }: World): void {
  app.post<{ Body: { login?: string; password?: string } }>('/login', ignoresAuth, async ({ body }) => {
    const account = accounts.find(body.login ?? '');
    const isRight = account?.passwordHash && (await isPassword(body.password ?? '', account.passwordHash));
    // An unknown login, an account without a password and a wrong password get the same message,
    // which doesn't say which it was.
    if (!isRight) return { success: false, message: 'That login and password do not match.' };
    return { success: true, ...accounts.signIn(account) };
  });
}
