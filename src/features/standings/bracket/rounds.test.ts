/*
 * Pins down the order and naming of rounds, and when matchups are grouped in pairs.
 */
import { SportTypes } from '@/constants/SharedConstants';
import { groupsOf, roundsOf } from './rounds';

test('rounds stand in the order of their numbers, and one without a label is named by it', () => {
  const rounds = { 10: [], 2: [], 1: [] };
  const all = roundsOf({ sport: SportTypes.NBA, rounds, roundLabels: { 10: 'Final' }, defaultTab: '' });
  expect(all.map(({ label }) => label)).toEqual(['Round 1', 'Round 2', 'Final']);
});

test.each([
  [[7, 7, 8, 8, 9], '0,1 2,3 4'],
  [[7, 8, 9], '0 1 2'],
  [[undefined, undefined], '0 1'],
])('matchups that lead to %j are grouped as %s', (next, expected) => {
  // Ids equal positions, and the list is reversed below, so the expected text needs groupsOf to
  // sort. For 7, 7, 8, 8, 9 there are three distinct targets out of five, hence pairs, with the
  // last matchup left over.
  const entries = next.map((to, position) => ({ id: position, position, nextStandingsBracketEntryId: to }));
  const { groups } = groupsOf(entries.reverse());
  expect(groups.map((group) => group.map(({ id }) => id)).join(' ')).toBe(expected);
});
