/*
 * Renders the home content of one sport with fake API and socket, and drives it by hand. A request
 * does not settle by itself: it is put in `asked`, and a test settles it by its index, in whatever
 * order the case needs. `connect` plays the server's side of the socket, `wait` moves the fake
 * clock, and `expectShown` reads the outcome from the page. Index 0 is the first load, set off by
 * the render in `beforeEach`, so what a test causes itself starts at 1.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Api } from '@/api/Api';
import type { GameRecord } from '@/api/records/content';
import type { UserRecord } from '@/api/records/users';
import { connections } from '@/api/sockets/testing';
import { SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { HomeStore } from '@/core/stores/HomeStore';
import { GameStore } from '@/models/sports/GameStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { HomeScreenContent } from './HomeScreenContent';

jest.mock('@/platform/device/secrets', () => ({ readSecret: async () => null, writeSecret: async () => {} }));
jest.mock('socket.io-client', () => require('@/api/sockets/testing'));
// The clock stands still unless `wait` moves it, and dates follow it, so ten seconds can pass
// between two connections without real waiting.
jest.useFakeTimers();

const sport = SportTypes.NBA;
const [yesterday, today, tomorrow] = ['2025-03-04', '2025-03-05', '2025-03-06'];
const daysOf = (...days: string[]) => days.map((day) => ({ day, count: 1 }));

/**
 * Requests in the order they were made. `userId` is taken at the time of asking, which tells whose
 * request it was after accounts have changed.
 */
let asked: {
  day?: string;
  userId: string | null;
  resolve(answer: object): void;
  reject(error: Error): void;
}[];
/**
 * Serves both endpoints: the first load names no day, so `day` is undefined for it.
 */
const ask = ({ day }: { sport: string; day?: string }) =>
  new Promise<never>((resolve, reject) => asked.push({ day, userId: Api.UserId, resolve, reject }));

const signIn = (userId: string) =>
  act(() =>
    AuthStore.Login({ info: { id: userId } as UserRecord, authInfo: { userId, token: 't', deviceId: 'd' } }),
  );
const wait = (ms = 100) => act(() => jest.advanceTimersByTimeAsync(ms));
const connect = (actualLatestDay = today) => connections[0].push('InitialData', { sport, actualLatestDay });

async function press(role: string, name: RegExp) {
  fireEvent.click(screen.getAllByRole(role, { name })[0]);
  await wait(600);
}

/** Fits the first load and that of a day. */
async function answer(request: number, ...teams: string[]) {
  const games = teams.map((name) => ({ id: name, sport, homeTeam: { name } }) as GameRecord);
  const content = { games, items: [] };
  act(() => void GameStore.AddGames({ games }));
  const home = { sport, days: daysOf(yesterday, today), latestDay: today, latestDayContent: content };
  await act(async () => asked[request].resolve({ ...home, content }));
}

function expectShown(shown: 'spinner' | RegExp) {
  // The two states exclude each other: a progress bar fails a check for text, and a spinner next
  // to the Otters of an earlier answer fails too.
  expect(screen.queryAllByRole('progressbar').length > 0).toBe(shown === 'spinner');
  if (shown === 'spinner') expect(document.body.textContent).not.toMatch(/Otters|Herons|No games/);
  else expect(document.body.textContent).toMatch(shown);
}

beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation();
  // Emptied, and mara signed in, before the render, so that request 0 is the render's own and
  // belongs to her.
  asked = [];
  jest.spyOn(Api.Home, 'GetHome').mockImplementation(ask);
  jest.spyOn(Api.Home, 'GetHomeDay').mockImplementation(ask);
  await wait();
  signIn('mara');
  render(
    <HomeScreenContent
      sport={sport}
      cohort={0}
      squadsBySport={{}}
      onSquadsChange={jest.fn()}
      onNewUpdates={jest.fn()}
    />,
  );
});

test('on a slow line it spins, and says "no games" only after an answer', async () => {
  await wait();
  expectShown('spinner');
  // Without team names `games` and `items` are empty arrays: an answer with nothing in it, which
  // is not a failure.
  await answer(0);
  expectShown(/No games$/);
});

test.each([
  ['the return of the connection', () => fireEvent(window, new Event('online'))],
  ['the return of the app', () => fireEvent(document, new Event('visibilitychange'))],
])('refused, it says so, and %s asks again', async (_, askAgain) => {
  await act(async () => asked[0].reject(new Error('Down')));
  expectShown(/Try again$/);
  askAgain();
  await wait();
  expectShown('spinner');
  await answer(1, 'Otters');
  expectShown(/Otters/);
});

test('a refresh that fails on the return to the app leaves the day, and is soon repeated', async () => {
  await answer(0, 'Otters');
  fireEvent(document, new Event('visibilitychange'));
  connect(tomorrow);
  await act(async () => asked[1].reject(new Error('Down')));
  expectShown(/Otters/);
  await wait(10_000);
  await answer(2, 'Herons');
  expectShown(/Herons/);
});

test('an account switch leaves nothing of the former account, not even its late answer', async () => {
  await answer(0, 'Otters');
  signIn('jon');
  expectShown('spinner');
  signIn('ada');
  // Jon's answer arrives after ada has signed in, and must not be drawn.
  await answer(1, 'Herons');
  await wait();
  expectShown('spinner');
  await answer(2, 'Foxes');
  expectShown(/Foxes/);
  expect(asked.map(({ userId }) => userId)).toEqual(['mara', 'jon', 'ada']);
  expect(connections.map(({ query }) => query.auth)).toEqual([Api.AuthInfoHeader]);
});

test('a day that is held shows at once, and neither a late answer nor a failure takes its place', async () => {
  await answer(0, 'Otters');
  await press('tab', /Mar 4/);
  expectShown('spinner');
  await press('tab', /Mar 5/);
  expect(asked.map(({ day }) => day)).toEqual([undefined, yesterday, today]);
  await answer(1, 'Herons');
  // The failure only marks Mar 5: content that is held goes before a failure in the choice of what
  // to draw.
  await act(async () => asked[2].reject(new Error('Down')));
  expectShown(/Otters/);
});

test('a day that comes without content has failed, and can be asked for again', async () => {
  await answer(0, 'Otters');
  await press('tab', /Mar 4/);
  // The request itself succeeds, yet the day counts as failed, since there are no `items` to
  // store.
  await act(async () => asked[1].resolve({}));
  expectShown(/Try again$/);
  await press('tab', /Mar 4/);
  await answer(2, 'Herons');
  expectShown(/Herons/);
});

test('a connection loads anew after ten seconds or on a new day, which leaves the chosen day chosen', async () => {
  // Comes before the first answer and is ignored, as there is nothing to refresh yet.
  connect(tomorrow);
  await answer(0, 'Otters');
  connect();
  expect(asked).toHaveLength(1);
  await wait(10_000);
  // The first of these two finds the data ten seconds old and loads. That also resets the age, so
  // the second does nothing: 2 requests, not 3.
  connect();
  connect();
  expect(asked).toHaveLength(2);
  connect(tomorrow);
  expect(asked).toHaveLength(3);
  expect(screen.getByRole('tab', { selected: true }).textContent).toMatch(/Mar 5/);
});

test('the calendar opens once however often it is pressed, and the arrows step on from its day', async () => {
  const days = daysOf('2025-03-02', '2025-03-03', yesterday, today);
  jest.spyOn(Api.Home, 'GetHomeDayList').mockResolvedValue({ days, latestDay: today });
  const open = jest.spyOn(ModalStore, 'Open');
  await answer(0, 'Otters');
  // The promise below replaces this as soon as it is made, so calling `release` later closes the
  // calendar with 2025-03-02.
  let release = () => {};
  open.mockReturnValueOnce(
    new Promise((resolve) => {
      release = () => resolve({ confirmed: true, day: days[0] } as never);
    }),
  );
  for (const button of screen.getAllByRole('button', { name: 'Calendar' })) {
    fireEvent.click(button);
    await wait(600);
  }
  await act(async () => release());
  expect(open).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Mar 2')).toBeTruthy();

  // Nothing lies before 2025-03-02, so the pick and the three presses make three requests and not
  // four.
  for (const arrow of [/Previous/, /Next/, /Next/]) await press('button', arrow);
  expect(asked.slice(1).map(({ day }) => day)).toEqual(['2025-03-02', '2025-03-03', yesterday]);
  expect(screen.queryByRole('button', { name: 'Next' })).toBeNull();
});

test('at the top, another press on the tab moves on to the next sport', async () => {
  await answer(0, 'Otters');
  act(() => void HomeStore.ToggleHome());
  expect([HomeStore.Sport, HomeStore.home]).toEqual([SportTypes.WNBA, null]);
});
