/*
 * Tests the comparison screen through its team variant, with the season, comparison, menu and
 * search calls mocked. The open helper renders team 1 against team 2, and press drives the changes
 * under fake timers. The tests cover a change of season on one side, the display while an answer
 * is pending, and the return to the old choice after a failure.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Api } from '@/api/Api';
import { SeasonTypes, SportTypes } from '@/constants/SharedConstants';
import { ToastStore } from '@/core/stores/ToastStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { TeamCompareScreen } from './CompareScreen';

jest.useFakeTimers();

const sport = SportTypes.NBA;
const playoffs = { season: 2024, seasonType: SeasonTypes.Postseason, label: 'Playoffs' };
/**
 * Neither season is marked active, so the screen starts with the first one, 2025.
 */
const seasons = [{ season: 2025, seasonType: SeasonTypes.RegularSeason, label: 'This year' }, playoffs];

const shows = (text: string) => screen.queryByText(text) !== null;
/**
 * Runs inside act and moves the clock on by a second, so that the mocked menu or search, the
 * request that follows and the redraw can settle before the test goes on.
 */
const press = (element: Element) =>
  act(async () => {
    fireEvent.click(element);
    await jest.advanceTimersByTimeAsync(1000);
  });

async function open() {
  jest.spyOn(Api.Player, 'GetStatSeasons').mockResolvedValue({ seasons });
  // The answer repeats its arguments, as in Team 3 or in 2024, so the text on screen tells which
  // request the figures belong to.
  const compare = jest.spyOn(Api.Team, 'GetComparison').mockImplementation(async (args) => ({
    firstTeam: { id: 1, sport, key: 'ONE', name: `Team ${args.firstTeamId}` },
    secondTeam: { id: 2, sport, key: 'TWO', name: 'Rival' },
    firstTeamCompareStats: [{ stat: 'pts', label: 'PTS', value: `in ${args.firstTeamSeason}`, rank: 2 }],
    secondTeamCompareStats: undefined,
    comparisonStats: undefined,
  }));
  // Whatever the test presses, the menu picks the 2024 playoffs and the search picks team 3.
  jest.replaceProperty(ModalStore, 'Modals', {
    Menu: async () => ({ confirmed: true, value: `2024_${SeasonTypes.Postseason}` }),
    TeamSearch: async () => ({ confirmed: true, teamId: 3 }),
  } as never);
  const props = { route: { params: { sport, teamId: 1, opponentTeamId: 2 } } } as ScreenProps<'TeamCompare'>;
  await act(async () => void render(<TeamCompareScreen {...props} />));
  return compare;
}

afterEach(() => jest.restoreAllMocks());

test('a side changes its season alone, and its rank opens the list of that season', async () => {
  const push = jest.spyOn(Navigation.StatLeaders, 'Push').mockImplementation();
  const compare = await open();
  expect(shows('No stats for season')).toBe(true);
  await press(screen.getAllByText('This year')[0]);
  expect(compare.mock.calls.map(([args]) => [args.firstTeamSeason, args.secondTeamSeason])).toEqual([
    [2025, 2025],
    [2024, 2025],
  ]);
  await press(screen.getByText('2nd'));
  expect(push).toHaveBeenCalledWith({
    sport,
    stat: 'pts',
    type: 'team',
    season: 2024,
    seasonType: playoffs.seasonType,
  });
});

test('the figures of the season that was left do not pass for those of the new one', async () => {
  const isFaint = () => screen.getByText('in 2025').closest('[aria-busy=true]') !== null;
  // A promise that never settles holds the screen between the change and its answer.
  (await open()).mockReturnValue(new Promise(() => {}));
  expect(isFaint()).toBe(false);
  await press(screen.getAllByText('This year')[0]);
  expect(isFaint()).toBe(true);
});

test.each([
  ['season', () => screen.getAllByText('This year')[0]],
  ['team', () => screen.getByLabelText('Replace Team 1')],
])('a change of %s that fails is taken back, with a word', async (_, control) => {
  jest.spyOn(console, 'log').mockImplementation();
  const toast = jest.spyOn(ToastStore, 'Error').mockImplementation();
  (await open()).mockRejectedValue(new Error('Offline'));
  await press(control());
  expect(toast).toHaveBeenCalledTimes(1);
  // The first team and its 2025 figures are still there, and the playoffs picked in the season
  // case are gone from the head.
  expect(['Team 1', 'in 2025', 'Playoffs'].map(shows)).toEqual([true, true, false]);
});
