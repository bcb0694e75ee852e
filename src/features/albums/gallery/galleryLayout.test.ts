/*
 * Runs the layout functions on one small gallery and compares the results as drawn text, with rows
 * parted by spaces and gaps shown as dots. The same two checks run on each case: what the grid
 * looks like, and whether the keys still fit the slots.
 */
import { range } from 'es-toolkit';
import type { GalleryCard } from '@/api/records/albums';
import {
  cardAt,
  type GalleryLayout,
  slotKey,
  swapped,
  trimmed,
  withCard,
  withLine,
  withoutLine,
} from './galleryLayout';

const card = (id: number) => ({ id }) as GalleryCard;
const empty: GalleryLayout = { cards: {}, numRows: 2, numColumns: 3, maxRows: 3, maxColumns: 4 };
/**
 * Drawn as '.1. 2..', with one row and one column of room left.
 */
const start = withCard(withCard(empty, { row: 0, col: 1 }, card(1)), { row: 1, col: 0 }, card(2));

const drawn = (layout: GalleryLayout) =>
  range(layout.numRows)
    .map((row) =>
      range(layout.numColumns)
        .map((col) => cardAt(layout, { row, col })?.id ?? '.')
        .join(''),
    )
    .join(' ');

test.each([
  ['a row between', withLine(start, 'row', 1), '.1. ... 2..'],
  ['a column in front', withLine(start, 'col', 0), '..1. .2..'],
  ['a row too many', withLine(withLine(start, 'row'), 'row', 0), '.1. 2.. ...'],
  ['a row less', withoutLine(start, 'row', 0), '2..'],
  ['a column less', withoutLine(start, 'col', 0), '1. ..'],
  ['a swap with a gap', swapped(start, { row: 0, col: 1 }, { row: 1, col: 2 }), '... 2.1'],
  ['a swap with itself', swapped(start, { row: 0, col: 1 }, { row: 0, col: 1 }), '.1. 2..'],
  ['a save', trimmed(withCard(start, { row: 1, col: 0 }, null)), '.1'],
  ['a save of nothing', trimmed(empty), '.'],
])('%s', (_, layout, expected) => {
  expect(drawn(layout)).toBe(expected);
  // A slot moved from row 1 to row 2 under its old key 1_0 would be found in the wrong place.
  expect(Object.values(layout.cards).map(slotKey)).toEqual(Object.keys(layout.cards));
});
