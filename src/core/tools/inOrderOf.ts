import { sortBy } from 'es-toolkit';

/** Puts any list into the order of this one. What this one lacks, as it has come since, is first. */
export function inOrderOf<Item extends object>(ordered: readonly Item[], keyOf: (item: Item) => unknown) {
  const keys = ordered.map(keyOf);
  return <Row extends Item>(list: readonly Row[]): Row[] => sortBy(list, [(row) => keys.indexOf(keyOf(row))]);
}
