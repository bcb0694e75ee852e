/** @jest-environment node */
import { sumBy } from 'es-toolkit';
import type { CurrencyTransaction } from '../../src/api/records/currency';
import { lastDays } from '../games/sportsDay';
import { Passes } from '../passes/Passes';
import { seeded } from '../seeded';
import { testBackend } from '../testBackend';
import { TestClient } from '../testing';
import { Balances } from './Balances';

const backend = testBackend();
const mara = TestClient.as(backend, seeded.users.mara);

const account = () => backend.world.accounts.asked(seeded.users.mara);

/**
 * Collects the feed page by page until a page adds nothing. Starting count at -1 lets the loop run
 * once while the list is still empty.
 */
async function historyOf(client: TestClient): Promise<CurrencyTransaction[]> {
  const items: CurrencyTransaction[] = [];
  for (let count = -1; count < items.length; ) {
    count = items.length;
    // The feed has two cursors: the id of the last ordinary transaction and the time of the last
    // prediction. Either stays empty until an item of its type has been seen.
    const before = items.findLast(({ type }) => type === 'vc')?.id ?? '';
    const time = items.findLast(({ type }) => type === 'prediction')?.createdAt ?? '';
    const { body } = await client.send(`GET /virtualcurrencyfeed?before=${before}&beforeCreatedAt=${time}`);
    items.push(...body.items);
  }
  return items;
}

test('the history, page by page, adds up to the balance, was never overdrawn, and has what a card cost', async () => {
  // These are booked in quick succession. Balances puts each at least a millisecond after the one
  // before, which paging by time relies on.
  for (let bet = 0; bet < 25; bet++)
    backend.world.of(Balances).book(account(), -1, 'Bet', { type: 'prediction' });
  const items = await historyOf(mara);
  // Items run from newest to oldest, so the sum from an index to the end is the balance right
  // after that transaction. Values of -3 and 10 give 7 and 10.
  const balances = items.map((_, index) => sumBy(items.slice(index), ({ value }) => value));
  expect(balances[0]).toBe(account().user.virtualCurrencyBalance);
  expect(Math.min(...balances)).toBeGreaterThan(0);

  const { auctionHistory } = (await mara.send(`GET /cardauctionhistory/${seeded.cards.legendary}`)).body;
  // The amount is shown with a comma, so "1,250" has to become 1250 before it can be compared.
  const price = Number(auctionHistory[0].amountDisplay.replace(',', ''));
  const { endsAt: createdAt } = auctionHistory[0];
  // The purchase has to be booked at the very time the auction ended, as a negative value.
  expect(items).toContainEqual(expect.objectContaining({ value: -price, createdAt }));
});

test("a card that changes hands, earns and is resold changes nobody's past", async () => {
  const { world } = backend;
  const ines = TestClient.as(backend, seeded.users.ines);
  const yesterday = `GET /userpassearnings/day/${lastDays(2)[1]}`;
  // Bookings made while the backend runs get ids from 1001 on, so ids up to 1000 pick out the
  // seeded past.
  const past = async () => [
    ...(await Promise.all([mara, ines].map(historyOf))).map((items) =>
      items.filter(({ id }) => Number(id) <= 1000),
    ),
    (await ines.send(yesterday)).body.breakdowns,
  ];
  const before = await past();
  const pass = world.of(Passes).asked(seeded.passes.player);
  world.of(Passes).transfer(pass, world.accounts.asked(seeded.users.ines));
  // Ends the game while the pass already belongs to the new owner, so its earnings must not show
  // up in either past.
  world.schedule.end(world.schedule.asked(seeded.liveGame));
  expect(await past()).toEqual(before);
  world.of(Passes).destroy(pass);
  expect(await past()).toEqual(before);
});

test('a checkout credits its pack when it is paid, and only once', async () => {
  // The same user object is read again after the payment, so the test relies on the balance being
  // changed on it in place.
  const { user } = account();
  const before = user.virtualCurrencyBalance;
  const { url } = (await mara.send('POST /virtualcurrencycheckout', { priceId: 'price_1100' })).body;
  expect(await (await fetch(url)).text()).toContain('Pay $9.99');
  expect(user.virtualCurrencyBalance).toBe(before);
  // Both payments are sent at once. pay checks and sets isPaid without waiting in between, so the
  // second finds it paid and 1100 is credited once.
  await Promise.all([1, 2].map(() => fetch(url, { method: 'POST', body: '' })));
  expect(user.virtualCurrencyBalance).toBe(before + 1100);
});
