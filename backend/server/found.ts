import { Refusal } from './Refusal';

/** The record with the id that a request names, or a 404. */
export function found<Item extends { id: string | number }>(
  items: Iterable<Item>,
  id: string,
  what: string,
): Item {
  const item = [...items].find((each) => String(each.id) === id);
  if (!item) throw new Refusal(404, `There is no such ${what}.`);
  return item;
}
