import { EventEmitter } from 'node:events';
import type { Id } from '../../src/api/records/common';
import {
  CardMarketplaceOfferStatuses,
  VirtualCurrencyBalanceHoldTypes,
} from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { Balances, type HoldReason } from '../currency/Balances';
import { itemOf, type Lot, titleOf } from '../marketplace/Lot';
import { Sales } from '../marketplace/Sales';
import { Passes } from '../passes/Passes';
import { Refusal } from '../server/Refusal';
import type { World } from '../World';
import { withCommas } from '../wording';
import { amountOf, isOpen, type Offer, sidesOf } from './Offer';
import { seedOffers } from './seedOffers';

const { Open, Accepted, Rejected, Cancelled, Expired } = CardMarketplaceOfferStatuses;
const hourMs = 3_600_000;

const holdFor = ({ id }: Offer): HoldReason => ({
  type: VirtualCurrencyBalanceHoldTypes.CardOffer,
  holdId: id,
});

/** What people would pay for each other's cards and passes. The past is made when it is first asked for. */
export class Offers {
  /** An offer was made, countered, accepted or declined by this person. */
  readonly events = new EventEmitter<{ moved: [offer: Offer, actor: Account] }>();
  private readonly world: World;
  private offers?: Offer[];

  constructor(world: World) {
    this.world = world;
  }

  /** Oldest first. An offer's id is its place, from 1. */
  get all(): Offer[] {
    if (!this.offers) {
      this.offers = seedOffers(this.world);
      for (const offer of this.open.filter(({ counter }) => !counter)) this.holdSeeded(offer);
    }
    this.endLapsed();
    return this.offers;
  }

  /** Without making the past. */
  get open(): Offer[] {
    return this.offers?.filter(isOpen) ?? [];
  }

  find(id: Id): Offer | undefined {
    return this.all[Number(id) - 1];
  }

  /** Holds the amount. It takes the place of the buyer's open offer for the same, which it must top. */
  make(buyer: Account, lot: Lot, offered: number, hours: number, settings: Offer['settings']): Offer {
    const { all } = this;
    const seller = itemOf(lot).owner;
    const objection = this.world.of(Sales).objection(seller, buyer, lot);
    if (objection) throw new Refusal(400, objection);
    const former = this.open.find(
      (each) =>
        each.buyer === buyer && itemOf(each.lot) === itemOf(lot) && each.lot.listingType === lot.listingType,
    );
    if (former && offered <= former.offered)
      throw new Refusal(
        400,
        `You have offered ${withCommas(former.offered)} Zib already. Offer more than that.`,
      );
    const balances = this.world.of(Balances);
    const unpayable = balances.objection(buyer, offered, former && holdFor(former));
    if (unpayable) throw new Refusal(400, unpayable);

    if (former) this.end(former, Cancelled);
    const offer: Offer = {
      ...{ id: all.length + 1, lot, title: titleOf(lot), buyer, seller, offered, settings, status: Open },
      changedAt: new Date().toISOString(),
      expiresAt: new Date(Date.now() + hours * hourMs).toISOString(),
    };
    balances.hold(buyer, holdFor(offer), offered);
    all.push(offer);
    this.events.emit('moved', offer, buyer);
    return offer;
  }

  /** Why it cannot be accepted as things stand, if so. */
  objection(offer: Offer): string | undefined {
    const { seller, buyer, lot } = offer;
    return (
      this.world.of(Sales).objection(seller, buyer, lot) ??
      this.world.of(Balances).objection(buyer, amountOf(offer), holdFor(offer))
    );
  }

  /** Ask for the `objection` first. */
  accept(offer: Offer): void {
    const { id: offerId, lot, seller, buyer } = offer;
    this.end(offer, Accepted);
    this.world.of(Sales).close({ lot, seller, buyer, amount: amountOf(offer), offerId });
    this.events.emit('moved', offer, sidesOf(offer).answerer);
  }

  reject(offer: Offer): void {
    this.end(offer, Rejected);
    this.events.emit('moved', offer, sidesOf(offer).answerer);
  }

  cancel(offer: Offer): void {
    this.end(offer, Cancelled);
  }

  /** The buyer's Zib is free again, and they have at least a day to answer. */
  counter(offer: Offer, amount: number): void {
    this.world.of(Balances).release(offer.buyer, holdFor(offer));
    offer.counter = amount;
    offer.changedAt = new Date().toISOString();
    offer.expiresAt = new Date(Math.max(Date.parse(offer.expiresAt), Date.now() + 24 * hourMs)).toISOString();
    this.events.emit('moved', offer, offer.seller);
  }

  /** Those whose time is up, or whose lot is no longer the seller's. */
  endLapsed(): void {
    for (const offer of this.open) {
      const { lot, seller } = offer;
      const isThere = lot.card
        ? lot.card.owner === seller && !lot.card.isDestroyed
        : this.world.of(Passes).of(seller).includes(lot.pass) && titleOf(lot) === offer.title;
      if (!isThere || Date.parse(offer.expiresAt) <= Date.now()) this.end(offer, Expired);
    }
  }

  private end(offer: Offer, status: Offer['status']): void {
    this.world.of(Balances).release(offer.buyer, holdFor(offer));
    offer.status = status;
    offer.changedAt = new Date().toISOString();
  }

  /** The seeded buyers are fans, who buy the Zib that they lack. */
  private holdSeeded(offer: Offer): void {
    const balances = this.world.of(Balances);
    if (!balances.canPay(offer.buyer, offer.offered)) balances.book(offer.buyer, offer.offered, 'Bought Zib');
    balances.hold(offer.buyer, holdFor(offer), offer.offered);
  }
}
