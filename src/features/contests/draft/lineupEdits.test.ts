/*
 * Runs short scripts of lineup edits and compares the outcome as a string of names. Each step
 * feeds the draft it returns into the next.
 */
import type { LineupPlayer } from '@/api/records/contests';
import { chooseFromSearch, type LineupDraft, pressSlot, removePlayer } from './lineupEdits';

// a and b share an id.
const players: Record<string, LineupPlayer> = {
  a: { id: 7, sport: 'NBA', lastName: 'a' },
  b: { id: 7, sport: 'NHL', lastName: 'b' },
  c: { id: 8, sport: 'NBA', lastName: 'c' },
  d: { id: 9, sport: 'NBA', lastName: 'd' },
};

/**
 * One signature for all three, so that a step can look up its edit by name.
 */
const edits: Record<string, (draft: LineupDraft, player: LineupPlayer) => LineupDraft> = {
  press: pressSlot,
  hold: removePlayer,
  // The copy makes sure that players are matched by key and not by reference. Three slots make
  // 'abc' a full lineup.
  search: (draft, player) => chooseFromSearch(draft, { ...player }, 3),
};

test.each([
  ['ab', 'search c, search d', 'abc'],
  ['abc', 'search b', 'ac'],
  ['abc', 'press a, press b', 'bac'],
  ['abc', 'press a, press a', 'abc'],
  ['abc', 'press b, search d', 'adc'],
  ['abc', 'press c, search a', 'cba'],
  ['abc', 'press a, search a', 'abc'],
  ['abc', 'press b, hold b', 'ac'],
  ['abc', 'press b, hold a', 'Bc'],
])('%s after "%s" is %s, the selected one in capitals', (start, steps, expected) => {
  let draft: LineupDraft = { lineup: [...start].map((name) => players[name]), selectedPlayer: null };
  for (const [edit, name] of steps.split(', ').map((step) => step.split(' ')))
    draft = edits[edit](draft, players[name]);
  // Compared by reference, so the selected player must be the very object in the lineup to be
  // capitalised.
  const names = draft.lineup.map((each) =>
    each === draft.selectedPlayer ? each.lastName?.toUpperCase() : each.lastName,
  );
  expect(names.join('')).toBe(expected);
});
