/*
 * Counts shares by kind and keeps a picture for each link path, both in the maps of the world's
 * Shares. The two POST routes ask for a signed-in account and write; GET /metaimage reads back
 * what POST /metaimage filed under the same path. The counting route goes to `routes` and the
 * picture routes to `mediaRoutes`, since the media server is the one on which startBackend
 * registers multipart uploads.
 */
import type { SuccessAnswer } from '../../src/api/records/common';
import { ActivityEntities } from '../../src/constants/SharedConstants';
import { Uploads } from '../media/Uploads';
import type { Domain } from '../server/Domain';
import { Refusal } from '../server/Refusal';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { Shares } from './Shares';

const folder = 'metaimage';

function routes(route: Route, world: World): void {
  const { countByEntityType } = world.of(Shares);

  route(
    'POST /users/share',
    ({ body }): SuccessAnswer => {
      const { entityType } = body<{ entityType: ActivityEntities }>();
      if (!entityType || !Object.values(ActivityEntities).includes(entityType))
        throw new Refusal(400, 'That cannot be shared.');
      // A kind not yet shared has no entry, so its first share counts from 0 to 1.
      countByEntityType.set(entityType, (countByEntityType.get(entityType) ?? 0) + 1);
      return { success: true };
    },
    { needsAuth: true },
  );
}

function previewRoutes(route: Route, world: World): void {
  const { previewByPath } = world.of(Shares);
  const uploads = world.of(Uploads);

  route(
    'POST /metaimage',
    async ({ query: { path }, request }): Promise<SuccessAnswer> => {
      if (!path?.startsWith('/')) throw new Refusal(400, 'A preview needs the path of its link');
      // The path is filed once the upload is kept, so an upload that fails leaves the earlier
      // picture in place. Sharing the same path again replaces its key.
      previewByPath.set(path, await uploads.keep(request, 'image', folder));
      return { success: true };
    },
    { needsAuth: true },
  );

  // What other apps would show beside the link. The client never asks for it.
  route('GET /metaimage', ({ query: { path = '' }, reply }): Buffer => {
    const preview = uploads.get(folder, previewByPath.get(path) ?? '');
    if (!preview) throw new Refusal(404, `Nobody has shared a picture of ${path}`);
    reply.type(preview.type);
    return preview.data;
  });
}

export const sharingDomain: Domain = { routes: [routes], mediaRoutes: [previewRoutes] };
