/** @jest-environment node */
import { sumBy } from 'es-toolkit';
import { io, type Socket } from 'socket.io-client';
import type { OrderRecord, PositionRecord } from '../../src/api/records/predictions';
import { SocketTypes } from '../../src/constants/SharedConstants';
import { Balances } from '../currency/Balances';
import { seeded } from '../seeded';
import { type Backend, startBackend } from '../startBackend';
import { TestClient, until } from '../testing';
import { spreadIdOffset } from './GameMarket';

/**
 * Both are replaced before each test, so scores and trades from one don't reach the next.
 */
let backend: Backend;
let theo: TestClient;
const sockets: Socket[] = [];

/**
 * The market has the id of its game; the spread market of a game is found by adding
 * `spreadIdOffset`.
 */
const herons = { marketId: seeded.liveGame.gameId, outcomeId: seeded.teamId };
/**
 * Looked up on each call, because the backend is a new one in every test.
 */
const account = () => backend.world.accounts.asked(seeded.users.theo);
/** Of predictions alone: a game's end pays its contests too. */
const booked = () =>
  sumBy(backend.world.of(Balances).transactions.of(account()), ({ type, value }) =>
    type === 'prediction' ? value : 0,
  );

beforeEach(async () => {
  backend = await startBackend({ playEveryMs: 0 });
  theo = TestClient.as(backend, seeded.users.theo);
});
afterEach(async () => {
  // `splice(0)` empties the list while handing over its sockets, so the next test starts with
  // none.
  for (const socket of sockets.splice(0)) socket.disconnect();
  await backend.close();
});

/**
 * Connects as theo for one order id, and gives the results heard so far together with a way to ask
 * for quotes.
 */
async function openOrder(orderInstanceId: string) {
  const query = {
    socketType: SocketTypes.PredictionMarketOrder,
    auth: theo.auth,
    ...herons,
    orderInstanceId,
  };
  // `forceNew` gives every call its own connection, so a second one in the same test really joins
  // anew.
  const socket = io(backend.apiUrl, { query, transports: ['websocket'], forceNew: true });
  sockets.push(socket);
  const results: OrderRecord[] = [];
  // Listening starts before the wait below, so a result sent right on joining isn't missed.
  socket.on('OrderUpdated', ({ order }) => results.push(order));
  await new Promise((resolve) => socket.once('InitialData', resolve));
  // The answer is in shares for an `amount` and in Zib for a `sharesPct`, which is why it can
  // serve as the limit of either order.
  const quote = async (size: object): Promise<number> =>
    (await socket.emitWithAck('GetExpectedPayout', { ...herons, ...size })).expectedPayout;
  return { results, quote };
}

/**
 * The fields of `order` override the defaults. Orders share the id "a" unless told otherwise, and
 * the test of repeated orders depends on that.
 */
const buy = (order: object, client = theo) =>
  client.send('POST /predictions/addposition', {
    ...herons,
    amount: 100,
    minSharesExpected: 1,
    orderInstanceId: 'a',
    ...order,
  });

test.each([
  ['the winner', true],
  ['the loser', false],
])('bought, half cashed out and settled on %s: quotes, ticket, profit and balance agree', async (_, wins) => {
  const { quote } = await openOrder('a');
  const shares = await quote({ amount: 100 });
  // The quote itself is the limit, so the order fills only if the fill gives at least what was
  // quoted.
  await buy({ minSharesExpected: shares });
  const proceeds = await quote({ sharesPct: 50 });
  await theo.send('POST /predictions/removeposition', {
    ...herons,
    sharesPct: 50,
    expectedVirtualCurrency: proceeds,
    orderInstanceId: 'b',
  });
  expect(booked()).toBe(proceeds - 100);

  const match = backend.world.schedule.asked(seeded.liveGame);
  // The 200 points go to the home side if it is the seeded team and should win, or if it is the
  // other team and the seeded one should lose. That is enough to decide the game whatever the
  // score was.
  match.game[(match.game.homeTeamId === seeded.teamId) === wins ? 'homeTeamScore' : 'awayTeamScore'] += 200;
  backend.world.schedule.end(match);
  // Half of an odd number is rounded up when sold: of 151 shares 76 go, and the 75 left pay 75 Zib
  // if they win.
  const received = proceeds + (wins ? shares - Math.round(shares / 2) : 0);
  expect(booked()).toBe(received - 100);
  expect((await theo.send('GET /predictions/openpositions')).body.positions).toEqual([]);
  const [ticket] = (await theo.send('GET /predictions/historyrollup')).body.items;
  expect(ticket.details[1]).toMatchObject({ label: 'Received', display: received.toLocaleString('en-US') });
  const { summary } = (await theo.send('GET /predictions/portfolioperformance?timeframe=1d')).body;
  expect(summary.pnl).toBe(received - 100);
});

test('an order under its limit fails; sent again it fills once, and a new connection hears of it', async () => {
  const { results, quote } = await openOrder('a');
  // One share more than the quote can't be met, so this order must fail without using up its id.
  await buy({ minSharesExpected: (await quote({ amount: 100 })) + 1 });
  await buy({});
  await buy({ amount: 200 });
  // Results come over the socket, apart from the replies to the requests, so they have to be
  // waited for.
  await until(() => results.length === 3);
  expect(results.map(({ success }) => success)).toEqual([false, true, true]);
  // Three orders were sent, but only the second was paid for. The third reports success and books
  // nothing, though it asked for 200.
  expect(booked()).toBe(-100);

  const later = await openOrder('a');
  await until(() => later.results.length > 0);
  // The new connection hears of the fill alone, not of the failure before it.
  expect(later.results).toEqual([results[1]]);
});

test('no order is taken without the right, the Zib, a whole amount or an open market', async () => {
  const { gameId } = seeded.games.NBA.clutch;
  const locked = {
    marketId: gameId + spreadIdOffset,
    outcomeId: backend.world.schedule.numbered(gameId).game.homeTeamId,
  };
  // In order: ines, one Zib more than theo has, a negative amount, and the spread market.
  // `Promise.all` keeps that order, so the statuses can be compared by place.
  const replies = [
    await buy({}, TestClient.as(backend, seeded.users.ines)),
    ...(await Promise.all(
      [{ amount: account().user.virtualCurrencyBalance + 1 }, { amount: -5 }, locked].map((order) =>
        buy(order),
      ),
    )),
  ];
  expect(replies.map(({ status }) => status)).toEqual([403, 400, 400, 400]);
  expect(booked()).toBe(0);
});

test("mara's settled positions come in pages, each of them once", async () => {
  const mara = TestClient.as(backend, seeded.users.mara);
  const first = (await mara.send('GET /predictions/historyrollup')).body;
  // The last ticket's time is the cursor for the next page.
  const second = (await mara.send(`GET /predictions/historyrollup?before=${first.items.at(-1).transactedAt}`))
    .body;
  const ids = [...first.items, ...second.items].map(({ id }: PositionRecord) => id);
  // 25 ids of which 25 differ means that the pages neither overlap nor leave a gap.
  expect([first.hasMore, second.hasMore, ids.length, new Set(ids).size]).toEqual([true, false, 25, 25]);
});
