/*
 * Registers the routes that make, change and delete the items of two shelves, and those that
 * upload their pictures. A request that names an existing item first goes through the shelf's own
 * with the caller's account, and what that returns is then changed or removed. Settings from a
 * body pass through settingsOf before they reach a shelf.
 */
import type { AlbumRecord } from '../../src/api/records/albums';
import type { Id, SuccessAnswer } from '../../src/api/records/common';
import { Uploads } from '../media/Uploads';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { Albums } from './Albums';
import { Galleries } from './Galleries';
import { type AlbumSettings, recordOf, type Shelf, settingsOf, skinIdOf } from './Shelf';

/** Albums and galleries are made, changed and deleted alike. */
export function shelfRoutes(route: Route, world: World): void {
  const shelves: [path: 'albums' | 'cardalbums', shelf: Shelf<unknown>][] = [
    ['albums', world.of(Albums)],
    ['cardalbums', world.of(Galleries)],
  ];
  for (const [path, shelf] of shelves) {
    route(`POST /${path}`, ({ account, body }): { album: AlbumRecord } => {
      // The skin is taken out of the body because it has its own conversion, and because it is set
      // at creation alone.
      const { skinId, ...settings } = body<AlbumSettings & { skinId: Id | null }>();
      return { album: recordOf(shelf.add(account, { ...settingsOf(settings), skinId: skinIdOf(skinId) })) };
    });

    // It stays on its skin, whichever the request names.
    route(`PUT /${path}/:id`, ({ params, account, body }): SuccessAnswer => {
      // The fields are written onto the very object that own returns, so nothing has to be put
      // back on the shelf.
      Object.assign(shelf.own(params.id, account), settingsOf(body()));
      return { success: true };
    });

    route(`DELETE /${path}/:id`, ({ params, account }): SuccessAnswer => {
      shelf.remove(shelf.own(params.id, account));
      return { success: true };
    });
  }
}

export function pictureRoutes(route: Route, world: World): void {
  const pictures = [
    { path: 'album', part: 'avatar', folder: 'albums', shelf: world.of(Albums) },
    { path: 'cardalbum', part: 'avatar', folder: 'cardalbums', shelf: world.of(Galleries) },
    { path: 'cardalbum', part: 'background', folder: 'cardalbumbackgrounds', shelf: world.of(Galleries) },
  ] as const;
  // The part is at once the end of the path, the name handed to the upload and the field that is
  // set: POST /cardalbum/7/background fills background and answers with that one field.
  for (const { path, part, folder, shelf } of pictures) {
    route(
      `POST /${path}/:id/${part}`,
      async ({ params, account, request }): Promise<Partial<AlbumRecord>> => {
        // Ownership comes before the upload: if own throws, no picture has been stored yet.
        const album = shelf.own(params.id, account);
        album[part] = await world.of(Uploads).keep(request, part, folder);
        return { [part]: album[part] };
      },
    );
  }
}
