import { act, fireEvent, render, screen } from '@testing-library/react';
import { Api } from '@/api/Api';
import type { GameRecord } from '@/api/records/content';
import type { UserRecord } from '@/api/records/users';
import { SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { GameStore } from '@/models/GameStore';
import { TodaysGames } from './TodaysGames';

jest.mock('@/platform/secrets', () => ({ readSecret: async () => null, writeSecret: async () => {} }));

/** The auth of each open connection. */
const mockOpen = new Set<{ auth: string | null }>();
jest.mock('socket.io-client', () => ({
  io: (_url: string, { query }: { query: { auth: string | null } }) => {
    mockOpen.add(query);
    return { on() {}, off() {}, io: { on() {} }, disconnect: () => mockOpen.delete(query) };
  },
}));
jest.useFakeTimers();

type Home = Awaited<ReturnType<typeof Api.Home.GetHome>>;
let asked: { userId: string | null; resolve(home: Home): void; reject(error: Error): void }[];

const signIn = (userId: string) =>
  act(() =>
    AuthStore.Login({ info: { id: userId } as UserRecord, authInfo: { userId, token: 't', deviceId: 'd' } }),
  );
const aMoment = () => act(() => jest.advanceTimersByTimeAsync(100));

async function answer(request: number, ...teams: string[]) {
  const games = teams.map((name) => ({ id: name, sport: SportTypes.NBA, homeTeam: { name } }) as GameRecord);
  act(() => void GameStore.AddGames({ games }));
  await act(async () => asked[request].resolve({ latestDayContent: { games } } as Home));
}

function expectOnly(shown: 'spinner' | RegExp) {
  expect(screen.queryAllByRole('progressbar').length > 0).toBe(shown === 'spinner');
  expect(document.body.textContent).toMatch(shown === 'spinner' ? /^$/ : shown);
}

beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation();
  asked = [];
  jest
    .spyOn(Api.Home, 'GetHome')
    .mockImplementation(
      () => new Promise((resolve, reject) => asked.push({ userId: Api.UserId, resolve, reject })),
    );
  await aMoment();
  signIn('mara');
  render(<TodaysGames sport={SportTypes.NBA} />);
});

test('on a slow line it spins, and says "no games" only after an answer', async () => {
  await aMoment();
  expectOnly('spinner');
  await answer(0);
  expectOnly(/^No games today$/);
});

test.each([
  ['a press', () => fireEvent.click(screen.getByRole('button', { name: 'Try again' }))],
  ['the return of the connection', () => fireEvent(window, new Event('online'))],
  ['the return of the app', () => fireEvent(document, new Event('visibilitychange'))],
])('refused, it says so, and %s asks again', async (_, askAgain) => {
  await act(async () => asked[0].reject(new Error('Down')));
  expectOnly(/^There was an issue/);
  askAgain();
  await aMoment();
  expectOnly('spinner');
  await answer(1, 'Otters');
  expectOnly(/Otters/);
});

test('an account switch leaves nothing of the former account, not even its late answer', async () => {
  await answer(0, 'Otters');
  signIn('jon');
  expectOnly('spinner');
  expect(mockOpen.size).toBe(0);
  await aMoment();

  signIn('ada');
  await answer(1, 'Herons');
  await aMoment();
  expectOnly('spinner');
  await answer(2, 'Foxes');
  expectOnly(/Foxes/);
  expect(asked.map(({ userId }) => userId)).toEqual(['mara', 'jon', 'ada']);
  expect([...mockOpen].map(({ auth }) => auth)).toEqual([Api.AuthInfoHeader]);
});
