/*
 * Checks which squad is selected after picks, edits and new lists. Remembered picks live in a map
 * that outlasts a test, so the tests use different keys.
 */
import type { SquadRecord } from '@/api/records/stats';
import { SquadChoice } from './SquadChoice';

const [one, two, three] = [1, 2, 3].map((id) => ({ id }) as SquadRecord);

test('a pick outlives the day for that person alone, and a new squad does not replace it', () => {
  const choice = new SquadChoice('mara', [one, two]);
  choice.select(2);
  choice.add(three);
  expect(choice.selectedSquadId).toBe(3);
  // The list now begins with 3, but the remembered 2 goes before the first entry.
  expect(new SquadChoice('mara', choice.squads).selectedSquadId).toBe(2);
  expect(new SquadChoice('theo').selectedSquadId).toBeNull();
});

test('a squad that was deleted, elsewhere or here, gives way to the first', () => {
  const choice = new SquadChoice('ines', [one, two, three]);
  choice.select(3);
  choice.take([one, two]);
  expect(choice.selectedSquadId).toBe(1);
  choice.remove(1);
  expect(choice.selectedSquadId).toBe(2);
  choice.remove(2);
  expect(choice.selectedSquadId).toBeNull();
});
