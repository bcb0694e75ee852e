/*
 * Drives the team's screen through its pills with the Api.Team methods spied on, and checks what
 * is asked and what is shown. The open helper must run first in a test, as it installs the spies,
 * renders the screen and returns the stats spy, whose answers a test can then replace.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Api } from '@/api/Api';
import { SportTypes } from '@/constants/SharedConstants';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { TeamStretchScreen } from './StretchScreen';

jest.useFakeTimers();

const sport = SportTypes.NBA;
const counts = (...values: number[]) => values.map((value) => ({ value, label: `Last ${value}` }));
/**
 * The three locations cover the cases of the number of games: 10 is offered by the first, missing
 * from the second, and the third offers nothing.
 */
const options = [
  { value: 'all', label: 'All', numGameOptions: counts(5, 10) },
  { value: 'home', label: 'Home', numGameOptions: counts(3) },
  { value: 'away', label: 'Away', numGameOptions: [] },
];

/**
 * The figure names its location, so the text on screen tells which request it came from.
 */
const figuresOf = (value: unknown) =>
  ({ averageStats: [{ type: 'pts', label: 'PTS', value: `at ${value}` }] }) as never;
const shows = (text: string) => screen.queryByText(text) !== null;
const press = (text: string) =>
  act(async () => {
    fireEvent.click(screen.getByText(text));
    // Moves the fake clock on and lets pending promises settle inside act, so that a test sees the
    // screen after the answer.
    await jest.advanceTimersByTimeAsync(1000);
  });

async function open() {
  const team = { id: 1, sport, key: 'HER' };
  jest.spyOn(Api.Team, 'GetStretchOptions').mockResolvedValue({ team, headerLabel: 'Herons', options });
  jest.spyOn(Api.Team, 'GetTeamStretchBoxScores').mockResolvedValue({ teamBoxScores: [] } as never);
  const stats = jest
    .spyOn(Api.Team, 'GetTeamStretchStats')
    .mockImplementation(async ({ location }) => figuresOf(location));
  const props = { route: { params: { sport, teamId: 1 } } } as ScreenProps<'TeamStretch'>;
  await act(async () => void render(<TeamStretchScreen {...props} />));
  return stats;
}

afterEach(() => jest.restoreAllMocks());

test('each change asks once, and the chosen number of games outlives a location that lacks it', async () => {
  const stats = await open();
  for (const pill of ['Last 10', 'Home', 'Away', 'All']) await press(pill);
  const asked = stats.mock.calls.map(([{ location, numGames }]) => `${location} ${numGames}`);
  // Opening accounts for the first entry. Home falls back to its own 3, Away offers nothing and
  // keeps the chosen 10, and All offers 10 again.
  expect(asked).toEqual(['all 5', 'all 10', 'home 3', 'away 10', 'all 10']);
  expect(Api.Team.GetTeamStretchBoxScores).toHaveBeenCalledTimes(5);
});

test('neither a late answer nor a failure leaves old figures under a new filter', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  const stats = await open();
  let answerLate = () => {};
  // The one-time answers are used in order: Home gets the promise held open here, Away the
  // rejection. The retry then falls back to the answer set up in open.
  stats.mockReturnValueOnce(new Promise((resolve) => (answerLate = () => resolve(figuresOf('home')))));
  stats.mockRejectedValueOnce(new Error('Offline'));
  await press('Home');
  expect(shows('at all')).toBe(false);
  await press('Away');
  await act(async () => answerLate());
  expect(['at all', 'at home'].map(shows)).toEqual([false, false]);
  await press('Try again');
  expect(shows('at away')).toBe(true);
});

test('a stretch without games does not load for ever', async () => {
  // Neither averages nor totals are in this answer, so just its title can be shown, without a
  // spinner.
  (await open()).mockResolvedValue({ firstSectionTitle: 'Never met' } as never);
  await press('Home');
  expect(shows('Never met')).toBe(true);
  expect(screen.queryByRole('progressbar')).toBeNull();
});
