import { Refusal } from '../server/Refusal';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { drawPicture } from './drawPicture';
import { Uploads } from './Uploads';

/** Every picture path is answered: with what was uploaded, or with a made-up one that can be told apart. */
export function mediaRoutes(route: Route, world: World): void {
  const uploads = world.of(Uploads);

  route(
    'GET /assets/*',
    async ({ params, reply }): Promise<Buffer | string> => {
      const [folder = '', ...rest] = params['*'].split('/');
      if (folder === 'playvideos') throw new Refusal(404, 'The backend has no videos');
      const key = (rest.at(-1) ?? folder).replace(/\.\w+$/, '');
      const { type, data } = uploads.get(folder, key) ?? {
        type: 'image/svg+xml',
        data: await drawPicture(world.directory, folder, key),
      };
      reply.type(type).header('cache-control', 'public, max-age=3600');
      // One answer for every origin: a share's capture then finds the page's pictures in the browser's cache.
      reply.header('access-control-allow-origin', '*').removeHeader('vary');
      return data;
    },
    { isUnlisted: true },
  );
}
