import type { AlbumInfo } from '../../src/api/records/albums';
import { type Account, briefRecord } from '../accounts/Account';
import type { Domain } from '../server/Domain';
import { found } from '../server/found';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { type Album, seedAlbums, seedCardAlbums } from './seedAlbums';

function routes(route: Route, { accounts }: World): void {
  function infoOf(albums: Album[], id: string, viewer: Account | undefined): AlbumInfo {
    const visible = albums.filter(({ isPrivate, userId }) => !isPrivate || userId === viewer?.user.id);
    const album = found(visible, id, 'album');
    return { ...album, user: briefRecord(accounts.asked(album.userId)) };
  }

  route('GET /albums/:albumId', ({ params, viewer }): { albumInfo: AlbumInfo } => ({
    albumInfo: infoOf(seedAlbums, params.albumId, viewer),
  }));

  route('GET /cardalbum/:albumId', ({ params, viewer }): { cardAlbumInfo: AlbumInfo } => ({
    cardAlbumInfo: infoOf(seedCardAlbums, params.albumId, viewer),
  }));
}

export const albumsDomain: Domain = { routes: [routes] };
