/*
 * Lists the positions by which the players of a sport can be filtered.
 */
import { uniq } from 'es-toolkit';
import type { OptionRecord } from '../../src/api/records/common';
import type { SportTypes } from '../../src/constants/SharedConstants';
import { rosterPositions } from '../directory/seedPlayers';

/** None where all play the same. */
export function positionOptionsOf(sport: SportTypes): OptionRecord[] {
  // A sport without an entry counts as having no positions, and repeated ones are offered once.
  const positions = uniq(rosterPositions[sport] ?? []);
  return positions.length > 1 ? positions.map((value) => ({ value, label: value })) : [];
}
