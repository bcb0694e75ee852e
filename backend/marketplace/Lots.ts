import type { Id } from '../../src/api/records/common';
import type { TradedEntity, TradedItem } from '../../src/api/records/marketplace';
import { CardMarketplaceListingTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import type { Card as OwnedCard } from '../cards/Card';
import { Cards } from '../cards/Cards';
import { isOf } from '../cards/Moment';
import { type Pass, passRecordOf } from '../passes/Pass';
import { Passes } from '../passes/Passes';
import { Refusal } from '../server/Refusal';
import type { World } from '../World';
import { cardLot, factsOf, isSerial, type Lot } from './Lot';

const { Card, UserPassFull, UserPassSerial } = CardMarketplaceListingTypes;

/** Cards and passes as goods: who may part with one, who may take it, and the handing over. */
export class Lots {
  private readonly cards: Cards;
  private readonly passes: Passes;
  /** Those on auction; unless it is for the serial number alone, with the cards that are held along. */
  private readonly heldPasses = new Map<Pass, OwnedCard[] | undefined>();

  constructor(world: World) {
    this.cards = world.of(Cards);
    this.passes = world.of(Passes);
  }

  /** The one that a request names. */
  asked(listingType: string | undefined, cardId: Id | undefined): Lot {
    if (listingType === UserPassFull || listingType === UserPassSerial)
      return { listingType, pass: this.passes.asked(cardId) };
    if (listingType && listingType !== Card) throw new Refusal(400, `Nothing is traded as ${listingType}.`);
    return cardLot(this.cards.asked(cardId));
  }

  /** Why this person cannot sell it, if so. */
  sellerObjection(seller: Account, lot: Lot): string | undefined {
    if (lot.card) return this.cards.objection(seller, [lot.card]);
    if (!this.passes.of(seller).includes(lot.pass)) return 'That card is not yours.';
    if (lot.pass.untouchable && !isSerial(lot)) return 'That card is untouchable.';
    if (this.isHeld(lot.pass)) return 'That card is on the marketplace.';
  }

  isHeld(pass: Pass): boolean {
    return this.heldPasses.has(pass);
  }

  /** Why this person cannot take it, if so. A serial number is swapped for that of the buyer's own pass. */
  buyerObjection(buyer: Account, lot: Lot): string | undefined {
    if ((lot.card ?? lot.pass).owner === buyer) return 'That is yours already.';
    if (lot.card) return undefined;
    const own = this.passes.find(buyer, lot.pass.who, lot.pass.season);
    if (!isSerial(lot)) return own && 'You have this card already.';
    if (!own) return 'You need this card to take its serial number.';
    if (this.isHeld(own)) return 'Your own card is on the marketplace.';
  }

  /** Keeps it for an auction, with all that goes along, until it is released. */
  hold(seller: Account, lot: Lot): void {
    const objection = this.sellerObjection(seller, lot);
    if (objection) throw new Refusal(400, objection);
    const cards = this.cardsOf(lot);
    for (const card of cards) this.cards.hold(seller, card);
    if (lot.pass) this.heldPasses.set(lot.pass, isSerial(lot) ? undefined : cards);
  }

  release(lot: Lot): void {
    for (const card of this.cardsOf(lot)) this.cards.release(card);
    if (lot.pass) this.heldPasses.delete(lot.pass);
  }

  /**
   * The cards that go with a pass: those of its player or team that its owner may part with. On auction, those that
   * were named when it began.
   */
  cardsAlong(lot: Lot): OwnedCard[] {
    if (lot.card || isSerial(lot)) return [];
    const held = this.heldPasses.get(lot.pass);
    if (held) return held;
    const { owner, entityType, who } = lot.pass;
    return this.cards
      .of(owner, { sport: lot.pass.sport, season: lot.pass.season })
      .filter((card) => isOf(card.moment, entityType, who.id) && !this.cards.objection(owner, [card]));
  }

  /** For `Sales.close`, which has asked for the objections. */
  handOver(lot: Lot, buyer: Account): void {
    const { cards, passes } = this;
    const { card, pass } = lot;
    if (card) {
      cards.transfer(card, buyer);
      return;
    }
    const own = passes.find(buyer, pass.who, pass.season);
    if (own) {
      lot.soldSerial = pass.serialNumber;
      passes.change(pass, { serialNumber: own.serialNumber });
      passes.change(own, { serialNumber: lot.soldSerial });
      return;
    }
    for (const each of this.cardsAlong(lot)) cards.transfer(each, buyer);
    passes.transfer(pass, buyer);
  }

  private cardsOf(lot: Lot): OwnedCard[] {
    return lot.card ? [lot.card] : this.cardsAlong(lot);
  }

  /** The fields that the records of listings and offers share. */
  record(lot: Lot, viewer: Account | undefined): TradedEntity & TradedItem {
    const { sport, season, entityType, entityId, serialNumber } = factsOf(lot);
    const entity = { listingType: lot.listingType, sport, season, entityType, entityId };
    return lot.card
      ? { ...entity, card: this.cards.record(lot.card, viewer) }
      : { ...entity, isUserPass: true, card: passRecordOf({ ...lot.pass, serialNumber }, viewer) };
  }
}
