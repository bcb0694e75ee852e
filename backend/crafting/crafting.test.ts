/** @jest-environment node */
import type { PrestigePossibility } from '../../src/api/records/cards';
import type { Account } from '../accounts/Account';
import { worthOf } from '../cards/Card';
import { Cards } from '../cards/Cards';
import { Balances } from '../currency/Balances';
import { seeded } from '../seeded';
import { testBackend } from '../testBackend';
import { TestClient } from '../testing';
import { Unseen } from '../users/Unseen';

const { sport } = seeded;
const { sevenCopies, threeCopies, locked, legendary } = seeded.cards;
/**
 * One backend serves these tests in turn, so a card that is made or used up in one stays so in the
 * next. That is why holdings are compared with those at the start of the same test.
 */
const backend = testBackend();
const client = TestClient.as(backend, seeded.users.mara);
let cards: Cards;
let mara: Account;
let season: string;

beforeAll(() => {
  cards = backend.world.of(Cards);
  mara = backend.world.accounts.asked(seeded.users.mara);
  season = `${sport}/season/${cards.set({ sport }).season}`;
});

/**
 * A function, so that each call reads the account as it is at that moment.
 */
const holdings = () => ({ count: mara.user.cardCount ?? 0, balance: mara.user.virtualCurrencyBalance });
const prestige = (cardIds: number[], level = 1) =>
  client.send('POST /collecting/prestige', { cardIds, level });

it('mints a pull once, however often it is asked for', async () => {
  const { count } = holdings();
  const [{ id }] = (await client.send('GET /cardpulls')).body.info.pulls;
  const first = await client.send(`PUT /cardpulls/${id}`);
  const again = await client.send(`PUT /cardpulls/${id}`);
  expect(again.body.card.id).toBe(first.body.card.id);
  expect(holdings().count).toBe(count + 1);
  // The seed grants three pulls and one is revealed here, so 3 - 1 = 2 still wait. The repeated
  // request takes nothing off.
  expect(backend.world.of(Unseen).of(mara).cardPullCount).toBe(2);
});

// Three different copies of one kind are needed, and the level has to be the next one. Each row
// breaks one of these rules; the last has three good copies but asks for level 2 while they are at
// level 0.
it.each([
  ['too few copies', [sevenCopies, sevenCopies + 1], 1],
  ['one copy thrice', [sevenCopies, sevenCopies, sevenCopies], 1],
  ['cards of two kinds', [sevenCopies, sevenCopies + 1, threeCopies], 1],
  ['a level that is skipped', [sevenCopies, sevenCopies + 1, sevenCopies + 2], 2],
])('refuses a prestige with %s', async (_, cardIds, level) => {
  const before = holdings();
  expect((await prestige(cardIds, level)).status).toBe(400);
  expect(holdings()).toEqual(before);
});

// The copy whose id is asked about has been used up by then, so the lookup must still find the
// kind of a card that is gone.
it('makes one card of three, and still knows the kind by a copy that is gone', async () => {
  const { count } = holdings();
  const { body } = await prestige([sevenCopies, sevenCopies + 1, sevenCopies + 2]);
  expect(body.card).toMatchObject({ prestige: 1, entityId: cards.find(sevenCopies)?.moment.entityId });
  // Three cards go and one comes, so the count falls by 2.
  expect(holdings().count).toBe(count - 2);
  const left = await client.send(`GET /collecting/${sevenCopies}/prestige?level=1`);
  // Seven copies less the three that were combined leave 4. The new card is at level 1 already, so
  // it is not among those that can become level 1.
  expect(left.body.info.cards).toHaveLength(4);
});

it('takes neither cards nor currency for a craft that it refuses, and both for one that it makes', async () => {
  const [item] = (await client.send(`GET /collecting/${season}/crafting`)).body.info.items;
  const craft = (...cardIds: number[]) =>
    client.send(`POST /collecting/${season}/craft/${item.id}`, { cardIds });
  // Picks a card whose worth lies within the recipe's range, 20 to 40 for one that requires 20,
  // and that may be given up. The refusal further down can then only be due to the balance.
  const [fitting] = cards
    .of(mara, { sport })
    .filter((card) => worthOf(card) >= item.energyRequired && worthOf(card) <= item.energyCap)
    .filter((card) => !cards.objection(mara, [card]));
  const balances = backend.world.of(Balances);
  const before = holdings();

  // These run while the balance still covers the cost, so it is the cards that get them refused.
  for (const cardIds of [[], [legendary], [locked]]) expect((await craft(...cardIds)).status).toBe(400);
  // Books the whole balance away, so that a craft with a fitting card fails on its cost alone.
  balances.book(mara, -before.balance, 'Spent');
  expect((await craft(fitting.id)).status).toBe(400);
  balances.book(mara, before.balance, 'Back');
  // A card that was not used up has no isDestroyed at all, hence undefined and not false.
  expect([holdings(), fitting.isDestroyed]).toEqual([before, undefined]);

  const { card } = (await craft(fitting.id)).body;
  expect(card.rarity).toBeGreaterThanOrEqual(2);
  // One card goes in and one comes out, so the count stays as it was and only the balance falls,
  // by 50 for a recipe of 20 energy.
  expect([holdings(), fitting.isDestroyed]).toEqual([
    { ...before, balance: before.balance - item.cost },
    true,
  ]);
});

it('empties the old slot of a card that is moved', async () => {
  const { entityType, category, traits } = cards.asked(legendary).moment;
  // The first two traits of one card give two slots that both accept it and differ only in their
  // tag.
  const [from, to] = traits.map(
    ({ id }) => `/collection/${season}/entity/${entityType}/category/${category.id}/tag/${id}`,
  );
  const filling = async (slot: string) =>
    (await client.send(`GET ${slot}/user/${mara.user.id}`)).body.info.indexedCard?.id;
  await client.send(`PUT ${from}/card/${legendary}`);
  await client.send(`PUT ${to}/card/${legendary}`);
  // An empty slot answers null for its card, which the optional chaining in filling turns into
  // undefined.
  expect([await filling(from), await filling(to)]).toEqual([undefined, legendary]);
});

it('leaves nothing ready after "all"', async () => {
  const ready = async (): Promise<PrestigePossibility[]> =>
    (await client.send(`GET /collecting/${season}/possibilities?view=ready&level=1`)).body.info.possibilities;
  const startAll = async () =>
    (await client.send(`POST /collecting/${season}/prestige/startall`, { level: 1 })).body;
  // More than one kind has to be ready, or the test could not tell "all" from a single prestige.
  expect((await ready()).length).toBeGreaterThan(1);
  expect(await startAll()).toMatchObject({ success: true });
  expect(await ready()).toEqual([]);
  // With nothing left to combine, the route answers success: false.
  expect(await startAll()).toMatchObject({ success: false });
});
