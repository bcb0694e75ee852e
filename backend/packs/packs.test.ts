/** @jest-environment node */
import type { CardPack, EntityCard } from '../../src/api/records/cards';
import { Balances } from '../currency/Balances';
import { seeded } from '../seeded';
import { testBackend } from '../testBackend';
import { TestClient } from '../testing';

const { sport } = seeded;
const backend = testBackend();
const mara = TestClient.as(backend, seeded.users.mara);
const theo = TestClient.as(backend, seeded.users.theo);
/**
 * Known once the backend's schedule can be asked; `mint` reads it at each call, so it is set by
 * then.
 */
let season: number;

beforeAll(() => {
  season = backend.world.schedule.archive.years[0];
});

const account = () => backend.world.accounts.asked(seeded.users.mara);
const balance = () => account().user.virtualCurrencyBalance;
/**
 * The wish is spread last, so a game's own `sport` replaces the default one.
 */
const mint = (kind: string, wish: object, client = mara) =>
  client.send(`POST /collectingpacks/${kind}`, { sport, season, ...wish });

// Books the difference to 500, so a balance of 400 gets 100 back. Packs, passes and reservations
// are not reset and carry over from test to test.
beforeEach(() => backend.world.of(Balances).book(account(), 500 - balance(), 'Reset'));

it('charges for a pack, which then leads the feed and shows its cards to others', async () => {
  const { pack } = (await mint('general', { cost: 100 })).body;
  expect(balance()).toBe(400);
  const { body } = await theo.send(`GET /collectingpacks/${sport}/season/${season}/shopfeed?before=0`);
  expect(body).toMatchObject({ hasMore: true, feedItems: { 0: { packId: pack.id } } });
  const { cards } = (await theo.send(`GET /collectingpacks/${pack.id}/cards`)).body;
  expect(cards.map(({ userId }: EntityCard) => userId)).toEqual(Array(5).fill(seeded.users.mara));
});

// The last column is what the answer holds besides its message. `newCost` comes with a price that
// the buyer has not agreed to; a buyer who is too poor but named the right price gets none.
it.each([
  ['another price', 'general', { cost: 90 }, { newCost: 100 }],
  ['no price', 'general', {}, { newCost: 100 }],
  ['too poor a buyer', 'premium', { cost: 600 }, {}],
  ['a pack that is sold out', 'founders', { cost: 250 }, {}],
])('refuses %s, and charges nothing', async (_case, kind, wish, refusal) => {
  expect((await mint(kind, wish)).body).toEqual({ message: expect.any(String), ...refusal });
  expect(balance()).toBe(500);
});

// The first request is charged although its reply is lost, so the repeat must bring that 100 Zib
// pack without a second charge: 400 is left. A further request is a new purchase, which leaves
// 300.
it('hands over the pack whose answer was cut off when it is asked for again, and charges for the next', async () => {
  backend.switches.set({ on: 'POST /collectingpacks/general', drop: 'reply', times: 1 });
  await expect(mint('general', { cost: 100 })).rejects.toThrow();
  expect((await mint('general', { cost: 100 })).body.pack.cards).toHaveLength(5);
  expect(balance()).toBe(400);
  await mint('general', { cost: 100 });
  expect(balance()).toBe(300);
});

it('gives each person one starter pack', async () => {
  expect((await mint('starter', { cost: 0 })).body).toHaveProperty('pack');
  expect((await mint('starter', { cost: 0 })).body).not.toHaveProperty('pack');
  expect((await mint('starter', { cost: 0 }, theo)).body).toHaveProperty('pack');
});

it("raises a player's pass with his pack", async () => {
  const { body } = await mint('player', { cost: 200, entityId: seeded.playerId });
  expect(body.boostSummaryInfo).toContainEqual(expect.objectContaining({ entityId: seeded.playerId }));
});

// Theo's purchase at 80 lifts the price to 85, so Mara's first try at 80 is turned down. With
// `acceptPriceChanges` she pays 85, though her request still says 80.
it("reserves a game's pack at its rising price, and opens it once, for its owner, after the game", async () => {
  const game = seeded.packGames.live;
  await mint('game', { ...game, cost: 80 }, theo);
  expect((await mint('game', { ...game, cost: 80 })).body.newCost).toBe(85);
  expect((await mint('game', { ...game, cost: 80, acceptPriceChanges: true })).body).toHaveProperty(
    'reservation',
  );

  const shop = await mara.send(`GET /collectingpacks/${game.sport}/season/${season}/shopinfo`);
  // The reserved pack is expected first on the shelf. It has been paid for, so its cost is now 0.
  const reserved = { ...(shop.body.packs[0] as CardPack), cost: 0 };
  expect((await mint('game', reserved)).body).not.toHaveProperty('pack');
  backend.world.schedule.end(backend.world.schedule.asked(game));
  // To anybody but the owner the reservation does not exist, hence a 404 and not a refusal with a
  // message.
  expect((await mint('game', reserved, theo)).status).toBe(404);
  expect((await mint('game', reserved)).body).toHaveProperty('pack');
  expect((await mint('game', reserved)).body).not.toHaveProperty('pack');
  // 500 less the 85 of the reservation: neither opening it nor the failed tries cost anything.
  expect(balance()).toBe(415);
});
