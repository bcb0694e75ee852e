/*
 * Fills the marketplace with auctions run by fans and gives finished sales the shape of listings.
 * `seedListings` draws free lots from `fansLots`, gives each its terms from `fansTerms`, creates
 * it with a start in the past, and then lets `fanBids` add bids between that start and now. One
 * `Random`, seeded from the world and the set, passes through every step, so adding, removing or
 * reordering a draw changes all that follow it. Only the times depend on the clock.
 */
import { range } from 'es-toolkit';
import { CardMarketplaceListingTypes, SportTypes } from '../../src/constants/SharedConstants';
import type { CardSet } from '../cards/CardSet';
import { Fans } from '../comments/Fans';
import { Balances } from '../currency/Balances';
import { Passes } from '../passes/Passes';
import { hashOf, Random } from '../Random';
import type { World } from '../World';
import { type Listing, leastBidOf, type Terms, topBidOf } from './Listing';
import { cardLot, itemOf, type Lot } from './Lot';
import { Lots } from './Lots';
import { onStep, somePriceOf, stepAt } from './prices';
import type { Sale } from './Sale';

/** What the fans need of `Listings`. */
interface AuctionHouse {
  create(seller: Listing['seller'], lot: Lot, terms: Terms, createdAt?: string): Listing;
  bid(listing: Listing, bidder: Listing['seller'], amount: number, createdAt?: string): void;
}

const minuteMs = 60_000;
const dayMs = 24 * 60 * minuteMs;
const { UserPassFull, UserPassSerial } = CardMarketplaceListingTypes;

const timeAt = (ms: number) => new Date(ms).toISOString();

/**
 * A sale keeps just its outcome, so the rest is filled in: a single bid by the buyer, made at the
 * moment of sale, and a creation time one day earlier. The bid takes the negated listing id.
 */
export function listingOfSale({ listingId: id = 0, lot, seller, buyer, amount, soldAt }: Sale): Listing {
  return {
    ...{ id, lot, seller, target: amount, endsAt: soldAt, createdAt: timeAt(Date.parse(soldAt) - dayMs) },
    ...{ status: 'sold', bids: [{ id: -id, bidder: buyer, amount, createdAt: soldAt }], settings: new Map() },
  };
}

/** What the fans are free to sell of a set, in no order. */
export function fansLots(world: World, set: CardSet, random: Random): { cards: Lot[]; passes: Lot[] } {
  const fans = world.of(Fans).all;
  const free = (lots: Lot[]) =>
    random.shuffled(
      lots.filter((lot) => {
        const { owner } = itemOf(lot);
        return fans.includes(owner) && !world.of(Lots).sellerObjection(owner, lot);
      }),
    );
  const passes = world
    .of(Passes)
    .all.filter(({ sport, season }) => sport === set.sport && season === set.season);
  // Passes whose id divides by 3 are offered for their serial number, the others in full, so a
  // pass is never in the list twice.
  return {
    cards: free(set.cards.map(cardLot)),
    passes: free(passes.map((pass) => ({ listingType: pass.id % 3 ? UserPassFull : UserPassSerial, pass }))),
  };
}

/** One in five is for its target only. */
export function fansTerms(lot: Lot, random: Random, runsMs: number): Terms {
  const price = somePriceOf(lot, random);
  const endsAt = timeAt(Date.now() + runsMs);
  if (random.chance(0.2)) return { target: price, endsAt };
  // A price of 100 gives a starting bid of 50 and a target of 220. The extra 20 keeps the two
  // apart at the bottom, where a price of 5 gives 5 and 30.
  return { startingBid: onStep(price / 2), target: onStep(price * 2 + 20), endsAt };
}

/** A fan raises by a step or two, and never as far as the target. Fans buy the Zib that they lack. */
export function fanBids(
  world: World,
  house: AuctionHouse,
  listing: Listing,
  random: Random,
  at?: string,
): void {
  const least = leastBidOf(listing);
  const amount = least + stepAt(least) * random.between(0, 1);
  // The top bidder is left out, so a fan does not raise their own bid.
  const rivals = world
    .of(Fans)
    .all.filter(
      (fan) => fan !== topBidOf(listing)?.bidder && !world.of(Lots).buyerObjection(fan, listing.lot),
    );
  if (amount >= listing.target || rivals.length === 0) return;
  const fan = random.pick(rivals);
  const balances = world.of(Balances);
  if (!balances.canPay(fan, amount)) balances.book(fan, amount, 'Bought Zib');
  house.bid(listing, fan, amount, at);
}

/** The fans' running auctions: the first ends within a minute, the last in three days. */
export function seedListings(world: World, set: CardSet, house: AuctionHouse): void {
  const random = new Random(hashOf(`listings ${world.seed} ${set.firstId}`));
  const { cards, passes } = fansLots(world, set, random);
  const [cardCount, passCount] = set.sport === SportTypes.NBA ? [102, 8] : [14, 2];
  const lots = random.shuffled([...cards.slice(0, cardCount), ...passes.slice(0, passCount)]);
  lots.forEach((lot, place) => {
    // The checks in `fansLots` ran before any lot was listed, so each is checked again as its turn
    // comes.
    const seller = itemOf(lot).owner;
    // It may be held by now, along with a pass.
    if (world.of(Lots).sellerObjection(seller, lot)) return;
    // The cubed term crowds the endings towards the start. Of 110 lots, the first runs for about
    // 50 seconds, the one at place 55 for under 10 hours, and the last for nearly three days.
    const runsMs =
      (place + 0.75) * minuteMs + 3 * dayMs * (place / lots.length) ** 3 + random.between(0, 9000);
    const ageMs = random.between(20, 600) * minuteMs;
    const terms = fansTerms(lot, random, runsMs);
    const listing = house.create(seller, lot, terms, timeAt(Date.now() - ageMs));
    const count = random.between(0, 5);
    // Turns count down so that bids arrive oldest first: with two bids on a listing 60 minutes
    // old, they fall 40 and 20 minutes ago.
    for (const turn of range(count, 0, -1))
      fanBids(world, house, listing, random, timeAt(Date.now() - (ageMs * turn) / (count + 1)));
  });
}
