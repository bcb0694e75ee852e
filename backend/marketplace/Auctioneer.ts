/*
 * Keeps the marketplace moving, one round per call of `tick`. A round first ends the auctions that
 * are due and lists a new card for each fan's auction among them, then lets fans bid on what is
 * being watched.
 */
import { sortBy } from 'es-toolkit';
import { SocketTypes } from '../../src/constants/SharedConstants';
import { Cards } from '../cards/Cards';
import { Fans } from '../comments/Fans';
import { Random } from '../Random';
import type { World } from '../World';
import { isOpen, type Listing, priceOf } from './Listing';
import { Listings } from './Listings';
import { factsOf, itemOf } from './Lot';
import { usualPriceOf } from './prices';
import { fanBids, fansLots, fansTerms } from './seedListings';
import { isFollowedBy } from './selectListings';

const { CardMarketplace: Feed, CardMarketplaceListing: Page } = SocketTypes;
const minuteMs = 60_000;

/** Ends what is due, lists a fan's card for each of theirs, and lets fans bid where somebody watches. */
export class Auctioneer {
  private readonly world: World;
  private readonly random: Random;

  constructor(world: World) {
    this.world = world;
    this.random = new Random(world.seed);
  }

  tick(): void {
    const { world, random } = this;
    const listings = world.of(Listings);
    // The list is fixed before the loop, so replacements made in it wait for the next round. The
    // order by end also serves the choice for the feeds below.
    const running = sortBy(listings.all.filter(isOpen), ['endsAt']);
    for (const listing of running) {
      listings.endIfDue(listing);
      if (!isOpen(listing) && world.of(Fans).all.includes(listing.seller)) this.replace(listing);
    }
    // Fans stop at 1.3 times the usual price: at a usual price of 100 they still bid on 129, but
    // not on 130.
    const cheap = running.filter((each) => isOpen(each) && priceOf(each) < 1.3 * usualPriceOf(each.lot));
    // At most one auction per listening feed. The fourth power favours the front: a draw of 0.5
    // among 40 gives index 2.
    const inFeeds = world.live
      .listeners(Feed, {})
      .map(({ query }) => cheap.filter(({ lot }) => isFollowedBy(lot, query)))
      // Mostly among those that end next.
      .flatMap((shown) => shown[Math.floor(random.next() ** 4 * shown.length)] ?? []);
    const onPages = cheap.filter(({ id }) => world.live.isHeard(Page, { topic: id }) && random.chance(0.15));
    for (const listing of [...inFeeds, ...onPages]) fanBids(world, listings, listing, random);
  }

  private replace(ended: Listing): void {
    const { world, random } = this;
    const [lot] = fansLots(world, world.of(Cards).set(factsOf(ended.lot)), random).cards;
    if (lot)
      world
        .of(Listings)
        .create(itemOf(lot).owner, lot, fansTerms(lot, random, random.between(5, 60) * minuteMs));
  }
}
