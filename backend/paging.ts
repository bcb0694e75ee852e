import { PlayFeedViews } from '../src/constants/SharedConstants';
import type { Asked } from './server/Route';

/** Where an item stands: by its value, and among equal values by its time or id, the later first. */
type Place = readonly [value: number, order: number, tieBreak?: number];

interface TimedPlace {
  value: number;
  time: string;
  id: number;
}

export const timeOf = (timestamp?: string | null) => Date.parse(timestamp ?? '');

/** The page of a view that follows a place, at which no item need be; the first if that has no order. */
export function pageOf<Item>(
  items: readonly Item[],
  view: string,
  placeOf: (item: Item) => Place,
  after: Place,
  size = 20,
): Item[] {
  const sign = view === PlayFeedViews.Lowest ? 1 : view === PlayFeedViews.Recent ? 0 : -1;
  const compare = (a: Place, b: Place) =>
    sign * (a[0] - b[0]) || b[1] - a[1] || (b[2] ?? 0) - (a[2] ?? 0) || 0;
  const rest = items
    .map((item) => ({ item, place: placeOf(item) }))
    .filter(({ place }) => Number.isNaN(after[1]) || compare(place, after) > 0)
    .sort((a, b) => compare(a.place, b.place));
  // Those that share the last one's place come along: the next page begins behind it.
  const end = rest[size - 1]?.place;
  return rest.filter(({ place }) => !end || compare(place, end) <= 0).map(({ item }) => item);
}

/** `pageOf` for a request that names its view and its limit, and whose cursor has both a time and an id. */
export function pageInView<Item>(
  items: readonly Item[],
  placeOf: (item: Item) => TimedPlace,
  { view = PlayFeedViews.Recent, limit = '10' }: Asked['query'],
  cursor: Partial<TimedPlace>,
): Item[] {
  const toPlace = ({ value = 0, time, id }: Partial<TimedPlace>): Place => [value, timeOf(time), id];
  return pageOf(items, view, (item) => toPlace(placeOf(item)), toPlace(cursor), Number(limit));
}

/** Newest first. */
export const pageBefore = <Item extends { createdAt?: string }>(items: readonly Item[], before?: string) =>
  pageOf(items, PlayFeedViews.Recent, ({ createdAt }) => [0, timeOf(createdAt)], [0, timeOf(before)]);

/** The next page of a list whose cursor is the number of rows already sent. */
export function pageAfter<Item>(items: readonly Item[], sent: string | undefined, size = 25): Item[] {
  const start = Number(sent) || 0;
  return items.slice(start, start + size);
}
