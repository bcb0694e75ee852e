/*
 * Drives the rankings screen through its tabs and sport switcher with a mocked request, and checks
 * which tab is selected, which rows show and what was asked for. The mock answers with the ranking
 * it was asked for unless a test queues another answer.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Api } from '@/api/Api';
import { RankingEntities, SportTypes } from '@/constants/SharedConstants';
import { HomeStore } from '@/core/stores/HomeStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { RankingsScreen } from './RankingsScreen';

jest.useFakeTimers();
// A recycled list draws nothing without a layout.
jest.mock('../RankedList', () => ({
  RankedList: ({ items }: { items: { name: string }[] }) => <p>{items.map(({ name }) => name).join()}</p>,
}));

const { NBA, NHL } = SportTypes;
const tabs = ['tertiary', 'secondary', 'primary'].map((id) => ({ id, label: id }));

/**
 * The single row is named after sport and ranking, so the text on screen tells which answer is
 * shown.
 */
function pageOf(sport: string, ranking: string, { hasInfo = true } = {}) {
  const info = hasInfo ? { season: 2025, seasons: [], tabs, ranking } : undefined;
  return { items: [{ id: 1, value: 1, name: `${sport} ${ranking}` }], info, ranking } as never;
}

const getRankings = jest.spyOn(Api.Ranking, 'GetRankings');
const shows = (text: string) => screen.queryByText(text) !== null;
const selected = () => screen.getAllByRole('tab', { selected: true }).map(({ textContent }) => textContent);
/**
 * The clock is moved on inside act, so that the updates a press sets off are rendered before the
 * next step.
 */
const press = (name: string) =>
  act(async () => {
    fireEvent.click(screen.getByRole('tab', { name }));
    await jest.advanceTimersByTimeAsync(1000);
  });

async function open() {
  const props = { route: { params: { sport: NBA, entity: RankingEntities.Team } } };
  await act(async () => void render(<RankingsScreen {...(props as ScreenProps<'Rankings'>)} />));
}

beforeEach(() => {
  jest.spyOn(HomeStore, 'GetIsSportFeatureEnabled').mockReturnValue(true);
  getRankings.mockReset().mockImplementation(async ({ sport, ranking }) => pageOf(sport, ranking));
});

test('it opens the tab that the server answers for, asks once for each tab, and keeps the tab in another sport', async () => {
  // The screen asks for tertiary first and is answered with primary, so primary has to end up
  // selected.
  getRankings.mockResolvedValueOnce(pageOf(NBA, 'primary'));
  await open();
  expect(selected()).toEqual(['NBA', 'primary']);
  // Going back to primary or secondary causes no request: primary has the rows of the first
  // answer, and secondary has its memoized list. NHL starts without a season but keeps secondary.
  for (const tab of ['secondary', 'primary', 'secondary', 'NHL']) await press(tab);
  expect(getRankings.mock.calls.map(([{ sport, ranking, season }]) => [sport, ranking, season])).toEqual([
    [NBA, 'tertiary', undefined],
    [NBA, 'secondary', 2025],
    [NHL, 'secondary', undefined],
  ]);
  expect([`${NBA} secondary`, `${NHL} secondary`].map(shows)).toEqual([false, true]);
});

test.each([
  ['tertiary', ['NBA', 'tertiary']],
  ['NHL', ['NHL', 'secondary']],
])('a late answer for another ranking moves nobody who has gone on to %s', async (next, expected) => {
  // The two cases cover the two halves of the check in the screen: on tertiary the ranking has
  // changed, while in NHL it is still secondary but the lists are new.
  await open();
  let answerLate = () => {};
  // Queued before the press, so it answers the request for secondary and stays pending until
  // answerLate runs.
  getRankings.mockReturnValueOnce(
    new Promise((resolve) => (answerLate = () => resolve(pageOf(NBA, 'primary')))),
  );
  await press('secondary');
  await press(next);
  await act(async () => answerLate());
  expect(selected()).toEqual(expected);
});

test('an answer without its info still shows its rows', async () => {
  // No info means no tabs from the server, so the screen has to fall back to a single one.
  getRankings.mockResolvedValueOnce(pageOf(NBA, 'tertiary', { hasInfo: false }));
  await open();
  expect(shows(`${NBA} tertiary`)).toBe(true);
});
