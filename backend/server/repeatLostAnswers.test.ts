/** @jest-environment node */
import { Agent, request } from 'node:http';
import type { Socket } from 'node:net';
import { ServerHeaders } from '../../src/constants/SharedConstants';
import { seeded } from '../seeded';
import { type Backend, startBackend } from '../startBackend';
import { TestClient, until } from '../testing';
import type { Domain } from './Domain';

let backend: Backend;
let mara: TestClient;
const made: string[] = [];
/** Stands still: a busy machine may take longer than an answer is kept. */
let now: jest.SpyInstance<number>;
/**
 * The promise is resolved once for the whole run, so only one test can use /slow: a later one
 * would not be kept waiting.
 */
const slow = { isDone: Promise.withResolvers<void>(), socket: null as Socket | null };

const make = (what: string): { made: string } => {
  made.push(what);
  return { made: what };
};
const things: Domain = {
  routes: [
    (route, { accounts }) => {
      route('POST /things', ({ body }): { made: string } => make(`added ${body<{ name: string }>().name}`));
      route('PUT /things', (): { made: string } => make('changed'));
      route('DELETE /things', (): { made: string } => make('deleted'));
      route('POST /slow', async ({ request }): Promise<{ made: string }> => {
        const answer = make('slowly');
        slow.socket = request.raw.socket;
        await slow.isDone.promise;
        return answer;
      });
      // The session is over after this, so a repetition can only succeed with the one kept beside
      // the lost answer.
      route('PUT /session/end', ({ session }): { made: string } => {
        accounts.signOut(session.deviceId);
        return make('signed out');
      });
    },
  ],
  mediaRoutes: [
    (route) =>
      route(
        'POST /pictures',
        async ({ request }): Promise<{ made: string }> =>
          make(String(await (await request.file())?.toBuffer())),
      ),
  ],
};

beforeAll(async () => {
  backend = await startBackend({ playEveryMs: 0, hasDevRoutes: true, domains: [things] });
});
afterAll(() => backend.close());
beforeEach(() => {
  mara = TestClient.as(backend, seeded.users.mara);
  made.length = 0;
  now = jest.spyOn(Date, 'now').mockReturnValue(Date.now());
});
afterEach(() => now.mockRestore());

const ofDevice = { [ServerHeaders.KivoDeviceUuid]: 'phone' };

/**
 * The switch works once and cuts the connection after the route has run: the change is made, but
 * the client hears nothing.
 */
async function lose(answer: () => Promise<unknown>) {
  backend.switches.set({ on: '*', drop: 'reply', times: 1 });
  await expect(answer()).rejects.toThrow();
}

test.each(['POST /things', 'PUT /things', 'DELETE /things', 'PUT /session/end'])(
  '%s is carried out once when its answer is lost and it comes again, even twice',
  async (operation) => {
    await lose(() => mara.send(operation));
    // Answered from the first and lost as well. The third is then answered from this one, which
    // has taken the place of the first.
    await lose(() => mara.send(operation));
    expect(await mara.send(operation)).toEqual({ status: 200, body: { made: made[0] } });
    expect(made).toHaveLength(1);
  },
);

test('a change that is still being made when its connection goes is waited for', async () => {
  backend.requests.clear();
  const send = (signal?: AbortSignal) =>
    fetch(`${backend.apiUrl}/slow`, { method: 'POST', headers: ofDevice, signal });
  const line = new AbortController();
  const first = expect(send(line.signal)).rejects.toThrow();
  await until(() => slow.socket);
  line.abort();
  await first;
  // A change counts as lost only once its socket is destroyed on the server, which may be later
  // than the client's abort.
  await until(() => slow.socket?.destroyed);
  const repetition = send();
  // A request is listed after it has been matched with a lost one and before it waits for the
  // answer. So the first is still unfinished when the repetition finds it.
  await until(() => backend.requests.all.length === 2);
  slow.isDone.resolve();
  expect(await (await repetition).json()).toEqual({ made: 'slowly' });
  expect(made).toEqual(['slowly']);
});

test('what a person means once more is done once more', async () => {
  const add = (name: string) => mara.send('POST /things', { name });
  await add('a');
  await add('a');
  await lose(() => add('a'));
  // Another change from the same device makes the lost one forgotten, so the next "a" is carried
  // out. The DELETE below does the same.
  await add('b');
  await lose(() => add('a'));
  await mara.send('DELETE /things');
  await add('a');
  expect(made).toEqual(['added a', 'added a', 'added a', 'added b', 'added a', 'deleted', 'added a']);
});

test('an equal change that comes some seconds later is a new one', async () => {
  await lose(() => mara.send('POST /things'));
  // 5000 ms is past the 3000 ms for which a change is kept when its answer was not written.
  now.mockReturnValue(Date.now() + 5000);
  await mara.send('POST /things');
  expect(made).toHaveLength(2);
});

// Each row names the methods sent on the first connection, the headers, the delay before the last
// POST, and how often the work is done in all. A written answer is kept for 500 ms: after 0 ms it
// is given again, after 1000 ms the work is done anew.
test.each([
  ['once if the answer may have been lost on the way', ['POST'], ofDevice, 0, 1],
  ['anew if the answer has had the time to be heard', ['POST'], ofDevice, 1000, 2],
  ['anew if its connection has brought another request since', ['POST', 'GET'], ofDevice, 0, 2],
  ['anew if the answer was to end the connection', ['POST'], { ...ofDevice, connection: 'close' }, 0, 2],
  ['anew if it comes from no device, but from a tool', ['POST'], {}, 0, 2],
])('what comes again on a new connection is done %s', async (how, methods, headers, laterMs, times) => {
  // With a single socket kept alive, the GET of the third row arrives on the connection of the
  // POST, which shows that its answer was heard.
  const agent = new Agent({ keepAlive: true, maxSockets: 1 });
  const ask = (method: string) =>
    new Promise((resolve) => {
      // The row's name in the query gives each row a hash of its own, so that a change kept from
      // one row is not taken up by the next.
      const asked = request(`${backend.apiUrl}/things?${encodeURI(how)}`, { method, headers, agent });
      asked.on('response', (answer) => answer.resume().on('end', resolve)).end();
    });
  for (const method of methods) await ask(method);
  agent.destroy();
  now.mockReturnValue(Date.now() + laterMs);
  await ask('POST');
  agent.destroy();
  expect(made).toHaveLength(times);
});

test('another picture is not taken for the one whose answer was lost', async () => {
  // The file is still unread when the hash is made. What tells the two apart is the boundary in
  // the content type, which is new for each form.
  const upload = (picture: string) => {
    const body = new FormData();
    body.append('picture', new Blob([picture]), 'picture');
    return fetch(`${backend.mediaUrl}/pictures`, { method: 'POST', headers: ofDevice, body });
  };
  await lose(() => upload('first'));
  await upload('second');
  expect(made).toEqual(['first', 'second']);
});
