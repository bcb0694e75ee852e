import { CardMarketplaceListingTypes } from '../../src/constants/SharedConstants';
import type { Card } from '../cards/Card';
import { levelOf, nameOf, type Pass } from '../passes/Pass';

type Types = typeof CardMarketplaceListingTypes;

/** What a listing or an offer is about: a card, a pass with its owner's cards, or only a pass's serial number. */
export type Lot =
  | { listingType: Types['Card']; card: Card; pass?: undefined; soldSerial?: undefined }
  | {
      listingType: Types['UserPassFull' | 'UserPassSerial'];
      pass: Pass;
      card?: undefined;
      /** The serial number that was sold: the pass has the buyer's since. */
      soldSerial?: number;
    };

export const cardLot = (card: Card): Lot => ({ listingType: CardMarketplaceListingTypes.Card, card });

export const itemOf = (lot: Lot): Card | Pass => lot.card ?? lot.pass;

export const isSerial = (lot: Lot) => lot.listingType === CardMarketplaceListingTypes.UserPassSerial;

/** What is asked of cards and passes alike. A pass's rarity is its level, its value the ratings that boosted it. */
export function factsOf({ card, pass, soldSerial }: Lot) {
  if (card) {
    const { sport, season, entityType, entityId, player, team, value } = card.moment;
    return {
      ...{ sport, season, entityType, entityId, value, rarity: card.rarity, prestige: card.prestige },
      ...{ serialNumber: card.mintNumber, label: nameOf(player), makers: [player, team] },
    };
  }
  const { sport, season, entityType, who, serialNumber } = pass;
  return {
    ...{ sport, season, entityType, entityId: who.id, value: pass.boostPoints, rarity: levelOf(pass).level },
    ...{ prestige: 0, serialNumber: soldSerial ?? serialNumber, label: nameOf(who), makers: [who] },
  };
}

/** As a line of the ledger or a notification names it. */
export function titleOf(lot: Lot): string {
  const { label, serialNumber } = factsOf(lot);
  return `${label} ${isSerial(lot) ? `serial #${serialNumber}` : 'card'}`;
}
