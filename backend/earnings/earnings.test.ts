/** @jest-environment node */
import { sumBy } from 'es-toolkit';
import type { PassEarning } from '../../src/api/records/cards';
import type { PassEarningsBreakdown, PassShopSection, UserPassRecord } from '../../src/api/records/passes';
import { Balances } from '../currency/Balances';
import { levelOf } from '../passes/Pass';
import { Passes } from '../passes/Passes';
import { seeded } from '../seeded';
import { testBackend } from '../testBackend';
import { TestClient } from '../testing';

/**
 * The tests share this backend and run in order, so each finds what the earlier ones left: the
 * live game has ended, and claims that were made stay made.
 */
const backend = testBackend();
const mara = TestClient.as(backend, seeded.users.mara);

const get = async (path: string) => (await mara.send(`GET ${path}`)).body;
const account = () => backend.world.accounts.asked(seeded.users.mara);
const balance = () => account().user.virtualCurrencyBalance;
/**
 * The first year is the current season; the year before it serves as last season below.
 */
const season = () => backend.world.schedule.archive.years[0];

test('the end of a game pays its passes once, up to their caps, and every page tells the same', async () => {
  const { world } = backend;
  const passes = world.of(Passes);
  const [player, team] = [seeded.passes.player, seeded.passes.team].map((id) => passes.asked(id));
  // Leaves the team's pass room for just 1 more, so that the payment has to be cut at the cap.
  passes.change(team, { earned: levelOf(team).cap - 1 });
  const page = `/playerboxscores/${seeded.playerBoxScoreId}`;
  // While the game runs, its earnings are shown but not yet confirmed.
  expect((await get(page)).advancedStats.earningsConfirmed).toBe(false);
  const earnedByAll = () => sumBy(passes.of(account()), ({ earned }) => earned);
  // Plain numbers are kept, because player is the live pass and its earned changes when the game
  // is paid.
  const before = { balance: balance(), earned: player.earned, byAll: earnedByAll() };

  const match = world.schedule.asked(seeded.liveGame);
  world.schedule.end(match);
  // This event is what earningsDomain listens to, and it leads to Earnings.settle.
  world.schedule.events.emit('gamesChanged', [match.game]);

  const { zibEarnings, earningsConfirmed } = (await get(page)).advancedStats;
  // The box score shows the base amount. The pass gets it times the multiplier of its level.
  const paid = zibEarnings * levelOf(player).multiplier;
  expect([zibEarnings > 0, earningsConfirmed]).toEqual([true, true]);
  expect([player.earned, team.earned]).toEqual([before.earned + paid, levelOf(team).cap]);
  // The balance must grow by as much as the passes' earned together, or the booking and the passes
  // tell different sums.
  expect(balance() - before.balance).toBe(earnedByAll() - before.byAll);

  // The newest transaction comes first, and it carries the day for which pay booked it.
  const [{ additionalInfo }] = world.of(Balances).transactions.of(account());
  const breakdowns: PassEarningsBreakdown[] = (await get(`/userpassearnings/day/${additionalInfo?.day}`))
    .breakdowns;
  const totalOf = (id: number) => breakdowns.find((each) => each.id === id)?.totalEarnings;
  // The team's pass stood at its cap less 1, so its breakdown shows 1 and not the full earnings of
  // the game.
  expect([totalOf(player.id), totalOf(team.id)]).toEqual([paid, 1]);
  // The listed shares, read back from texts such as "+5", add up to the total of their pass.
  for (const { totalEarnings, infos = [] } of breakdowns)
    expect(sumBy(infos, ({ value }) => Number(value))).toBe(totalEarnings);

  const { earnings } = await get(
    `/userpassearnings/${seeded.sport}/season/${season()}/entity/Player/${seeded.playerId}`,
  );
  // Days come latest first, so the ended game is at the top, with the base amount before any
  // multiplier.
  expect(earnings[0]).toMatchObject({ earnings: zibEarnings, playerBoxScoreIds: [seeded.playerBoxScoreId] });
});

test('a pass is claimed once and by its owner, and a sport has two claims', async () => {
  // Takes the three best passes of the sport, as the list is sorted by total earnings.
  const [first, second, third]: PassEarning[] = (await get('/cardhistoricalearnings')).sportEarnings.find(
    ({ sport }: PassEarning) => sport === seeded.sport,
  ).passEarnings;
  const claim = async ({ id }: PassEarning, client = mara) =>
    (await client.send('PUT /cardhistoricalearnings', { userPassId: id })).status;
  const before = balance();
  // The refusal for another person leaves the pass unclaimed, so its owner's first try below still
  // succeeds.
  expect(await claim(first, TestClient.as(backend, seeded.users.theo))).toBe(403);
  const statuses = [];
  // Sent one after another, since each answer depends on the claims before it.
  for (const pass of [first, first, second, third]) statuses.push(await claim(pass));
  // The second 400 is for a repeated pass, the last one for a third claim when both of the sport's
  // claims are used.
  expect(statuses).toEqual([200, 400, 200, 400]);
  expect(balance()).toBe(before + first.totalEarnings + second.totalEarnings);
});

test("a game is not claimed again with last season's pass, or with one that was resold and got anew", async () => {
  const passes = backend.world.of(Passes);
  const ines = backend.world.accounts.asked(seeded.users.ines);
  const client = TestClient.as(backend, seeded.users.ines);
  // Only the player or team behind this pass is needed; the passes claimed below are new ones of
  // another person.
  const [{ id }] = (await get('/cardhistoricalearnings')).sportEarnings[0].passEarnings;
  const statuses = [];
  for (const year of [season() - 1, season(), season()]) {
    // Each pass is destroyed before the next is minted, so the third is a new object for the same
    // person and the same player or team.
    const pass = passes.mint(ines, passes.asked(id).who, year, { cost: 0 });
    statuses.push((await client.send('PUT /cardhistoricalearnings', { userPassId: pass.id })).status);
    passes.destroy(pass);
  }
  // Last season's pass has no earnings from this season's game. The third fails because the claim
  // remembers who made it, though one claim in the sport is left.
  expect(statuses).toEqual([400, 200, 400]);
});

test("a person's passes are sorted and filtered", async () => {
  const idsOf = async (query: string) =>
    (
      await get(`/userpasses/${seeded.users.mara}/passes?sport=${seeded.sport}&entityType=Player&${query}`)
    ).passes.map(({ id }: UserPassRecord) => id);
  // Without a view the first sort applies, which is by boost points.
  expect((await idsOf(''))[0]).toBe(seeded.passes.player);
  expect(await idsOf('view=oldest')).toEqual((await idsOf('view=latest')).reverse());
  expect(await idsOf('filter=boosted')).toEqual([seeded.passes.withBooster]);
});

test("the shop's sections begin their full lists, and a rank is a place on the leaderboard", async () => {
  const [earners, , , best]: PassShopSection[] = (
    await get(`/userpassshop?sport=${seeded.sport}&entityType=Player`)
  ).info.sections;
  const { items } = await get(
    `/userpassshop/${seeded.sport}/season/${season()}/entity/Player/section/${earners.id}?before=1`,
  );
  // With before=1 the full list goes on after its first item, so it must match the section from
  // its second.
  expect(items.slice(0, 4)).toEqual(earners.items.slice(1));

  const board = `/userpasses/${seeded.sport}/type/Player/leaderboard`;
  const { feedItems, rankDisplay } = await get(board);
  expect([feedItems[0].id, best.items[0].id]).toEqual([seeded.passes.player, seeded.passes.player]);
  expect(rankDisplay.injection.rank.value).toBe('1st');
  // The person has no legendary card, and no place is given as the number 0 instead of an ordinal.
  expect((await get(`${board}?rarity=legendary`)).rankDisplay.injection.rank.value).toBe(0);
});
