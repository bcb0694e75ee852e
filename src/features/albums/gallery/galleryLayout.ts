/*
 * Describes a gallery as a sparse record of slots, keyed by row and column, together with the
 * grid's counts and limits. Changes return a layout and leave the given one alone, so calls can be
 * chained. Rows and columns share their code through the axis, and adding or removing a line ends
 * in one shifting function that rebuilds the keys.
 */
import { keyBy } from 'es-toolkit';
import type { CardAlbumGrid, CardAlbumSlot, GalleryCard, GalleryCards } from '@/api/records/albums';

export interface GalleryLayout extends CardAlbumGrid {
  /**
   * A gap is either a missing entry or one whose card is null.
   */
  cards: GalleryCards;
}

export type Axis = 'row' | 'col';
export type Place = Record<Axis, number>;

const counts = { row: 'numRows', col: 'numColumns' } as const;
const limits = { row: 'maxRows', col: 'maxColumns' } as const;

export const slotKey = ({ row, col }: Place) => `${row}_${col}`;

export const isPass = (card: GalleryCard) => 'entity' in card && Boolean(card.entity);

export const cardAt = ({ cards }: GalleryLayout, place: Place) => cards[slotKey(place)]?.card ?? null;

/** How many more rows or columns there may be. */
export const roomFor = (layout: GalleryLayout, axis: Axis) => layout[limits[axis]] - layout[counts[axis]];

export function withCard(
  layout: GalleryLayout,
  { row, col }: Place,
  card: GalleryCard | null,
): GalleryLayout {
  return { ...layout, cards: { ...layout.cards, [slotKey({ row, col })]: { row, col, card } } };
}

/**
 * Both cards are read from the original layout, so the first placement cannot overwrite the card
 * that the second needs.
 */
export const swapped = (layout: GalleryLayout, a: Place, b: Place) =>
  withCard(withCard(layout, a, cardAt(layout, b)), b, cardAt(layout, a));

/** With an empty row or column at the index, or at the end. */
export function withLine(layout: GalleryLayout, axis: Axis, index = layout[counts[axis]]): GalleryLayout {
  // With the default index the slots inside the grid stay put. At the limit the same layout comes
  // back.
  return roomFor(layout, axis) > 0 ? shifted(layout, Object.values(layout.cards), axis, index, 1) : layout;
}

/** Its cards leave the gallery. */
export function withoutLine(layout: GalleryLayout, axis: Axis, index: number): GalleryLayout {
  // The slots of the removed line must go first, or the shift would move them onto the line before
  // it.
  const kept = Object.values(layout.cards).filter((slot) => slot[axis] !== index);
  return shifted(layout, kept, axis, index, -1);
}

function shifted(layout: GalleryLayout, slots: GalleryCards[string][], axis: Axis, from: number, by: number) {
  // Inserting at row 1 leaves 0_1 alone and turns 1_0 into 2_0. The keys contain the position, so
  // they are built again.
  const moved = slots.map((slot) => (slot[axis] < from ? slot : { ...slot, [axis]: slot[axis] + by }));
  return { ...layout, [counts[axis]]: layout[counts[axis]] + by, cards: keyBy(moved, slotKey) };
}

export const filledSlots = ({ cards }: GalleryLayout): CardAlbumSlot[] =>
  Object.values(cards).flatMap(({ card, row, col }) =>
    card ? { cardId: card.id, row, col, isUserPass: isPass(card) } : [],
  );

/** As the server will give it back: without the empty rows and columns at its ends. */
export function trimmed(layout: GalleryLayout): GalleryLayout {
  // Cards in rows 0 and 2 give 3 rows: empty lines before the last card stay. The 0 leaves an
  // empty gallery one row and one column.
  const countOf = (axis: Axis) => 1 + Math.max(0, ...filledSlots(layout).map((slot) => slot[axis]));
  return { ...layout, numRows: countOf('row'), numColumns: countOf('col') };
}
