/*
 * Renders the whole stats tab with a game built from a few fields and checks the text that comes
 * out, so the order of the widgets is tested along with their wording. The helper show fakes the
 * one request for shots, waits for it to settle and hands back the text, the spy and a way to hide
 * or show the tab. The bar between two stats is tested directly, without rendering.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Api } from '@/api/Api';
import type { GameRecord } from '@/api/records/content';
import type { GameFigures } from '@/api/records/games';
import { GameStatuses, SportTypes } from '@/constants/SharedConstants';
import { awayShare } from '@/features/game/stats/comparison/GameHeadToHeadStat';
import { aGame } from '@/features/game/testing';
import { GameModel } from '@/models/sports/GameModel';
import { GameStatsInfo } from './GameStatsInfo';

// The throttle of the shot chart runs on this clock, so a test can skip ten seconds without
// waiting.
jest.useFakeTimers();

const { NBA, NCAAM, MLB } = SportTypes;
const teams = {
  awayTeam: { id: 1, sport: NBA, key: 'AWY', name: 'Visitors' },
  homeTeam: { id: 2, sport: NBA, key: 'HOM', name: 'Hosts' },
};
const stat = (type: string, value: number) => ({ type, label: type, value });
// The home team's list is the shorter one.
const teamBoxScores = [
  { id: 1, sport: NBA, teamId: 1, statValues: [stat('pts', 3), stat('reb', 2)] },
  { id: 2, sport: NBA, teamId: 2, statValues: [stat('pts', 1)] },
];
const metadata = { broadcasts: [{ details: 'Kivo One', label: 'National' }] };
/**
 * One made shot in each of the periods 1, 3 and 4, all by the visitors.
 */
const shots = [1, 3, 4].map((period) => ({ id: period, teamId: 1, period, isMadeShot: true, x: 9, y: 9 }));

async function show(fields: Partial<GameRecord>, stats: GameFigures = {}) {
  // The spy outlives a test, so its calls are cleared here. Otherwise the counts would include
  // loads from earlier tests.
  const load = jest.spyOn(Api.Game, 'GetShotChart').mockClear().mockResolvedValue({ shots });
  const game = new GameModel(aGame({ ...teams, ...fields }));
  const props = { game, sport: game.sport, gameBoxScore: { teamBoxScores }, metadata, stats };
  // The async act lets the faked answer arrive, without which the shot chart would still be empty
  // and absent.
  const view = await act(async () => render(<GameStatsInfo {...props} isVisible />));
  const setVisible = (isVisible: boolean) =>
    act(async () => view.rerender(<GameStatsInfo {...props} isVisible={isVisible} />));
  // The text is a copy from the first render. A test that changes something afterwards has to
  // query the screen.
  return { load, setVisible, text: view.container.textContent };
}

const activeRun = { home: 0, away: 0 };
/**
 * The hosts have to win by more than 4. Against 10 points, 14 is a push, 15 covers and 13 leaves
 * it to the visitors.
 */
const spread = { pointSpread: 4, spreadTeamId: 2, awayTeamScore: 10 };
const status = GameStatuses.Final;

// The second game has a run and a spread, yet shows neither: it is final, which drops the run, and
// its hidden box score takes the spread along.
test.each([
  [{ activeRun }, /Box.*Active run.*Visitors0 - 0Watch.*Shot chart.*Head-to-head/],
  [{ activeRun, status, sport: MLB, hideBoxScore: true, ...spread }, /^ScorebookHead-to-head/],
  [{ ...spread, homeTeamScore: 14 }, / · PushWatch/],
  [{ ...spread, homeTeamScore: 15 }, / · Hosts covering/],
  [{ ...spread, homeTeamScore: 13, status }, / · Visitors covered/],
])('a game with %j reads %s', async (fields, expected) => {
  expect((await show(fields)).text).toMatch(expected);
});

// The pattern [^s] after "change" makes sure that a count of 1 isn't worded as a plural.
test('no lead reads "None", an even run is the visitors\', and a side that a run leaves out has 0', async () => {
  const largestLead = { awayLead: 0, awayDisplay: '', homeLead: 12, homeDisplay: 'Q2' };
  const runs = [
    { playGroupId: 1, displayTime: 'Q1', awayTeamScore: { diff: 8 }, homeTeamScore: { diff: 8 } },
    { playGroupId: 2, displayTime: 'Q3', homeTeamScore: { diff: 9 } },
  ];
  const { text } = await show({}, { largestLead, leadChanges: 1, runs });
  expect(text).toMatch(/1 lead change[^s].*VisitorsNone.*Hosts12at Q2.*Runs.*Visitors8-8at Q1.*Hosts9-0/);
});

// Two values without a usable sum split the bar evenly. With headToHeadValue given, 3 against 9 is
// expected to be 0.75 and not the plain 3 / 12 = 0.25. Negative values keep the share within 0 and
// 1.
test.each([
  [{ value: 0 }, { value: 'n/a' }, 0.5],
  [{ value: 3, headToHeadValue: 0 }, { value: 9, headToHeadValue: 1 }, 0.75],
  [{ value: -2 }, { value: 5 }, 0],
  [{ value: 5 }, { value: -2 }, 1],
])('of the bar between %j and %j the visitors have %d', (away, home, share) => {
  expect(awayShare({ type: '', label: '', ...away }, { type: '', label: '', ...home })).toBe(share);
});

// Periods 3 and 4 both lie beyond the two halves, so "OT" shows two of the three shots.
test("a college game's shots go by halves, with all overtimes as one", async () => {
  const { text } = await show({ sport: NCAAM, period: 4 });
  expect(text).toContain('AllH1H2OTMakesMisses');
  fireEvent.click(screen.getByText('OT'));
  act(() => jest.advanceTimersByTime(20));
  expect(screen.getAllByLabelText('Made shot')).toHaveLength(2);
});

test('returns to the tab load the shots again, once in ten seconds', async () => {
  const { load, setVisible } = await show({});
  // Opening the tab has loaded once. The first return loads again, and the second falls within the
  // ten seconds.
  for (const isVisible of [false, true, false, true]) await setVisible(isVisible);
  // After 11 seconds the count is still 2, which proves that the dropped return isn't made up for
  // later.
  await act(() => jest.advanceTimersByTimeAsync(11_000));
  expect(load).toHaveBeenCalledTimes(2);
  for (const isVisible of [false, true]) await setVisible(isVisible);
  expect(load).toHaveBeenCalledTimes(3);
});
