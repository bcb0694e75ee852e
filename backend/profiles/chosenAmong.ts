/*
 * Turns a priority list into the matching held things, lowest priority first, and refuses ids that
 * are not held.
 */
import { compact, sortBy, uniq } from 'es-toolkit';
import type { Id, PriorityRecord } from '../../src/api/records/common';
import { listOf } from '../listOf';
import { Refusal } from '../server/Refusal';

/** What a list of priorities chooses among a person's things, in its order. */
export function chosenAmong<Thing>(
  held: readonly Thing[],
  idOf: (thing: Thing) => Id,
  priorities: PriorityRecord[] | undefined,
  most: number,
): Thing[] {
  const chosen = sortBy(listOf(priorities), ['priority']).map(({ id }) =>
    held.find((each) => String(idOf(each)) === String(id)),
  );
  if (chosen.includes(undefined)) throw new Refusal(400, 'You can only show what you have won.');
  // Counted before duplicates are dropped, so a thing named twice takes two places of the limit.
  if (chosen.length > most) throw new Refusal(400, `A profile shows at most ${most}.`);
  return uniq(compact(chosen));
}
