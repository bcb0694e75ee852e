/** @jest-environment node */
import type { LeaderboardTrophyRecord } from '../../src/api/records/achievements';
import { seeded } from '../seeded';
import { testBackend } from '../testBackend';
import { TestClient } from '../testing';
import { Trophies } from './Trophies';

const { mara, theo } = seeded.users;
/**
 * The tests share one backend, so what the owner saves in one of them is still there for those
 * that follow.
 */
const backend = testBackend();
/**
 * Mara owns the trophies and Theo looks at them. Reads go through the visitor, which makes them
 * show what others get to see.
 */
const [owner, visitor] = [mara, theo].map((id) => TestClient.as(backend, id));

const get = async (path: string) => (await visitor.send(`GET ${path}`)).body;

it('gives a leaderboard trophy for the place that its board shows', async () => {
  const trophies: LeaderboardTrophyRecord[] = (await get(`/user/${mara}/leaderboardtrophies/null`)).trophies;
  // The two ends of the list stand for the rest. With a single trophy, both are the same one.
  for (const { sport, season, type, typeValue, rank } of [trophies[0], trophies[trophies.length - 1]]) {
    // Asking from just before the rank should put Mara first in the answer: for rank 3 the query
    // says before=2, and the next person is the third.
    const { users } = await get(
      `/leaderboard/${sport}/season/${season}/type/${type}/typevalue/${typeValue}?before=${rank - 1}`,
    );
    expect(users[0].id).toBe(mara);
  }
});

it('counts hidden medals, though it does not list them', async () => {
  // Ranks 2 and 0 are hidden, which leaves rank 1, the silver medals. The total therefore equals
  // the silver count, while the perfect medals, though hidden, must still be counted.
  const { trophies, counts, totalCount } = await get(
    `/user/${mara}/playertrophies/NBA/batched?hiddenRanks=2_0`,
  );
  expect(new Set(trophies.map(({ rank }: { rank: number }) => rank))).toEqual(new Set([1]));
  expect(totalCount).toBe(counts.numSilver);
  expect(counts.numPerfect).toBeGreaterThan(0);
});

it("shows others the chosen trophies and badges, and refuses what is not one's own", async () => {
  // The trophy comes from further down the list than its start, and its id is what the owner then
  // puts first.
  const [{ playerBoxScoreId }] = (await get(`/user/${mara}/playertrophies/null/batched?start=100`)).trophies;
  await owner.send('PUT /user/playertrophies', { playerTrophyPriority: [{ playerBoxScoreId, priority: 1 }] });
  const badges = { badgePriority: [{ id: seeded.badgeId, priority: 1 }] };
  await owner.send('PUT /userbadgepriorities', badges);
  // In toMatchObject, arrays must agree in length too, so the profile has to show exactly the one
  // chosen trophy and the one chosen badge.
  expect((await get('/user/mara')).user).toMatchObject({
    playerTrophies: [{ playerBoxScoreId }],
    badges: [{ id: seeded.badgeId }],
  });
  // The same request that worked for the owner is refused when the visitor sends it, as the badge
  // belongs to Mara.
  expect((await visitor.send('PUT /userbadgepriorities', badges)).status).toBe(400);
});

it('gives who has just joined no trophies of earlier days, whatever karma they have by now', () => {
  const newcomer = backend.world.accounts.create({ userName: 'newcomer' });
  // Karma is set on the user directly, with no entries behind it. The count has to stay 0, which
  // shows that brawl trophies do not follow from the balance.
  newcomer.user.karma = 400;
  expect(backend.world.of(Trophies).brawl.of(newcomer).count).toBe(0);
});
