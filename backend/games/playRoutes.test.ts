/** @jest-environment node */
import { seeded } from '../seeded';
import { testBackend } from '../testBackend';
import { TestClient } from '../testing';

const backend = testBackend();

// The second value is both the success that the answer reports and whether the play disappears.
test.each([
  ['mara', false],
  ['admin', true],
])('when %s deletes a play, it is gone for all: %s', async (login, isGone) => {
  const { playId, liveGame } = seeded;
  const client = new TestClient(backend);
  await client.signIn('POST /login', { login, password: `${login}-plays` });
  expect((await client.send(`DELETE /plays/${playId}/delete`)).body).toEqual({ success: isGone });

  // A client that never signed in looks at the list and at the play's own page, so the deletion is
  // shown to hold beyond the account that made it.
  const guest = new TestClient(backend);
  const { body } = await guest.send(`GET /games/${liveGame.gameId}/sport/${liveGame.sport}/plays`);
  expect(body.plays.some(({ id }: { id: number }) => id === playId)).toBe(!isGone);
  expect((await guest.send(`GET /plays/${playId}`)).status).toBe(isGone ? 404 : 200);
});
