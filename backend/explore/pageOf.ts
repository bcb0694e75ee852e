import { PlayFeedViews } from '../../src/constants/SharedConstants';

/** Where an item stands: by its value, and among equal values by its time or id, the later first. */
type Place = readonly [value: number, order: number];

const pageSize = 20;

/** The page of a view that follows a place; the first if that has no order. */
export function pageOf<Item>(
  items: readonly Item[],
  view: string,
  placeOf: (item: Item) => Place,
  after: Place,
): Item[] {
  const sign = view === PlayFeedViews.Lowest ? 1 : -1;
  const compare = (a: Place, b: Place) =>
    (view === PlayFeedViews.Recent ? 0 : sign * (a[0] - b[0])) || b[1] - a[1];
  const rest = items
    .map((item) => ({ item, place: placeOf(item) }))
    .filter(({ place }) => Number.isNaN(after[1]) || compare(place, after) > 0)
    .sort((a, b) => compare(a.place, b.place));
  // Those that share the last one's place come along: the next page begins behind it.
  const end = rest[pageSize - 1]?.place;
  return rest.filter(({ place }) => !end || compare(place, end) <= 0).map(({ item }) => item);
}

export const timeOf = (timestamp?: string | null) => Date.parse(timestamp ?? '');

/** Newest first. */
export const pageBefore = <Item extends { createdAt?: string }>(items: readonly Item[], before?: string) =>
  pageOf(items, PlayFeedViews.Recent, ({ createdAt }) => [0, timeOf(createdAt)], [0, timeOf(before)]);
