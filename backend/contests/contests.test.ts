/** @jest-environment node */

import { sumBy } from 'es-toolkit';
import type { ContestEntry, LineupPlayer } from '../../src/api/records/contests';
import { Balances } from '../currency/Balances';
import { Performances } from '../performances/Performances';
import { seeded } from '../seeded';
import { testBackend } from '../testBackend';
import { TestClient } from '../testing';
import { pools } from './Contest';
import { Contests } from './Contests';

/**
 * One backend serves all the tests here, so charges and entries made by one are still there for
 * the next. The tests on money compare with a balance read at their own start.
 */
const backend = testBackend();
const client = TestClient.as(backend, seeded.users.mara);

const mara = () => backend.world.accounts.asked(seeded.users.mara);
/**
 * Read anew at each call, so a balance taken before a request can be compared with one taken after
 * it.
 */
const balance = () => mara().user.virtualCurrencyBalance;
const get = async (path: string) => (await client.send(`GET ${path}`)).body;

test('a wager is charged once and only rises; the lineup scores its box scores, and is paid at the end', async () => {
  const { world } = backend;
  const contest = world.of(Contests).asked(seeded.scheduledGame.gameId);
  const path = `/games/playerratingcontest/${contest.id}`;
  // The order starts at 0 and is sent along with each player, as the route sorts by it.
  const five = [...contest.field.keys()].slice(0, 5).map(({ id }, order) => ({ playerId: id, order }));
  // Only the `half` pool is varied; `tenth` stays null. The status alone is returned, since the
  // test is about what is accepted.
  const submit = async (half: number | null, lineup = five) =>
    (await client.send(`PUT ${path}/lineup`, { lineup, zibContestPools: { half, tenth: null } })).status;
  const before = balance();

  // Refused in turn: a lineup of four, one with the same player twice, and a negative wager. None
  // of them may touch the balance, which the sum further down would show.
  expect([
    await submit(50, five.slice(1)),
    await submit(50, five.with(0, five[1])),
    await submit(-50),
  ]).toEqual([400, 400, 400]);
  // The first 50 is charged and its repeat is not. 20 is refused as a decrease, 100 charges only
  // the missing 50, and null leaves the wager as it was.
  expect([
    await submit(50),
    await submit(50),
    await submit(20),
    await submit(100),
    await submit(null),
  ]).toEqual([200, 200, 400, 200, 200]);
  // 50 + 0 + 0 + 50 + 0 makes 100, the highest wager and not the sum of those sent.
  expect(balance()).toBe(before - 100);

  // Alone in the field, she wins whatever the game brings.
  for (const account of contest.entries.keys()) if (account !== mara()) contest.entries.delete(account);
  // Once the match is under way, even an unchanged lineup with an unchanged wager is refused.
  world.schedule.playOn(contest.matches[0]);
  expect(await submit(100)).toBe(400);
  world.schedule.end(contest.matches[0]);
  // The end of a game also pays for passes.
  const booked = world
    .of(Balances)
    .transactions.of(mara())
    .filter(({ display }) => display?.includes('draft'));
  // The newest bookings come first: the pool's winnings, the 500 for the first rank, then the two
  // charges of 50. The filter on the text keeps other bookings out.
  expect(booked.map(({ value }) => value)).toEqual([100 * pools[0].factor, 500, -50, -50]);

  const { info, lineup } = await get(path);
  // Worked out again from each box score's value times the multiplier shown. `parseFloat` reads
  // "1.5x" as 1.5, ignoring the letter.
  const score = sumBy<LineupPlayer>(
    lineup,
    (each) =>
      (world.of(Performances).player(each.playerBoxScoreId).value ?? 0) *
      Number.parseFloat(each.multiplierDisplay ?? ''),
  );
  expect(Number(info.rankDisplayInfos[0].scoreDisplay)).toBeCloseTo(score);
});

// The last `pagedRank` of one page is the cursor of the next, and an empty cursor starts at the
// top. A skipped entry would lower the first number, a repeated one only the second.
test('a leaderboard pages through every entry once', async () => {
  const entries: ContestEntry[] = [];
  for (let page = 0; page < 4; page++) {
    const query = `before=${entries.at(-1)?.pagedRank ?? ''}`;
    entries.push(
      ...(await get(`/games/playerratingcontest/${seeded.finalGame.gameId}/entries?${query}`)).entries,
    );
  }
  expect([entries.length, new Set(entries.map(({ id }) => id)).size]).toEqual([60, 60]);
});

// Each page brings at most six lineups, so four requests cover up to 24. The first stat is the
// count of all drafts, which has to agree with what the list gives.
test("a profile's count of lineups is the length of their list", async () => {
  const [{ sport, season, displayStats }] = (await get(`/sportbrawluserstats/${seeded.users.theo}`)).stats;
  const days: string[] = [];
  for (let page = 0; page < 4; page++) {
    const query = `sport=${sport}&season=${season}&beforeDay=${days.at(-1) ?? ''}`;
    const { userDraftInfos } = await get(`/userdraftlineups/${seeded.users.theo}?${query}`);
    for (const { info } of userDraftInfos) days.push(info.contest.day);
  }
  expect(String(days.length)).toBe(displayStats[0].display);
});

test('a bracket takes only winners who reach their matchup, and comes back with them carried forward', async () => {
  const path = `/brackets/${seeded.brackets.open}`;
  const [a, b, c, d] = (await get(`${path}/matchups`)).structuredBracket[0].matchups;
  // The selections are keyed from 1: four first matchups, then two that a and c win, then the
  // last, won by c. The away side wins throughout.
  const picks = [a, b, c, d, a, c, c].map((matchup, index) => [index + 1, matchup.awayEntityId]);
  // `changed` is spread last, so a single pick can be replaced while the others stay valid.
  const save = (changed = {}) =>
    client.send(`POST ${path}/selections`, { selectionsMap: { ...Object.fromEntries(picks), ...changed } });

  // b wins its first matchup but loses the fifth to a, so it cannot win the seventh.
  expect((await save({ 7: b.awayEntityId })).status).toBe(400);
  expect((await save()).body.winnerEntity.id).toBe(c.awayEntityId);
  expect((await get(`${path}/matchups`)).structuredBracket[2].matchups).toMatchObject([
    { awayEntityId: a.awayEntityId, homeEntityId: c.awayEntityId },
  ]);
});

// The array items are awaited from left to right, so each balance is read after the joins before
// it. Two refused joins cost nothing. Creating a quad costs 50, and moving on to another one costs
// no more.
test('a battle royale costs once, and a quad holds four', async () => {
  const { id, openQuad, fullQuad } = seeded.battleRoyale;
  const join = async (wish: object) =>
    (await client.send(`POST /battleroyale/${id}/join`, { type: 'join', userEntryType: 'Custom', ...wish }))
      .status;
  const before = balance();
  expect([await join({ code: 'NOSUCH' }), await join({ code: fullQuad }), balance()]).toEqual([
    400,
    400,
    before,
  ]);
  expect([await join({ type: 'create' }), await join({ code: openQuad }), balance()]).toEqual([
    200,
    200,
    before - 50,
  ]);
  // The open quad lists three names once she has joined it.
  expect((await get(`/battleroyale/${id}/entryinfo`)).info.enteredUserNamesInQuad).toHaveLength(3);
});
