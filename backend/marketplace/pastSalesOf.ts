import { range, sortBy } from 'es-toolkit';
import { CardMarketplaceListingTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import type { Card } from '../cards/Card';
import type { CardSet } from '../cards/CardSet';
import { Fans } from '../comments/Fans';
import { Passes } from '../passes/Passes';
import { hashOf, Random } from '../Random';
import { seeded } from '../seeded';
import type { World } from '../World';
import { cardLot, itemOf, type Lot } from './Lot';
import { somePriceOf } from './prices';
import type { Sale } from './Sale';

const { UserPassFull, UserPassSerial } = CardMarketplaceListingTypes;

/** A card that its owner has bought by an offer and not at an auction. */
interface PrivateDeal {
  card: Card;
  seller: Account;
  offerId: number;
}

/** mara and theo have bought a card of each other. */
function privateDealsOf(world: World, set: CardSet): PrivateDeal[] {
  const { users, acceptedOffers } = seeded;
  const dealOf = (buyerId: string, sellerId: string, offerId: number) => {
    const seller = world.accounts.get(sellerId);
    const card = set.cards.findLast(
      ({ id, owner, ...each }) =>
        owner.user.id === buyerId && id !== seeded.cards.legendary && each.acquiredAt > each.createdAt,
    );
    return seller && card ? [{ card, seller, offerId }] : [];
  };
  return [
    ...dealOf(users.theo, users.mara, acceptedOffers.byTheo),
    ...dealOf(users.mara, users.theo, acceptedOffers.byMara),
  ];
}

/**
 * What was sold, oldest first. A lot's sales are since its minting, and the last went to who owns it now: a card that
 * its owner was the first to have was never sold. mara and theo trade in one set alone, which is all that their Zib
 * history has to ask for.
 */
export function pastSalesOf(world: World, set: CardSet): Sale[] {
  const random = new Random(hashOf(`sales ${world.seed} ${set.firstId}`));
  const fans = world.of(Fans).all;
  const isMembers = set.firstId === seeded.cards.legendary;
  const members = [seeded.users.mara, seeded.users.theo].flatMap((id) => world.accounts.get(id) ?? []);
  const privateDeals = isMembers ? privateDealsOf(world, set) : [];
  const start = set.madeAt;
  const cards = set.cards
    .filter(({ createdAt, acquiredAt }) => acquiredAt > createdAt && Date.parse(acquiredAt) < start)
    .map(cardLot);
  const passes = world
    .of(Passes)
    .all.filter(
      ({ sport, season, owner }) => sport === set.sport && season === set.season && fans.includes(owner),
    )
    .filter(({ createdAt }) => Date.parse(createdAt) < performance.timeOrigin)
    .map((pass): Lot => ({ listingType: pass.id % 3 ? UserPassFull : UserPassSerial, pass }));

  const sales = [...cards, ...passes].flatMap((lot) => {
    let buyer = itemOf(lot).owner;
    const mintedAt = Date.parse(itemOf(lot).createdAt);
    let at = lot.card ? Date.parse(lot.card.acquiredAt) : random.between(mintedAt, start);
    const isWellKnown = lot.pass || lot.card.id === seeded.cards.legendary;
    return range(isWellKnown ? 3 : random.between(1, 3)).map((back) => {
      const deal = back === 0 ? privateDeals.find(({ card }) => card === lot.card) : undefined;
      const traders = isMembers && lot.card && random.chance(0.03) ? members : fans;
      const seller = deal?.seller ?? random.pick(traders.filter((trader) => trader !== buyer));
      const sale = {
        lot,
        seller,
        buyer,
        amount: somePriceOf(lot, random),
        soldAt: new Date(at).toISOString(),
        offerId: deal?.offerId,
      };
      at = random.between(mintedAt, at);
      buyer = seller;
      return sale;
    });
  });
  let nextListingId = set.firstId;
  return sortBy(sales, ['soldAt']).map((sale, place) => ({
    ...sale,
    id: set.firstId + place,
    listingId: sale.offerId ? undefined : nextListingId++,
  }));
}
