/*
 * Serves albums over HTTP: listing, reading, ordering, captioning, and saving one item to several
 * albums at once. Reads pass the viewer along, so private albums stay hidden from others, and
 * changes to a single album fetch it through `own`. The handlers then change the stored album
 * objects directly, so there is no separate step that writes them back.
 */
import type { AlbumContentRecord, AlbumInfo, AlbumRecord } from '../../src/api/records/albums';
import type { Id, PriorityRecord, SuccessAnswer } from '../../src/api/records/common';
import type { ContentDocument } from '../../src/api/records/documents';
import type { ActivityEntities } from '../../src/constants/SharedConstants';
import { listOf } from '../listOf';
import { toRichText } from '../richText';
import { found } from '../server/found';
import { Refusal } from '../server/Refusal';
import type { Route } from '../server/Route';
import { visibleText } from '../visibleText';
import type { World } from '../World';
import { Albums, isSame, type Saveable } from './Albums';
import { infoOf, inOrder, recordOf } from './Shelf';

/**
 * The type is cast, not checked. `lookUp` refuses one that cannot be saved.
 */
const named = ({ id, type }: { id: string; type: string }): Saveable => ({
  contentId: id,
  type: type as ActivityEntities,
});

export function albumRoutes(route: Route, world: World): void {
  const albums = world.of(Albums);

  route('GET /user/:userId/albums', ({ params, query, viewer }): { albums: AlbumRecord[] } => ({
    albums: albums.listed(world.accounts.asked(params.userId), query.skinId, viewer),
  }));

  route('PUT /user/:userId/albumpriority', ({ account, body }): SuccessAnswer => {
    albums.reorder(account, body<{ albumPriority: PriorityRecord[] }>().albumPriority);
    return { success: true };
  });

  route('GET /albums/:id', ({ params, viewer }): { albumInfo: AlbumInfo } => {
    const album = albums.asked(params.id, viewer);
    return { albumInfo: infoOf(album, album.items.length) };
  });

  route('GET /albums/:id/content', ({ params, viewer }): { content: AlbumContentRecord[] } => {
    const album = albums.asked(params.id, viewer);
    // Counts a view by anybody but the owner, including viewers who are not signed in.
    if (viewer !== album.owner) album.impressionCount += 1;
    return { content: albums.contentOf(album) };
  });

  route('PUT /user/:userId/album/:id/albumcontentpriority', ({ params, account, body }): SuccessAnswer => {
    const album = albums.own(params.id, account);
    // Only the order changes: ids the album does not hold are ignored, and no item is lost by
    // being left out.
    album.items = inOrder(
      album.items,
      body<{ albumContentPriority: PriorityRecord[] }>().albumContentPriority,
    );
    return { success: true };
  });

  route('DELETE /albums/:id/albumcontent/:itemId', ({ params, account }): SuccessAnswer => {
    const album = albums.own(params.id, account);
    // An id that the album does not hold changes nothing and still succeeds.
    album.items = album.items.filter(({ id }) => id !== Number(params.itemId));
    return { success: true };
  });

  route(
    'PUT /albums/:id/albumcontent/:itemId/caption',
    ({ params, account, body }): { caption: ContentDocument } => {
      const saved = found(albums.own(params.id, account).items, params.itemId, 'item');
      const text = visibleText(body<{ text: string }>().text);
      // Here an empty text is refused, while in a save it means that the caption stays.
      if (!text) throw new Refusal(400, 'A caption needs a text.');
      saved.caption = toRichText(text, world.accounts);
      return { caption: saved.caption };
    },
  );

  // Lists all of the account's albums, but contents only from those that hold the item. Each album
  // is copied with its items narrowed to that one, so `contentOf` can be used without touching the
  // stored album.
  route(
    'GET /vault/:id/type/:type',
    ({ params, account }): { albums: AlbumRecord[]; contents: AlbumContentRecord[] } => ({
      albums: albums.of(account).map(recordOf),
      contents: albums
        .of(account)
        .flatMap((album) =>
          albums.contentOf({ ...album, items: album.items.filter((each) => isSame(each, named(params))) }),
        ),
    }),
  );

  // It leaves the albums that are not named.
  route('PUT /albums/:id/type/:type/multi', ({ params, account, body }): SuccessAnswer => {
    const { albumIds, text } = body<{ albumIds: Id[]; text: string }>();
    const content = named(params);
    // Called for its refusal only: unknown content must stop the request before an album changes.
    albums.lookUp(content);
    // All albums are checked before the first change, so one that is not the account's own leaves
    // the others as they were.
    const chosen = listOf(albumIds).map((id) => albums.own(id, account));
    // The caption is that of the albums which get the item now, or else of all.
    const anew = chosen.filter(({ items }) => !items.some((each) => isSame(each, content)));
    // If album 1 holds the item and 3 does not, naming both captions only 3; sending the same
    // again captions both. This has to be worked out before the loop, as saving changes which
    // albums hold the item.
    const captioned = anew.length > 0 ? anew : chosen;
    for (const album of albums.of(account)) {
      // `includes` compares objects, which works because `own` and `of` return the same stored
      // albums. An empty list of ids takes the item out of all of them.
      if (chosen.includes(album)) albums.save(album, content, captioned.includes(album) ? text : '');
      else album.items = album.items.filter((each) => !isSame(each, content));
    }
    return { success: true };
  });
}
