/*
 * Serves galleries, which place cards and passes on a small grid. Visibility, ownership and order
 * come from the shared shelf, while this code checks places and cards. A gallery stores only slots
 * that name cards; `slotsOf` resolves them for the viewer at each read, so a card that has changed
 * hands disappears without an update to the gallery.
 */
import { keyBy } from 'es-toolkit';
import type {
  AlbumInfo,
  AlbumRecord,
  CardAlbumGrid,
  CardAlbumRecord,
  CardAlbumSlot,
} from '../../src/api/records/albums';
import type { PriorityRecord, SuccessAnswer } from '../../src/api/records/common';
import { type Account, briefRecord } from '../accounts/Account';
import { listOf } from '../listOf';
import { Refusal } from '../server/Refusal';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { Galleries } from './Galleries';
import { type Album, infoOf, recordOf } from './Shelf';
import { shownCard } from './shownCard';

const longestSide = 5;

/**
 * Accepts the whole numbers 0 to 4. Text such as '2', fractions and missing values fail isInteger.
 */
const isOnGrid = (place: number) => Number.isInteger(place) && place >= 0 && place < longestSide;

export function galleryRoutes(route: Route, world: World): void {
  const galleries = world.of(Galleries);

  /** A card that its owner has parted with leaves a gap. */
  const slotsOf = ({ owner, items }: Album<CardAlbumSlot>, viewer: Account | undefined) =>
    items
      .map((slot) => ({ row: slot.row, col: slot.col, card: shownCard(world, owner, slot, viewer) }))
      .filter(({ card }) => card);

  route('GET /cardalbums/:userId', ({ params, query, viewer }): { albums: AlbumRecord[] } => ({
    albums: galleries.listed(world.accounts.asked(params.userId), query.skinId, viewer),
  }));

  route('PUT /cardalbums/priority', ({ account, body }): SuccessAnswer => {
    galleries.reorder(account, body<{ cardAlbumPriority: PriorityRecord[] }>().cardAlbumPriority);
    return { success: true };
  });

  route('GET /cardalbum/:id', ({ params, viewer }): { cardAlbumInfo: AlbumInfo } => {
    const gallery = galleries.asked(params.id, viewer);
    // The flag tells a gallery from an album, as both are described by `infoOf`.
    return { cardAlbumInfo: { ...infoOf(gallery, gallery.items.length), isCardAlbum: true } };
  });

  route(
    'GET /cardalbums/:id/content',
    ({ params, viewer }): { content?: CardAlbumRecord } & Partial<CardAlbumGrid> => {
      // Searches the visible galleries itself instead of calling `asked`, so a missing or hidden
      // one gives an empty answer rather than a refusal.
      const gallery = galleries.visibleTo(viewer).find(({ id }) => id === Number(params.id));
      if (!gallery) return {};
      if (viewer !== gallery.owner) gallery.impressionCount += 1;
      const slots = slotsOf(gallery, viewer);
      // Keys look like 0_1, row first, and of two slots in one place the later is kept. The size
      // below covers the shown slots only: cards at 0_0 and 2_1 make 3 rows and 2 columns. The 0
      // given to Math.max makes an empty gallery 1 by 1 instead of minus infinity.
      const cards = keyBy(slots, ({ row, col }) => `${row}_${col}`);
      return {
        content: { ...recordOf(gallery), user: briefRecord(gallery.owner), cards },
        numRows: 1 + Math.max(0, ...slots.map(({ row }) => row)),
        numColumns: 1 + Math.max(0, ...slots.map(({ col }) => col)),
        maxRows: longestSide,
        maxColumns: longestSide,
      };
    },
  );

  route('PUT /cardalbums/:id/content', ({ params, account, body }): SuccessAnswer => {
    const gallery = galleries.own(params.id, account);
    const cards = listOf(body<{ cards: CardAlbumSlot[] }>().cards);
    // Places and cards are all checked before anything is stored, so a refused request leaves the
    // gallery as it was.
    if (!cards.every(({ row, col }) => isOnGrid(row) && isOnGrid(col)))
      throw new Refusal(400, `A gallery is at most ${longestSide} by ${longestSide}.`);
    if (!cards.every((slot) => shownCard(world, account, slot)))
      throw new Refusal(403, 'One of those cards is not yours.');
    // Replaces the whole content: a card that was not sent is gone, and an empty list clears the
    // gallery.
    gallery.items = cards;
    return { success: true };
  });

  route('PUT /cardalbums/:id/background', ({ params, account }): SuccessAnswer => {
    galleries.own(params.id, account).background = null;
    return { success: true };
  });
}
