/*
 * Plays picks through a bracket of eight teams and checks what stands in the later rounds. Each
 * step runs `pickWinner` on the result of the one before, and the outcome is written as a short
 * string to compare. Champion, completeness and placeholders are checked on brackets built the
 * same way.
 */
import type { BracketMatchupRecord } from '@/api/records/contests';
import { championOf, isRoundComplete, type Picks, pickWinner, placeholderOf, sideOf } from './picks';

/**
 * Id and key are the same letter, so steps and expected results can name a team by it. No key
 * gives an empty slot.
 */
const team = (key?: string) => (key ? { id: key, key, sport: 'NBA' as const } : null);

/** Numbered like a heap: 1 is the final, and 2 and 3 lead to it. */
const matchup = (id: number, roundSequence: number, [away, home] = ''): BracketMatchupRecord => ({
  ...{ id, roundSequence, parentMatchupId: Math.floor(id / 2) },
  ...{ awayChildMatchupId: 2 * id, homeChildMatchupId: 2 * id + 1 },
  ...{ awayEntityId: away ?? null, awayEntity: team(away), awayEntitySeed: null },
  ...{ homeEntityId: home ?? null, homeEntity: team(home), homeEntitySeed: null },
});

/**
 * Matchups 4 to 7 open the bracket with a-b, c-d, e-f and g-h. 4 and 5 feed the away and home
 * slots of 2, and 6 and 7 those of 3.
 */
const empty: Picks = {
  selections: {},
  rounds: [
    ['ab', 'cd', 'ef', 'gh'].map((pair, index) => matchup(4 + index, 1, pair)),
    [matchup(2, 2), matchup(3, 2)],
    [matchup(1, 3)],
  ].map((matchups, index) => ({ round: index + 1, label: '', matchups })),
};

const matchupsOf = ({ rounds }: Picks) => rounds.flatMap(({ matchups }) => matchups);

/** "4a" picks a in matchup 4. */
const after = (steps: string) =>
  steps.split(' ').reduce((picks, [id, key]) => {
    // Looked up anew at each step, since a pick replaces the later matchups; the ones in `empty`
    // have no teams after round one.
    const picked = matchupsOf(picks).find((each) => each.id === Number(id)) as BracketMatchupRecord;
    return pickWinner(picks, picked, sideOf(picked, key) ?? 'away');
  }, empty);

/**
 * Picks all seven matchups: a beats g in the final.
 */
const full = '4a 5c 6e 7g 2a 3g 1a';

// Expected strings list matchups 2, 3 and 1 as away, home and pick: `ac:a` is a against c with a
// picked, and `-` is an empty slot. In the third case b takes a's slot in 2, and the final loses
// both a and its pick.
test.each([
  ['a winner goes on one round', '5d', '-d -- --'],
  ['the same pick again changes nothing', `${full} 4a`, 'ac:a eg:g ag:a'],
  ['a changed pick takes the loser out of every later round', `${full} 4b`, 'bc eg:g -g'],
  ["the loser's opponent stays where it was carried", `${full} 5d`, 'ad eg:g ag:a'],
  ['a pick against an empty slot clears nothing', '4a 2a 1a 7g 3g', 'a-:a -g:g ag:a'],
])('%s', (_, steps, expected) => {
  const picks = after(steps);
  // Drops the four opening matchups, whose teams never change.
  const later = matchupsOf(picks)
    .slice(4)
    .map(({ id, awayEntityId, homeEntityId }) =>
      [`${awayEntityId ?? '-'}${homeEntityId ?? '-'}`, picks.selections[id]].filter(Boolean).join(':'),
    );
  expect(later.join(' ')).toBe(expected);
});

test('there is a champion only while every round is complete', () => {
  expect(championOf(after(full))?.key).toBe('a');
  const changed = after(`${full} 5d`);
  expect(championOf(changed)).toBeNull();
  // d replaced c in matchup 2, which lost its pick. The final never held c, so it still counts as
  // complete, yet there is no champion.
  expect([0, 1, 2].map((index) => isRoundComplete(changed, index))).toEqual([true, false, true]);
});

test('an empty slot names who may come', () => {
  // Matchup 2 then holds only d, at home, and 3 holds nobody.
  const picks = after('5d');
  const [final] = picks.rounds[2].matchups;
  expect([placeholderOf(picks, 2, final, 'away'), placeholderOf(picks, 2, final, 'home')]).toEqual([
    'Winner of TBD/d',
    'TBD',
  ]);
});
