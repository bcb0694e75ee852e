/** @jest-environment node */
import { io, type Socket } from 'socket.io-client';
import {
  CommentSocketEvents,
  GameSocketEvents,
  SocketEvents,
  SocketRoomsForSocket,
  SocketTypes,
} from '../../src/constants/SharedConstants';
import type { DevSwitch } from '../dev/DevSwitches';
import type { Match } from '../games/simulator/Match';
import { startBackend } from '../startBackend';
import { testBackend } from '../testBackend';
import { TestClient, until } from '../testing';
import { Refusal } from './Refusal';

const { Favorites } = SocketRoomsForSocket[SocketTypes.Game];

/**
 * Shared by the tests below, so each has to take its switches and sockets into account. The last
 * test starts a backend of its own.
 */
const backend = testBackend();
let match: Match;
const sockets: Socket[] = [];

beforeAll(() => {
  match = backend.world.schedule.live[0] as Match;
});
afterEach(() => {
  // `splice(0)` empties the list as it hands it over, so no socket is closed twice and none is
  // left to hear the next test.
  for (const socket of sockets.splice(0)) socket.disconnect();
});

/**
 * Each call gets a connection of its own, even for the same address. The short delays let a client
 * that was cut come back within 20 ms or so, instead of the usual second.
 */
function open(query: Record<string, unknown>, { apiUrl } = backend): Socket {
  const socket = io(apiUrl, {
    query,
    transports: ['websocket'],
    forceNew: true,
    reconnectionDelay: 20,
    reconnectionDelayMax: 20,
  });
  sockets.push(socket);
  return socket;
}

function openGame(query: Record<string, unknown> = {}): Socket {
  // `query` comes last, so a test can replace any of the fields before it.
  return open({ socketType: SocketTypes.Game, gameId: match.game.id, sport: match.game.sport, ...query });
}

// biome-ignore lint/suspicious/noExplicitAny: a test names the fields that it looks at
const next = (socket: Socket, event: string) => new Promise<any>((resolve) => socket.once(event, resolve));

test('a wrong token gets nothing of the account', async () => {
  // The middle part is the device, the last one the secret, which is wrong here.
  const auth = '1001!device!guess';
  const game = openGame({ auth });
  expect((await next(game, 'connect_error')).data.statusCode).toBe(401);
  // The same token on the person's own channel is no error: the connection opens, and its first
  // data lacks the user.
  const own = open({ socketType: SocketTypes.User, userId: '1001', auth });
  expect(await next(own, SocketEvents.InitialData)).not.toHaveProperty('user');
});

test('a room reaches only those who are in it', async () => {
  const heard: string[] = [];
  const member = openGame();
  // Asks for the room as it connects, while `member` joins later by an event. Both ways are
  // tested.
  const early = openGame({ rooms: Favorites });
  const stranger = openGame();
  for (const [name, socket] of Object.entries({ member, early, stranger })) {
    await next(socket, SocketEvents.InitialData);
    socket.on(GameSocketEvents.UpdatedFavoritePlays, () => heard.push(name));
  }
  const everybody = () =>
    Promise.all([member, early, stranger].map((each) => next(each, GameSocketEvents.Updated)));
  const played = async () => {
    // Listens before the play is made, or the update could arrive with nobody waiting for it.
    const all = everybody();
    backend.world.schedule.playOn(match);
    await all;
    // There is no such room, and the refusal does not matter. The answer travels behind what was
    // sent to `member` before, so by then an update for the room would have been heard.
    await member.emitWithAck(SocketEvents.LeaveRoom, { room: 'none' });
    // Empties the list for the next round. Sorted, because the order among sockets is not fixed.
    return heard.splice(0).sort();
  };

  await member.emitWithAck(SocketEvents.JoinRoom, { room: Favorites });
  expect(await played()).toEqual(['early', 'member']);
  await member.emitWithAck(SocketEvents.LeaveRoom, { room: Favorites });
  expect(await played()).toEqual(['early']);
});

test.each<Partial<DevSwitch>>([{ refuse: { statusCode: 503, message: 'Down' } }, { drop: 'request' }])(
  'after a cut and %j, a client comes back and gets what it has missed',
  async (devSwitch) => {
    // The client names the newest play as the last it has, so its first data holds none. It sends
    // the same query when it comes back, and so gets what was played after that.
    const game = openGame({ lastPlayId: match.plays.at(-1)?.id });
    expect((await next(game, SocketEvents.InitialData)).plays).toEqual([]);
    const back = next(game, SocketEvents.InitialData);
    backend.requests.clear();
    // Cuts the open connection and spoils one try to come back. `times: 1` is used up by that try,
    // so the second succeeds.
    backend.switches.set({ on: 'LIVE Game', cut: true, ...devSwitch, times: 1 });
    await next(game, 'disconnect');
    // Played while the client is away: it can learn of this play only from the first data of its
    // next connection.
    backend.world.schedule.playOn(match);
    expect((await back).plays[0].id).toBe(match.plays.at(-1)?.id);
    // The try that was refused or dropped is in the log too, next to the one that succeeded.
    expect(backend.requests.all).toHaveLength(2);
  },
);

test('the first data of a person can come without the user, and other devices hear of changes', async () => {
  // Two devices of one account: `here` makes the change and `there` has to hear of it.
  const [here, there] = [new TestClient(backend), new TestClient(backend)];
  for (const client of [here, there])
    await client.signIn('POST /login', { login: 'mara', password: 'mara-plays' });
  // For the next connection only. The one opened after it gets its data whole.
  backend.switches.set({ on: 'LIVE User', omit: ['user'], times: 1 });
  const query = { socketType: SocketTypes.User, userId: '1001', auth: there.auth };
  expect(await next(open(query), SocketEvents.InitialData)).not.toHaveProperty('user');

  const other = open(query);
  await next(other, SocketEvents.InitialData);
  const refreshed = next(other, SocketEvents.ShallowRefreshData);
  await here.send('PUT /usertheme', { theme: 'light' });
  expect((await refreshed).user).toMatchObject({
    id: '1001',
    additionalInfo: { themeInfo: { theme: 'light' } },
  });
});

test('a new balance reaches the device that caused it', async () => {
  const client = new TestClient(backend);
  const { user } = (await client.signIn('POST /login', { login: 'ines', password: 'ines-plays' })).body;
  // Opened with the token of the very client that buys, unlike in the test before.
  const own = open({ socketType: SocketTypes.User, userId: user.id, auth: client.auth });
  await next(own, SocketEvents.InitialData);
  const refreshed = next(own, SocketEvents.ShallowRefreshData);
  await client.send('POST /appleinapppurchase', { receipt: 'r', productId: 'zib.500', transactionId: 't' });
  expect((await refreshed).user.virtualCurrencyBalance).toBe(user.virtualCurrencyBalance + 500);
});

test('what a client sends is acknowledged: with the answer, the refusal, or that it is not known', async () => {
  const amounts: number[] = [];
  // Stands in for a real handler. It notes each amount, so the test can tell that an event has
  // arrived even if no answer has.
  const GetExpectedPayout = (
    _world: unknown,
    _connection: unknown,
    { amount }: { amount: number | null },
  ) => {
    if (!amount) throw new Refusal(400, 'How much?');
    amounts.push(amount);
    return { expectedPayout: amount * 2 };
  };
  const other = await startBackend({
    playEveryMs: 0,
    hasDevRoutes: true,
    domains: [{ live: { PredictionMarketOrder: { receive: { GetExpectedPayout } } } }],
  });
  const order = open({ socketType: SocketTypes.PredictionMarketOrder }, other);
  expect(await order.emitWithAck('GetExpectedPayout', { amount: 4 })).toEqual({ expectedPayout: 8 });
  // Sent without data, which the handler gets as an empty object. So `amount` is undefined and its
  // own refusal comes back.
  expect(await order.emitWithAck('GetExpectedPayout')).toMatchObject({ error: 'How much?' });
  expect(await order.emitWithAck(CommentSocketEvents.UserTyping)).toMatchObject({ success: false });
  expect(other.requests.unknown).toEqual(['LIVE PredictionMarketOrder UserTyping']);

  // Ten minutes. A connection takes its delay when it opens, so `order`, opened before, still
  // answers at once.
  other.switches.set({ on: 'LIVE PredictionMarketOrder', ackDelayMs: 600_000 });
  const late = open({ socketType: SocketTypes.PredictionMarketOrder }, other);
  const onLateAnswer = jest.fn();
  late.emit('GetExpectedPayout', { amount: 5 }, onLateAnswer);
  // Waits until the handler has run for 5. Otherwise a missing answer could just mean that the
  // event was still on its way.
  await until(() => amounts.includes(5));
  // A whole round trip later, an answer without delay would have come.
  await order.emitWithAck('GetExpectedPayout', { amount: 6 });
  expect(onLateAnswer).not.toHaveBeenCalled();
  late.disconnect();
  order.disconnect();
  await other.close();
});
