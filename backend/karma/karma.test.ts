/** @jest-environment node */
import type { LeaderboardUserRecord } from '../../src/api/records/achievements';
import { seeded } from '../seeded';
import { testBackend } from '../testBackend';
import { TestClient } from '../testing';
import { GamePrizes } from './GamePrizes';
import { Karma } from './Karma';
import type { KarmaEntry } from './KarmaEntry';

/**
 * The tests share this backend and their order matters: the last one ends the seeded live game,
 * which the check-in test needs open.
 */
const backend = testBackend();
const mara = TestClient.as(backend, seeded.users.mara);

const pathOf = ({ gameId, sport }: { gameId: number; sport: string }) => `/games/${gameId}/sport/${sport}`;
const live = pathOf(seeded.liveGame);
const compete = async (game = live) => (await mara.send(`GET ${game}/compete`)).body.info;
const checkIn = async (game: string, timestamp = Date.now()) =>
  (await mara.send(`POST ${game}/checkin`, { latitude: 1, longitude: 2, timestamp })).body.success;

// Reading `entries` makes up the past, so the made-up entries are tested here along with the
// booked ones. Names are compared instead of a count, so that a failure tells who is odd.
test('whoever is on a board was there before it, and had joined before they earned', () => {
  const people = new Set(backend.world.accounts.all);
  const isOdd = ({ account, time }: KarmaEntry) =>
    !people.has(account) || time < Date.parse(account.user.createdAt ?? '');
  const odd = backend.world.of(Karma).entries.filter(isOdd);
  expect(odd.map(({ account }) => account.user.userName)).toEqual([]);
});

test("a check-in and an upvote count once, for the person and on that game's board alone", async () => {
  const { user } = backend.world.accounts.asked(seeded.users.mara);
  const final = pathOf(seeded.finalGame);
  // Karma in all, then the amount on the live game's board, then that on the final game's.
  const figures = async () => [user.karma, (await compete()).amount, (await compete(final)).amount];
  const [total, here, elsewhere] = await figures();

  // The calls run one after the other. A timestamp of 0 and a finished game are refused; the
  // repeated check-in succeeds like the first, and only the totals below show that it added
  // nothing.
  expect([await checkIn(live, 0), await checkIn(final), await checkIn(live), await checkIn(live)]).toEqual([
    false,
    false,
    true,
    true,
  ]);
  const ines = TestClient.as(backend, seeded.users.ines);
  await ines.send(`PUT /comments/plays/${seeded.talk.playId}/comments/${seeded.talk.edited}/karma/Upvote`);
  // The 26 is one check-in and one upvote together. It shows in the total and on the live board,
  // and the final game's board stays as it was.
  expect(await figures()).toEqual([total + 26, here + 26, elsewhere]);
});

test('the pages of a board hold each rank once, and its winner is paid once', async () => {
  const users: LeaderboardUserRecord[] = [];
  // Each request goes on from the last `pagedRank` of the page before, until a page comes back
  // empty.
  for (let page = (await compete()).users; page.length > 0; ) {
    users.push(...page);
    page = (await mara.send(`GET ${live}/leaderboard?before=${page.at(-1).pagedRank}`)).body.users;
  }
  expect(users.length).toBeGreaterThan(50);
  // Compared with 1, 2, 3 and so on, so a rank repeated or skipped where two pages meet fails the
  // test.
  expect(users.map(({ rank }) => rank)).toEqual(users.map((_, index) => index + 1));

  const { world } = backend;
  const { user } = world.accounts.asked(users[0].id);
  const balance = user.virtualCurrencyBalance;
  // Pays nothing yet, as the game is still live. After the end the first call pays the 250 of rank
  // 1, and the second must add nothing.
  world.of(GamePrizes).payEnded();
  expect(user.virtualCurrencyBalance).toBe(balance);
  world.schedule.end(world.schedule.asked(seeded.liveGame));
  world.of(GamePrizes).payEnded();
  world.of(GamePrizes).payEnded();
  expect(user.virtualCurrencyBalance).toBe(balance + 250);
});
