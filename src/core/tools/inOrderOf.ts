import { sortBy } from 'es-toolkit';

/** Puts any list into the order of this one. What this one lacks, as it has come since, is first. */
export function inOrderOf<Item extends object, Key>(ordered: readonly Item[], keyOf: (item: Item) => Key) {
  const keys = ordered.map(keyOf);
  return (list: readonly Item[]) => sortBy(list, [(item) => keys.indexOf(keyOf(item))]);
}
