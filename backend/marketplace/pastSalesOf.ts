import { range, sortBy } from 'es-toolkit';
import { CardMarketplaceListingTypes } from '../../src/constants/SharedConstants';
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

/**
 * Auctions, oldest first, each with the id of its sale. A lot's are since its minting, and the last went to who owns
 * it now: a card that its owner was the first to have was never sold.
 */
export function pastSalesOf(world: World, set: CardSet): Sale[] {
  const random = new Random(hashOf(`sales ${world.seed} ${set.firstId}`));
  const fans = world.of(Fans).all;
  const traders = [
    ...fans,
    ...[seeded.users.mara, seeded.users.theo].flatMap((id) => world.accounts.get(id) ?? []),
  ];
  const start = set.madeAt;
  const cards = set.cards
    .filter(({ createdAt, acquiredAt }) => acquiredAt > createdAt && Date.parse(acquiredAt) < start)
    .map(cardLot);
  const passes = world
    .of(Passes)
    .all.filter(({ sport, season }) => sport === set.sport && season === set.season)
    .filter(({ createdAt }) => Date.parse(createdAt) < performance.timeOrigin)
    .map((pass): Lot => ({ listingType: pass.id % 3 ? UserPassFull : UserPassSerial, pass }));

  const sales = [...cards, ...passes].flatMap((lot) => {
    let buyer = itemOf(lot).owner;
    const mintedAt = Date.parse(itemOf(lot).createdAt);
    let at = lot.card ? Date.parse(lot.card.acquiredAt) : random.between(mintedAt, start);
    const isWellKnown = lot.pass || lot.card.id === seeded.cards.legendary;
    return range(isWellKnown ? 3 : random.between(1, 3)).map(() => {
      const seller = random.pick(traders.filter((trader) => trader !== buyer));
      const sale = {
        lot,
        seller,
        buyer,
        amount: somePriceOf(lot, random),
        soldAt: new Date(at).toISOString(),
      };
      at = random.between(mintedAt, at);
      buyer = seller;
      return sale;
    });
  });
  return sortBy(sales, ['soldAt']).map((sale, place) => {
    const id = set.firstId + place;
    return { ...sale, id, listingId: id };
  });
}
