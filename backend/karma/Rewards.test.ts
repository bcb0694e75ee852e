/** @jest-environment node */
import { seeded } from '../seeded';
import { testBackend } from '../testBackend';
import { TestClient } from '../testing';

const backend = testBackend();
const ines = TestClient.as(backend, seeded.users.ines);

const feedOf = ({ gameId, sport }: { gameId: number; sport: string }) =>
  `GET /games/${gameId}/sport/${sport}/feed`;

beforeAll(() => {
  // The day must not turn between two requests.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now());
});
afterAll(() => jest.restoreAllMocks());

// The number is the gain expected after both requests together: 10 after the first, and still 10
// after the second.
test.each([
  [feedOf(seeded.liveGame), 10],
  [feedOf(seeded.finalGame), 0],
  ['GET /livefeed/NBA/feed', 10],
  [`POST /comments/plays/${seeded.talk.playId}`, 10],
])('%s pays %i karma, and nothing the second time', async (request, reward) => {
  // The same `user` object is read again after each request, so the test relies on karma being
  // changed in place. `before` is taken anew for each case, as the cases share one account and
  // their gains add up.
  const { user } = backend.world.accounts.asked(seeded.users.ines);
  const before = user.karma;
  for (const text of ['What a shot', 'And another']) {
    const { status } = await ines.send(request, request.startsWith('POST') ? { text } : undefined);
    expect([status, user.karma - before]).toEqual([200, reward]);
  }
});
