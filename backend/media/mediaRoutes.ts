import type { FastifyInstance } from 'fastify';
import { Refusal } from '../server/Refusal';
import { drawPicture } from './drawPicture';
import type { Upload } from './uploadRoutes';

/** Every picture path is answered: with what was uploaded, or with a made-up one that can be told apart. */
export function mediaRoutes(app: FastifyInstance, uploads: ReadonlyMap<string, Upload>): void {
  const config = { isUnlisted: true };
  app.get<{ Params: { '*': string } }>('/assets/*', { config }, async ({ params }, reply) => {
    const [folder = '', ...rest] = params['*'].split('/');
    if (folder === 'playvideos') throw new Refusal(404, 'The backend has no videos');
    const key = (rest.at(-1) ?? folder).replace(/\.\w+$/, '');
    const upload = uploads.get(`${folder}/${key}`);
    reply.header('cache-control', 'public, max-age=3600');
    return upload
      ? reply.type(upload.type).send(upload.data)
      : reply.type('image/svg+xml').send(await drawPicture(folder, key));
  });
}
