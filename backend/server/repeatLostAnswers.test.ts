/** @jest-environment node */
import { seeded } from '../seeded';
import { type Backend, startBackend } from '../startBackend';
import { TestClient } from '../testing';
import type { Domain } from './Domain';

let backend: Backend;
let mara: TestClient;
const made: string[] = [];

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
  backend = await startBackend({ playEveryMs: 0, domains: [things] });
});
afterAll(() => backend.close());
beforeEach(() => {
  mara = TestClient.as(backend, seeded.users.mara);
  made.length = 0;
});

async function lose(answer: () => Promise<unknown>) {
  backend.switches.set({ on: '*', drop: 'reply', times: 1 });
  await expect(answer()).rejects.toThrow();
}

test.each(['POST /things', 'PUT /things', 'DELETE /things', 'PUT /session/end'])(
  '%s is carried out once when its answer is lost and it comes again, even twice',
  async (operation) => {
    await lose(() => mara.send(operation));
    await lose(() => mara.send(operation));
    expect(await mara.send(operation)).toEqual({ status: 200, body: { made: made[0] } });
    expect(made).toHaveLength(1);
  },
);

test('what a person means once more is done once more', async () => {
  const add = (name: string) => mara.send('POST /things', { name });
  await add('a');
  await add('a');
  await lose(() => add('a'));
  await add('b');
  await lose(() => add('a'));
  await mara.send('DELETE /things');
  await add('a');
  expect(made).toEqual(['added a', 'added a', 'added a', 'added b', 'added a', 'deleted', 'added a']);
});

test('another picture is not taken for the one whose answer was lost', async () => {
  const upload = (picture: string) => {
    const body = new FormData();
    body.append('picture', new Blob([picture]), 'picture');
    return fetch(`${backend.mediaUrl}/pictures`, { method: 'POST', body });
  };
  await lose(() => upload('first'));
  await upload('second');
  expect(made).toEqual(['first', 'second']);
});
