import type { FastifyInstance } from 'fastify';
import { drawPicture } from './drawPicture';

/** Every picture path is answered with a made-up one that can be told from the next. */
export function mediaRoutes(app: FastifyInstance): void {
  const config = { isUnlisted: true };
  app.get<{ Params: { '*': string } }>('/assets/*', { config }, async ({ params }, reply) => {
    const [folder = '', ...rest] = params['*'].split('/');
    const key = (rest.at(-1) ?? folder).replace(/\.\w+$/, '');
    reply.header('cache-control', 'public, max-age=3600');
    return reply.type('image/svg+xml').send(drawPicture(folder, key));
  });
}
