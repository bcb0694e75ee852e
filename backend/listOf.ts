import { Refusal } from './server/Refusal';

/** A list as it was sent, empty if it is missing. Refuses what is none, and one that has gaps. */
export function listOf<Item>(sent: readonly Item[] | null | undefined): Item[] {
  const list: unknown = sent ?? [];
  if (!Array.isArray(list) || list.some((item) => item === null))
    throw new Refusal(400, 'That is not a list.');
  return list;
}
