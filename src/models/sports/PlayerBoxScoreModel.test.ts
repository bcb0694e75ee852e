/*
 * Checks which stats a player's line shows and which empty values it keeps. Each test builds a
 * real model through `createLine`, so the constructor, the getters and `withFantasyPoints` are
 * tested together.
 */
import type { PlayerBoxScoreRecord } from '@/api/records/content';
import { SportTypes } from '@/constants/SharedConstants';
import { PlayerBoxScoreModel } from './PlayerBoxScoreModel';

const points = { type: 'Points', label: 'pts', value: 21 };
const createLine = (fields: Partial<PlayerBoxScoreRecord>) =>
  new PlayerBoxScoreModel({ id: 1, sport: SportTypes.NBA, statValues: [points], ...fields });

// Fantasy points are added last, and only as a number in the user's own system: 12.5 under `other`
// is passed over, and the text '12.5' under `default` does not count.
test.each<[string, Partial<PlayerBoxScoreRecord>, object[]]>([
  [
    'played',
    { fantasyStats: { default: 12.5 } },
    [points, { type: 'FantasyStats', value: 12.5, label: 'fps' }],
  ],
  ['did not play', { fantasyStats: { default: 0 }, didNotPlay: true }, [points]],
  ['is not counted by the user’s system', { fantasyStats: { other: 12.5, default: '12.5' } }, [points]],
  ['has no stats', { statValues: undefined }, []],
])('shows the stats of a player who %s', (_, fields, expected) => {
  expect(createLine(fields).statValueDisplays).toEqual(expected);
});

it('has no stats to show when it is loaded again without any', () => {
  const line = createLine({ advancedStatValues: [points] });
  // The nulls come after construction, so the getters themselves must turn a null list into an
  // empty one.
  line.update({ statValues: null, advancedStatValues: null });
  expect([line.statValueDisplays, line.advancedStatValueDisplays]).toEqual([[], []]);
});

it('keeps the score of a team that was shut out', () => {
  const line = createLine({ homeTeamScore: 0, bubbleRank: 0 });
  // A score of 0 stays and a missing one becomes null, whereas 0 as `bubbleRank` counts as empty.
  expect(line).toMatchObject({ homeTeamScore: 0, awayTeamScore: null, bubbleRank: null });
});
