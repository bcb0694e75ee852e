/*
 * Runs auctions from listing to end and keeps lots, balances and sales in step with them. `create`
 * holds the lot, each `bid` moves the hold on money to the new top bidder, and `end` or `cancel`
 * frees what is held. Each set of cards has its own list, filled on first use from past sales and
 * seeds. Others learn of changes through `events`.
 */
import { EventEmitter } from 'node:events';
import type { Id } from '../../src/api/records/common';
import { VirtualCurrencyBalanceHoldTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import type { CardSet, SetKey } from '../cards/CardSet';
import { Cards } from '../cards/Cards';
import { Balances, type HoldReason } from '../currency/Balances';
import { Refusal } from '../server/Refusal';
import type { World } from '../World';
import { withCommas } from '../wording';
import { type Bid, isOpen, type Listing, leastBidOf, type Terms, topBidOf } from './Listing';
import { factsOf, type Lot } from './Lot';
import { Lots } from './Lots';
import { Sales } from './Sales';
import { listingOfSale, seedListings } from './seedListings';

const holdFor = ({ id }: Listing): HoldReason => ({
  type: VirtualCurrencyBalanceHoldTypes.ListingBid,
  holdId: id,
});

/** The auctions. Those of a sport's season, running and past, are made when they are first asked for. */
export class Listings {
  /**
   * `bid` carries the bid that was beaten, if there was one. `ended` comes for sold, expired and
   * cancelled auctions alike, so listeners have to look at the status.
   */
  readonly events = new EventEmitter<{ bid: [listing: Listing, outbid?: Bid]; ended: [listing: Listing] }>();
  private readonly world: World;
  /** A listing's id is its set's `firstId` plus its place. */
  private readonly bySet = new Map<CardSet, Listing[]>();
  /**
   * Counts across all auctions, so no two bids made here share an id.
   */
  private lastBidId = 0;

  constructor(world: World) {
    this.world = world;
  }

  /** Of the sets asked for so far. */
  get all(): Listing[] {
    return [...this.bySet.values()].flat();
  }

  /** Oldest first. */
  of(key: SetKey): readonly Listing[] {
    return this.listOf(this.world.of(Cards).set(key));
  }

  /**
   * The id gives the place: with a `firstId` of 5000, listing 5003 is at index 3. Lists may
   * therefore only grow at their end, as removing or sorting entries would make ids point to other
   * listings.
   */
  find(id: Id | undefined): Listing | undefined {
    const set = this.world.of(Cards).setOf(id);
    return set && this.listOf(set)[Number(id) - set.firstId];
  }

  asked(id: Id | undefined): Listing {
    const listing = this.find(id);
    if (!listing) throw new Refusal(404, 'There is no such listing.');
    return listing;
  }

  create(seller: Account, lot: Lot, terms: Terms, createdAt = new Date().toISOString()): Listing {
    const set = this.world.of(Cards).set(factsOf(lot));
    // Fetched before the id is worked out, since the first use of a set fills its list. `hold`
    // throws if the seller may not part with the lot, and then nothing has been added.
    const list = this.listOf(set);
    this.world.of(Lots).hold(seller, lot);
    const listing: Listing = {
      ...{ id: set.firstId + list.length, lot, seller, createdAt, ...terms },
      ...{ status: 'open', bids: [], settings: new Map() },
    };
    list.push(listing);
    return listing;
  }

  /** Why the bid is not taken, if so. */
  objection(
    listing: Listing,
    bidder: Account,
    amount: number,
  ): { message: string; isTooPoor?: boolean } | undefined {
    // The target caps the least bid: with a top bid of 95, a step of 10 and a target of 100, it is
    // 100 and not 105.
    const least = leastBidOf(listing);
    if (!isOpen(listing)) return { message: 'This auction has ended.' };
    const message = this.world.of(Lots).buyerObjection(bidder, listing.lot);
    if (message) return { message };
    const top = topBidOf(listing);
    if (top?.bidder === bidder && amount <= top.amount)
      return { message: `You have bid ${withCommas(top.amount)} Zib already. Bid more than that.` };
    if (!Number.isInteger(amount) || amount < least)
      return { message: `Bid at least ${withCommas(least)} Zib.` };
    if (amount > listing.target) return { message: `${withCommas(listing.target)} Zib is enough to win.` };
    // Comes last, so `isTooPoor` marks a bid that only the bidder's balance stands against.
    const unpayable = this.world.of(Balances).objection(bidder, amount, holdFor(listing));
    if (unpayable) return { message: unpayable, isTooPoor: true };
  }

  /** Holds its amount and frees that of the bid before. One that reaches the target ends the auction. */
  bid(listing: Listing, bidder: Account, amount: number, createdAt = new Date().toISOString()): void {
    const objection = this.objection(listing, bidder, amount);
    if (objection) throw new Refusal(400, objection.message);
    const balances = this.world.of(Balances);
    const outbid = topBidOf(listing);
    // Freed before the new hold, because both have the same reason. If bidders raise their own
    // bid, the other order would free the new amount.
    if (outbid) balances.release(outbid.bidder, holdFor(listing));
    balances.hold(bidder, holdFor(listing), amount);
    this.lastBidId += 1;
    // Added before the event, so listeners find it on top, and before `end`, which takes the last
    // bid as the winner. `objection` refuses more than the target, so equality is enough to see a
    // win.
    listing.bids.push({ id: this.lastBidId, bidder, amount, createdAt });
    this.events.emit('bid', listing, outbid);
    if (amount === listing.target) this.end(listing);
  }

  /** The top bid wins, unless the deal has become impossible meanwhile, as for a pass that its bidder has minted. */
  end(listing: Listing): void {
    // A second call does nothing, so a lot is not sold or released twice.
    if (!isOpen(listing)) return;
    const { id: listingId, lot, seller } = listing;
    const top = topBidOf(listing);
    const lots = this.world.of(Lots);
    // Freed whether or not a sale follows, as an expired auction must not keep the money.
    if (top) this.world.of(Balances).release(top.bidder, holdFor(listing));
    const isSold = top && !lots.buyerObjection(top.bidder, lot);
    if (isSold) this.world.of(Sales).close({ lot, seller, buyer: top.bidder, amount: top.amount, listingId });
    // Has to follow the sale: until the release, `Lots` knows which cards were named to go along
    // with a pass.
    lots.release(lot);
    this.finish(listing, isSold ? 'sold' : 'expired');
  }

  objectionToCancel(listing: Listing, account: Account): string | undefined {
    if (listing.seller !== account) return 'That listing is not yours.';
    if (!isOpen(listing)) return 'This auction has ended.';
    if (topBidOf(listing)) return 'An auction with bids runs to its end.';
  }

  /**
   * Checks nothing itself, so ask `objectionToCancel` first. With bids on the listing, the top
   * bidder's money would stay held.
   */
  cancel(listing: Listing): void {
    this.world.of(Lots).release(listing.lot);
    this.finish(listing, 'cancelled');
  }

  endIfDue(listing: Listing): void {
    if (isOpen(listing) && Date.parse(listing.endsAt) <= Date.now()) this.end(listing);
  }

  private finish(listing: Listing, status: Listing['status']): void {
    listing.status = status;
    // An auction won early ends now: due at 18:00 and won at 15:00, it gets 15:00. One that is
    // ended late keeps the time it was due.
    listing.endsAt = new Date(Math.min(Date.now(), Date.parse(listing.endsAt))).toISOString();
    this.events.emit('ended', listing);
  }

  private listOf(set: CardSet): Listing[] {
    const known = this.bySet.get(set);
    if (known) return known;
    const list = this.world
      .of(Sales)
      .of(set)
      .filter(({ listingId }) => listingId)
      .map(listingOfSale);
    // Stored before seeding, because the seeds are given this object and come back to `listOf` for
    // the same set. Without the entry each such call would start to fill the list again.
    this.bySet.set(set, list);
    seedListings(this.world, set, this);
    return list;
  }
}
