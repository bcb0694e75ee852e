/** @jest-environment node */
import type { CardListing } from '../../src/api/records/marketplace';
import { Activities } from '../activity/Activities';
import { Cards } from '../cards/Cards';
import { Balances } from '../currency/Balances';
import { Packs } from '../packs/Packs';
import { Passes } from '../passes/Passes';
import { seeded } from '../seeded';
import { testBackend } from '../testBackend';
import { TestClient } from '../testing';
import { Auctioneer } from './Auctioneer';
import { Listings } from './Listings';
import { itemOf } from './Lot';
import { Lots } from './Lots';
import { Sales } from './Sales';

type Name = keyof typeof seeded.users;

/**
 * One backend object serves the whole file, so what a test needs to compare, such as balances, it
 * reads before it acts.
 */
const backend = testBackend();

const account = (name: Name) => backend.world.accounts.asked(seeded.users[name]);
const balance = (name: Name) => account(name).user.virtualCurrencyBalance;
const held = (name: Name) => backend.world.of(Balances).held(account(name));
/**
 * Gives the body alone, so a refusal is told by its `success` and `message`, not by a status code.
 */
const as = async (name: Name, operation: string, body?: object) =>
  (await TestClient.as(backend, seeded.users[name]).send(operation, body)).body;
const bid = (name: Name, id: number, bidAmount: number) =>
  as(name, `POST /cardmarketplacelistings/${id}/bid`, { bidAmount });
/**
 * The seller is always mara. `terms` is spread last and so wins over the defaults, and `cardId`
 * carries the id of a pass when `listingType` names one.
 */
const list = (cardId: number, terms = {}) =>
  as('mara', 'POST /cardmarketplacelistings', {
    ...{
      listingType: 'Card',
      cardId,
      allowBids: true,
      minBidPrice: 40,
      buyNowPrice: 200,
      durationInHours: 1,
    },
    ...terms,
  });

test('two people outbid each other and the clock ends it: card and Zib change hands, and no hold stays', async () => {
  const cardId = seeded.cards.sevenCopies;
  const { id } = (await list(cardId)).listing;
  // Taken after listing and before the first bid, so the sums at the end show what the sale alone
  // has moved.
  const before = { mara: balance('mara'), theo: balance('theo'), ines: balance('ines') };
  expect((await list(cardId)).message).toBe('That card is on the marketplace.');
  expect((await bid('mara', id, 40)).success).toBe(false);

  // The first bid may equal the minimum of 40. From then on a bid has to go higher.
  expect((await bid('theo', id, 40)).listingInfo).toMatchObject({ isTopBidder: true, bidCountDisplay: '1' });
  // With 40 standing, the least is 41, so the same 40 is refused and the answer brings the new
  // price along.
  expect(await bid('ines', id, 40)).toMatchObject({ success: false, updatedInfo: { startingBidPrice: 41 } });
  // A refused bid holds nothing and leaves the hold of the top bidder as it was.
  expect([held('theo'), held('ines')]).toEqual([40, 0]);
  // 60 is above the least and below the target of 200, so it outbids theo and the auction stays
  // open.
  await bid('ines', id, 60);
  expect((await bid('ines', id, 60)).message).toBe('You have bid 60 Zib already. Bid more than that.');
  expect([held('theo'), held('ines')]).toEqual([0, 60]);
  // Even the seller cannot withdraw once a bid stands. The next test cancels a listing that has
  // none.
  expect((await as('mara', `PUT /cardmarketplacelistings/${id}/cancel`)).success).toBe(false);

  // Moves the end to now instead of waiting for the hour to pass. The tick is then run by hand,
  // and that is what closes the auction.
  backend.world.of(Listings).asked(id).endsAt = new Date().toISOString();
  backend.world.of(Auctioneer).tick();
  expect((await bid('theo', id, 70)).message).toBe('This auction has ended.');
  expect(backend.world.of(Cards).asked(cardId)).toMatchObject({ owner: account('ines'), isHeld: false });
  // The 60 goes from ines to mara in full, and theo, who was outbid, has paid nothing.
  expect([balance('mara'), balance('theo'), balance('ines')]).toEqual([
    before.mara + 60,
    before.theo,
    before.ines - 60,
  ]);
  expect(held('ines')).toBe(0);
  // New sales are pushed to the end of the log, so the search runs from the back.
  expect(
    backend.world
      .of(Sales)
      .of(seeded)
      .findLast(({ listingId }) => listingId === id)?.amount,
  ).toBe(60);
  // Among closed auctions, this view keeps those that the person has won. Matching an array also
  // checks its length, so there must be exactly one.
  const won = await as('ines', 'GET /cardmarketplace/user/listings?view=bids&status=closed');
  expect(won.listings).toMatchObject([{ id, winnerInfo: { user: { userName: 'ines' } } }]);
});

test('who is too poor is offered Zib, and only the seller can withdraw a listing', async () => {
  const cardId = seeded.cards.legendary;
  const { maxBidPrice } = (await as('mara', `GET /cardmarketplacelistings/Card/${cardId}/info`)).info;
  // Without bids, only the target can be offered. It is set to the highest price allowed, which is
  // more than theo can pay.
  const { id } = (await list(cardId, { allowBids: false, buyNowPrice: maxBidPrice })).listing;
  expect(await bid('theo', id, maxBidPrice)).toMatchObject({ success: false, showInlinePurchase: true });
  expect((await as('theo', `PUT /cardmarketplacelistings/${id}/cancel`)).success).toBe(false);
  // Works because the one bid was refused, so none stands in the way.
  expect((await as('mara', `PUT /cardmarketplacelistings/${id}/cancel`)).success).toBe(true);
  expect(backend.world.of(Cards).asked(cardId).isHeld).toBe(false);
});

test('the target wins at once, and a serial number is swapped with that of the buyer', async () => {
  const passes = backend.world.of(Passes);
  const maras = passes.asked(seeded.passes.player);
  const theos = passes.find(account('theo'), maras.who, maras.season);
  // Theo's number comes first here, and mara's comes first in the check after the sale. If she has
  // 5 and he has 9, this is [9, 5], and afterwards her pass must read 9 and his 5.
  const swapped = [theos?.serialNumber, maras.serialNumber];
  const { id } = (await list(maras.id, { listingType: 'UserPassSerial', allowBids: false })).listing;
  // Whoever buys a serial number must have a pass of their own to swap it with, and ines has none.
  expect((await bid('ines', id, 200)).message).toMatch(/need this card/);
  // 200 is the default target, so the bid ends the auction at once, with no tick.
  expect((await bid('theo', id, 200)).listingInfo).toMatchObject({ status: 'sold', canBid: false });
  expect([maras.serialNumber, theos?.serialNumber]).toEqual(swapped);
  const [{ additionalInfo }] = backend.world.of(Activities).page(account('theo'));
  expect(additionalInfo?.display).toContain(`serial #${theos?.serialNumber}`);
  // The sold listing shows the number that was sold, which is now on theo's pass and no longer on
  // mara's.
  const { listing } = await as('theo', `GET /cardmarketplacelistings/${id}`);
  expect(listing.card.primaryDisplay).toBe(`#${theos?.serialNumber}`);
});

// Each row pairs a query with what every listing found by it must satisfy. The rating row lets
// passes through, and for cards a distance of at most 0.5 from 3.5 means 3 to 4.
test.each<[string, (listing: CardListing) => unknown]>([
  ['rarity=3&listingType=Card', (each) => !each.isUserPass && each.card.rarity === 3],
  ['listingType=UserPassFull', (each) => each.isUserPass],
  ['cohort=PlayerBoxScore', (each) => each.entityType === 'PlayerBoxScore'],
  [
    'filterRatingMin=3&filterRatingMax=4',
    (each) => each.isUserPass || Math.abs(each.card.value - 3.5) <= 0.5,
  ],
  ['maxSerialNumber=1&listingType=Card', (each) => each.card.entityLabel === '#1'],
])('the feed is narrowed by %s', async (query, fits) => {
  const { listings } = await as(
    'mara',
    `GET /cardmarketplacelistings?sport=${seeded.sport}&view=sold&prestige=all&${query}`,
  );
  // Without this, a filter that finds nothing would pass the next check.
  expect(listings.length).toBeGreaterThan(0);
  // Compares the misfits with an empty list, so that a failure prints them.
  expect(listings.filter((each: CardListing) => !fits(each))).toEqual([]);
});

test('nothing was sold before it was minted, nor to whom it came out of a pack', () => {
  const sales = backend.world.of(Sales).of({ sport: seeded.sport });
  expect(sales.length).toBeGreaterThan(100);
  // ISO times in one format sort as text in the order of time, so the strings are compared as they
  // are.
  expect(sales.filter(({ lot, soldAt }) => soldAt < itemOf(lot).createdAt).map(({ id }) => id)).toEqual([]);
  // Keyed by the card object itself, so the cards in the sales must be the same objects as those
  // in the packs.
  const openers = new Map(
    backend.world
      .of(Packs)
      .opened(seeded)
      .flatMap(({ cards, opener }) => cards.map((card) => [card, opener])),
  );
  // Passes are left out. A card that came from no pack has no opener here, so it matches no buyer.
  expect(sales.filter(({ lot, buyer }) => lot.card && openers.get(lot.card) === buyer)).toEqual([]);
});

test('a pass on auction is sold with all the cards that were named, whatever its seller tries', async () => {
  const { world } = backend;
  const pass = world.of(Passes).asked(seeded.passes.team);
  const terms = { listingType: 'UserPassFull', minBidPrice: 200, buyNowPrice: 400 };
  const { id } = (await list(pass.id, terms)).listing;
  const listing = world.of(Listings).asked(id);
  // Noted while mara still owns them, to be compared with what ines has after the sale.
  const named = world.of(Lots).cardsAlong(listing.lot);
  // Makes sure that ines can cover the 200 that her bid will hold.
  world.of(Balances).book(account('ines'), 200, 'Gift');
  await bid('ines', id, 200);

  const [{ id: cardId }] = named;
  // Locking the pass, locking a card, quick-selling it and listing it again must all fail for the
  // same reason, so the set of messages shrinks to one.
  const messages = [
    (await as('mara', `PUT /userpasses/${pass.id}/untouchable`)).message,
    (await as('mara', `PUT /collecting/${cardId}/untouchable`)).message,
    (await as('mara', `PUT /quicksellcard/${cardId}`)).message,
    (await list(cardId)).message,
  ];
  expect(new Set(messages)).toEqual(new Set(['That card is on the marketplace.']));
  expect((await as('mara', `GET /userpasses/${pass.id}`)).info).toMatchObject({
    canToggleUntouchable: false,
    canListFull: false,
  });
  // The cards of one of the team's players: the lock keeps what is not listed.
  expect((await as('mara', `PUT /userpasses/${seeded.passes.player}/untouchable`)).success).toBe(true);

  listing.endsAt = new Date().toISOString();
  world.of(Auctioneer).tick();
  // Shows that cards of this player are among those sold, so the check of owners below is not met
  // by other cards alone.
  expect(named.some(({ moment }) => moment.player.id === seeded.playerId)).toBe(true);
  expect(new Set([pass, ...named].map(({ owner }) => owner))).toEqual(new Set([account('ines')]));
  expect(named.some(({ isHeld }) => isHeld)).toBe(false);
});
