import { EventEmitter } from 'node:events';
import { RoutingTypes } from '../../src/constants/LinkIds';
import type { Account } from '../accounts/Account';
import type { CardSet, SetKey } from '../cards/CardSet';
import { Cards } from '../cards/Cards';
import { Balances } from '../currency/Balances';
import { pathTo } from '../links';
import { Refusal } from '../server/Refusal';
import type { World } from '../World';
import { factsOf, type Lot, titleOf } from './Lot';
import { Lots } from './Lots';
import { pastSalesOf } from './pastSalesOf';
import type { Deal, Sale } from './Sale';

/** The line that a deal leaves in the Zib history of its buyer or its seller. */
export function transactionOf({ lot, buyer, amount, listingId, offerId = 0 }: Deal, account: Account) {
  const path = listingId
    ? pathTo(RoutingTypes.CardMarketplaceListing, listingId)
    : pathTo(RoutingTypes.CardMarketplaceOffer, offerId);
  const [value, verb] = account === buyer ? [-amount, 'Bought'] : [amount, 'Sold'];
  return { value, display: `${verb} ${titleOf(lot)}`, additionalInfo: { path } };
}

/** The one log of what was sold, by auction or by offer. A set's past is made when it is first asked for. */
export class Sales {
  readonly events = new EventEmitter<{ sold: [sale: Sale] }>();
  private readonly world: World;
  private readonly bySet = new Map<CardSet, Sale[]>();

  constructor(world: World) {
    this.world = world;
  }

  /** Of a sport's season, cards and passes, oldest first. */
  of(key: SetKey): readonly Sale[] {
    return this.logOf(key);
  }

  /** Why the deal cannot be made, if so. */
  objection(seller: Account, buyer: Account, lot: Lot): string | undefined {
    const lots = this.world.of(Lots);
    return lots.sellerObjection(seller, lot) ?? lots.buyerObjection(buyer, lot);
  }

  /**
   * Zib and lot change hands, or nothing does. Release the hold on the Zib first. An auction's lot is held for its
   * winner, whatever the seller has locked since.
   */
  close(deal: Deal): Sale {
    const { lot, seller, buyer, listingId } = deal;
    const objection = listingId
      ? this.world.of(Lots).buyerObjection(buyer, lot)
      : this.objection(seller, buyer, lot);
    if (objection) throw new Refusal(400, objection);
    // Before anything moves: the past is made from who owns what.
    const log = this.logOf(factsOf(lot));
    for (const account of [buyer, seller]) {
      const { value, display, additionalInfo } = transactionOf(deal, account);
      this.world.of(Balances).book(account, value, display, additionalInfo);
    }
    const cardsAlong = this.world.of(Lots).cardsAlong(lot);
    this.world.of(Lots).handOver(lot, buyer);
    const id = this.world.of(Cards).set(factsOf(lot)).firstId + log.length;
    const sale = { ...deal, id, cardsAlong, soldAt: new Date().toISOString() };
    log.push(sale);
    this.events.emit('sold', sale);
    return sale;
  }

  private logOf(key: SetKey): Sale[] {
    const set = this.world.of(Cards).set(key);
    const log = this.bySet.get(set) ?? pastSalesOf(this.world, set);
    this.bySet.set(set, log);
    return log;
  }
}
