/** @jest-environment node */
import { prizes } from '../polls/karmaAmounts';
import { seeded } from '../seeded';
import { testBackend } from '../testBackend';
import { TestClient } from '../testing';
import { missesOf, Pools } from './Pools';

const backend = testBackend();

// Of 120 karma, 40 is bet, which leaves 80 free: less than the fee of 100. The karma is set after
// the picks and just before the wager, so the sum is exact.
test('karma that is bet already enters no pool', async () => {
  const client = TestClient.as(backend, seeded.users.theo);
  const { user } = backend.world.accounts.asked(seeded.users.theo);
  for (const { id, draft } of backend.world.of(Pools).get(seeded.pools.open).polls)
    await client.send(`PUT /polls/${id}`, { pollOptionId: draft.choices[0].id });
  user.karma = 120;
  const { poll } = (await client.send(`GET /polls/${seeded.polls.winner}`)).body;
  await client.send(`PUT /polls/${seeded.polls.winner}`, { pollOptionId: poll.options[0].id, wager: 40 });
  const { body } = await client.send(`PUT /pools/${seeded.pools.open}`);
  expect([body.message, user.karma]).toEqual(['Too much of your karma is at stake.', 120]);
});

test('a pool takes a full set of picks, charges once, and pays when its last game ends', async () => {
  const { accounts, schedule } = backend.world;
  const client = TestClient.as(backend, seeded.users.mara);
  const mara = accounts.asked(seeded.users.mara);
  const karma = mara.user.karma;
  const pool = backend.world.of(Pools).get(seeded.pools.open);
  const enter = () => client.send(`PUT /pools/${pool.id}`);
  // No pick has been made yet, so entry is refused.
  expect((await enter()).status).toBe(400);

  for (const { id, draft } of pool.polls)
    await client.send(`PUT /polls/${id}`, { pollOptionId: draft.choices[0].id });
  // Both requests are sent before either is answered, yet the fee of 100 is taken once.
  await Promise.all([enter(), enter()]);
  expect(mara.user.karma).toBe(karma - 100);

  // Each ended game can set off `settle`, but only after the last one do all polls have an
  // outcome.
  for (const { draft } of pool.polls)
    schedule.end(schedule.asked({ gameId: Number(draft.gameId), sport: seeded.sport }));
  // How many picks are right depends on how the games end, so the expected karma is worked out
  // from the misses: with one miss it is the old karma less 100, plus `prizes[1]`, plus 20.
  const misses = missesOf(pool, mara);
  // A right pick earns its 10 in a pool too.
  expect(mara.user.karma).toBe(karma - 100 + (prizes[misses] ?? 0) + (3 - misses) * 10);
  const { body } = await client.send(`GET /pools/${pool.id}`);
  expect(body).toMatchObject({ pool: { isOpen: false }, entry: { isSettled: true } });
});
