/** @jest-environment node */
import { mapValues } from 'es-toolkit';
import { io, type Socket } from 'socket.io-client';
import { AllEmojis } from '../src/constants/Emojis';
import { SocketEvents } from '../src/constants/SharedConstants';
import type { Account } from './accounts/Account';
import { Cards } from './cards/Cards';
import * as everyDomain from './domains';
import { sportsDayOf } from './games/sportsDay';
import { Listings } from './marketplace/Listings';
import { seeded } from './seeded';
import type { Domain } from './server/Domain';
import type { Asked, Route } from './server/Route';
import { type Backend, startBackend } from './startBackend';
import { TestClient } from './testing';

// Some lists play a season first, which takes a busy machine its time.
jest.setTimeout(300_000);

/** What is sent by these names where another value is the odd one. Any field without one here is left out then. */
const usual: Record<string, unknown> = {
  ...seeded,
  ...seeded.liveGame,
  day: sportsDayOf(Date.now()),
  season: new Date().getFullYear(),
  userId: seeded.users.theo,
  userName: 'mara',
  userPassId: seeded.passes.player,
  channelId: seeded.chats.ownGroup,
  groupId: seeded.groups.moderated,
  pollId: seeded.polls.list,
  triviaId: seeded.trivias.evening,
  poolId: seeded.pools.open,
  contestId: seeded.finalGame.gameId,
  marketId: seeded.liveGame.gameId,
  newsId: seeded.news.general,
  entityType: 'Player',
  entityId: seeded.playerId,
  emojiId: AllEmojis.Rocket,
  text: 'Hello',
  name: 'Hello',
  // An `id` is one of what stands before it in the path.
  players: seeded.playerId,
  teams: seeded.teamId,
  tags: seeded.tagId,
  playerboxscores: seeded.playerBoxScoreId,
  teamboxscores: seeded.teamBoxScoreId,
  playerratingcontest: seeded.finalGame.gameId,
  brackets: seeded.brackets.open,
  battleroyale: seeded.battleRoyale.id,
};

/**
 * A name that every object inherits, a number below any count, and text shaped like a date that no
 * calendar has. Paths and queries carry text alone, so these are strings.
 */
const oddInAddresses = ['__proto__', '-1', '9999-99-99'];
/**
 * Lists 4000 deep, for code that calls itself once for each level and could run out of stack.
 */
const deepList = JSON.parse('['.repeat(4000) + ']'.repeat(4000));
/**
 * `String({ toString: 1 })` throws a TypeError, so that object finds code which turns a sent value
 * into text without checking its type.
 */
const oddInBodies = [7, 'x', null, [null], [{}], { toString: 1 }, deepList];

/** What a route or live event has read so far. */
class Reading {
  readonly query = new Set<string>();
  readonly body = new Set<string>();

  /**
   * The proxy notes a name before looking it up, so fields that were not sent are found too. Only
   * the top level is watched, and a primitive or null goes through as it is, since a Proxy cannot
   * wrap it.
   */
  of<Sent>(part: 'query' | 'body', sent: Sent): Sent {
    if (typeof sent !== 'object' || sent === null) return sent;
    return new Proxy(sent, {
      get: (target, name) => {
        if (typeof name === 'string') this[part].add(name);
        return Reflect.get(target, name);
      },
    });
  }
}

/**
 * Filled when the backend adds its routes, so it is still empty while the tests are being
 * declared. `connections` and `events` are filled earlier, when `domains` is built.
 */
const routes: { domain: string; operation: string; isMedia: boolean; reading: Reading }[] = [];
const connections: Record<string, Reading> = {};
const events: { type: string; event: string; reading: Reading }[] = [];

type Adding = NonNullable<Domain['routes']>[number];
// biome-ignore lint/suspicious/noExplicitAny: whatever type of connection it is
type LiveHandler = (world: unknown, connection: any, data?: unknown) => unknown;

/**
 * The result has the same shape as the function it wraps, so it can take its place in the domain.
 */
const watchRoutes =
  (domain: string, isMedia: boolean) =>
  (add: Adding): Adding =>
  (addRoute, world) => {
    const watched: Route = (operation, answer, options) => {
      const reading = new Reading();
      routes.push({ domain, operation, isMedia, reading });
      // `Object.create` leaves the request itself unchanged: all but `query` and `body` is
      // inherited from it. The body is still read only when the route asks for it, and each read
      // adds to the same `Reading`.
      const answerWatched = (asked: Asked) =>
        answer(
          Object.create(asked, {
            query: { value: reading.of('query', asked.query) },
            body: { value: () => reading.of('body', asked.body()) },
          }),
        );
      addRoute(operation, answerWatched as typeof answer, options);
    };
    add(watched, world);
  };

/**
 * Each event has its own `Reading` for its data, but what any handler reads of the query goes to
 * that of the connection, because a query is sent once, on connecting.
 */
function watchLive(liveType: object | undefined, type: string) {
  const { receive = {}, ...handlers } = liveType as { receive?: object };
  connections[type] = new Reading();
  const watch =
    (handler: LiveHandler, reading: Reading): LiveHandler =>
    (world, connection, data) =>
      handler(
        world,
        Object.create(connection, { query: { value: connections[type].of('query', connection.query) } }),
        reading.of('body', data),
      );
  return {
    ...mapValues(handlers as Record<string, LiveHandler>, (handler) => watch(handler, connections[type])),
    receive: mapValues(receive as Record<string, LiveHandler>, (handler, event) => {
      const reading = new Reading();
      events.push({ type, event, reading });
      return watch(handler, reading);
    }),
  };
}

const domains = Object.entries<Domain>(everyDomain).map(([name, domain]) => ({
  ...domain,
  routes: domain.routes?.map(watchRoutes(name, false)),
  mediaRoutes: domain.mediaRoutes?.map(watchRoutes(name, true)),
  live: mapValues(domain.live ?? {}, watchLive) as Domain['live'],
}));

let backend: Backend;
let mara: Account;
/**
 * The mock of `console.error` adds to this. The tests take from it with `splice(0)`, which also
 * empties it, so that one test's failures do not count against the next.
 */
const failures: string[] = [];

beforeAll(async () => {
  backend = await startBackend({ playEveryMs: 0, domains });
  const { accounts } = backend.world;
  usual.listingId = backend.world.of(Listings).of(seeded).at(-1)?.id;
  mara = accounts.asked(seeded.users.mara);
  // With the admin's flags and a large balance, fewer requests are turned down before they reach
  // the code that reads the odd values.
  Object.assign(mara.user, {
    flags: accounts.asked(seeded.users.admin).user.flags,
    virtualCurrencyBalance: 1e9,
  });
  jest.spyOn(console, 'error').mockImplementation((what, error) => {
    failures.push(`${what} ${(error as Error).stack?.split('\n').slice(0, 3).join('')}`);
  });
});
afterAll(() => backend.close());

/** All values as usual, then each name with each odd value. */
function* oneOddEach(names: Iterable<string>, odd: readonly unknown[]): Generator<Record<string, unknown>> {
  // Two names with three odd values give six sets. Names are taken one at a time, and a Set also
  // yields what is added while it is gone through, so a field first read during these requests
  // gets its turn as well.
  for (const name of names) for (const value of odd) yield { ...usual, [name]: value };
}

/**
 * Leaves out names without a value, but keeps null, which is one of the odd values.
 */
const sent = (names: Iterable<string>, values: Record<string, unknown>) =>
  Object.fromEntries(
    [...names].flatMap((name) => (values[name] === undefined ? [] : [[name, values[name]]])),
  );

test('no live connection or event fails at odd values, or at a name that every object has', async () => {
  const { auth } = TestClient.as(backend, seeded.users.mara);
  const usualHere = { ...usual, entityType: 'Game', entityId: seeded.liveGame.gameId };
  // `connections.constructor` is the inherited function, which has no `query`, so the empty list
  // steps in for it.
  const open = async (socketType: string, query: Record<string, unknown> = usualHere): Promise<Socket> => {
    const socket = io(backend.apiUrl, {
      query: { ...sent(connections[socketType]?.query ?? [], query), socketType, auth },
      transports: ['websocket'],
      forceNew: true,
      reconnection: false,
    });
    // Whichever event comes first ends the wait, so a refused connection does not hang the test.
    await new Promise((resolve) => {
      for (const event of [SocketEvents.InitialData, 'connect_error', 'disconnect'])
        socket.once(event, resolve);
    });
    return socket;
  };
  for (const [type, { query }] of Object.entries(connections)) {
    // The first tells what is read.
    (await open(type)).disconnect();
    for (const values of oneOddEach(query, oddInAddresses)) (await open(type, values)).disconnect();
    const socket = await open(type);
    // Odd events prove nothing on a closed socket, so the usual query must connect first. The type
    // is compared too, so that a failure shows which one it was.
    expect([type, socket.connected]).toEqual([type, true]);
    // No live type declares this event, but a plain lookup by name would find the inherited
    // function. Its `Reading` stays empty, so only the whole values are sent to it.
    const inherited = { type, event: 'constructor', reading: new Reading() };
    for (const { event, reading } of [...events.filter((each) => each.type === type), inherited]) {
      // The usual data goes first, so that `reading.body` has names by the time the next loop
      // needs them.
      for (const data of [usual, ...oddInBodies]) await socket.emitWithAck(event, data);
      for (const values of oneOddEach(reading.body, oddInBodies)) await socket.emitWithAck(event, values);
    }
    socket.disconnect();
  }
  (await open('constructor')).disconnect();
  expect(failures.splice(0)).toEqual([]);
});

async function sendOddValues(isMeant: (domain: string, isDeletion: boolean) => boolean) {
  for (const { domain, operation, isMedia, reading } of routes) {
    if (!isMeant(domain, operation.startsWith('DELETE'))) continue;
    const { auth } = TestClient.as(backend, seeded.users.mara);
    // What came before may have sold the last one.
    usual.cardId = backend.world.of(Cards).of(mara, seeded).at(-1)?.id;
    const [method, path] = operation.split(' ');
    const ask = async (inPath: Record<string, unknown>, inQuery = usual, inBody = usual) => {
      // A placeholder takes the value given for its name, then the usual one for the part before
      // it, then 1: an `:id` after `teams` can fall back on the seeded team. Encoding keeps an odd
      // value within its one part.
      const url = path
        .split('/')
        .map((part, place, parts) =>
          /^[:*]/.test(part)
            ? encodeURIComponent(String(inPath[part.slice(1)] ?? usual[parts[place - 1]] ?? 1))
            : part,
        )
        .join('/');
      const query = new URLSearchParams(sent(reading.query, inQuery) as Record<string, string>);
      // The status is not looked at, since a refusal is a good answer to an odd value. A GET goes
      // without a body because `fetch` throws if it has one.
      const reply = await fetch(`${isMedia ? backend.mediaUrl : backend.apiUrl}${url}?${query}`, {
        method,
        headers: { 'kivo-auth-info': auth, 'content-type': 'application/json' },
        body: method === 'GET' ? undefined : JSON.stringify(sent(reading.body, inBody)),
      });
      await reply.arrayBuffer();
    };
    // What the first request reads, the second can send: it gets further.
    for (let tries = 0; tries < 3; tries += 1) await ask(usual);
    // The names without their colons, such as `sport` and `entityId`. `match` gives null for a
    // path that has none.
    const inPath = path.match(/(?<=:)\w+/g) ?? [];
    for (const values of oneOddEach(inPath, oddInAddresses)) await ask(values);
    for (const values of oneOddEach(reading.query, oddInAddresses)) await ask(usual, values);
    for (const values of oneOddEach(reading.body, oddInBodies)) await ask(usual, usual, values);
  }
  // Checked once after all the routes, so that one run shows every failure and not just the first.
  expect(failures.splice(0)).toEqual([]);
}

// The names come from `everyDomain` because `routes` has nothing in it yet when this line runs.
// Deletions are left for the test after these, as they could take away what other requests name.
test.each(Object.keys(everyDomain))('no route of %s fails at odd values', (name) =>
  sendOddValues((domain, isDeletion) => domain === name && !isDeletion),
);

test('nor does any that deletes', () => sendOddValues((_, isDeletion) => isDeletion));

// Needs the tests before it, which have left their odd values in the same backend. Ticks and
// matches are run directly here, so an error thrown by one fails the test itself.
test('what was taken of them fails nowhere later', async () => {
  for (const { tick } of domains) tick?.(backend.world);
  for (const match of backend.world.schedule.live) backend.world.schedule.playOn(match);
  expect((await TestClient.as(backend, seeded.users.mara).send('GET /user')).status).toBe(200);
});
