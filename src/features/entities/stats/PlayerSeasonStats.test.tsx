/*
 * Checks the season stats card through what a user sees and presses: the switch to totals, the way
 * to the leaders, and a bucket without games. A test starts from a freshly drawn card with the
 * same figures, and time moves by fake timers.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { PlayerStatsInfo } from '@/api/records/stats';
import { SeasonTypes, SportTypes, StatsModes } from '@/constants/SharedConstants';
import { Navigation } from '@/navigation/Navigation';
import { PlayerSeasonStats } from './PlayerSeasonStats';

jest.useFakeTimers();

const sport = SportTypes.NBA;
const { RegularSeason, Postseason } = SeasonTypes;
/**
 * The values sit on the edges: a total of 0 beside an average of 0.1, a percentage hidden on
 * totals, and a postseason with no games.
 */
const statsInfo: PlayerStatsInfo = {
  sport,
  playerId: 7,
  season: 2024,
  seasonType: RegularSeason,
  games: 10,
  supportsTotalsToggle: true,
  statsModeOptions: Object.values(StatsModes).map((value) => ({ value, label: value })),
  stats: [
    { statType: 'blk', rankStatType: 'blocks', label: 'BLK', value: '0.1', rank: 3, totalValue: 0 },
    { statType: 'fgPct', label: 'FG%', value: '51.0', hideOnTotals: true },
  ],
  buckets: [
    { id: RegularSeason, label: 'Regular season' },
    { id: Postseason, label: 'Postseason', seasonType: Postseason, games: 0 },
  ],
};

async function press(text: string) {
  fireEvent.click(screen.getByText(text));
  // Runs inside act, so that timers and the updates they cause are done before the next check.
  await act(() => jest.advanceTimersByTimeAsync(1000));
}

beforeEach(() => {
  render(<PlayerSeasonStats player={{ id: 7, sport }} playerId={7} statsInfo={statsInfo} />);
});

test('totals show a zero, keep a rank that has no total, and open the leaders in that mode', async () => {
  // Replaced by an empty mock, so the press is recorded without navigating.
  const push = jest.spyOn(Navigation.StatLeaders, 'Push').mockImplementation();
  await press('N/A');
  await press('Totals');
  expect(screen.getByText('0')).toBeTruthy();
  expect(screen.queryByText('FG%')).toBeNull();
  await press('3rd');
  // The stat sent is the rankStatType 'blocks', not the statType 'blk'.
  expect(push.mock.calls).toEqual([
    [
      {
        sport,
        season: 2024,
        seasonType: RegularSeason,
        stat: 'blocks',
        type: 'player',
        mode: StatsModes.Totals,
      },
    ],
  ]);
});

test('there is a way back from a bucket without games', async () => {
  await press('Postseason');
  expect(screen.getByText('No games played yet')).toBeTruthy();
  expect(screen.queryByText('BLK')).toBeNull();
  // getByText matches the whole text, so this is not the label "Regular season".
  await press('Regular');
  expect(screen.getByText('BLK')).toBeTruthy();
});
