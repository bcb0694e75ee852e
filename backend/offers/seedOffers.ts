/*
 * Builds the offers that the world starts with, out of cards, passes and sales that have to be
 * there already. A table of rows gives each offer's lot, parties and status. A second step drops
 * the rows without a lot, numbers the rest and derives amounts and times from the usual price or
 * from the sale that names the offer.
 */
import {
  CardMarketplaceListingTypes,
  CardMarketplaceOfferStatuses,
} from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { Cards } from '../cards/Cards';
import { Fans } from '../comments/Fans';
import { cardLot, itemOf, type Lot, titleOf } from '../marketplace/Lot';
import { onStep, usualPriceOf } from '../marketplace/prices';
import { Sales } from '../marketplace/Sales';
import { Passes } from '../passes/Passes';
import { seeded } from '../seeded';
import type { World } from '../World';
import type { Offer } from './Offer';

const { Open, Accepted, Rejected, Expired } = CardMarketplaceOfferStatuses;
const { acceptedOffers } = seeded;
const hourMs = 3_600_000;

/**
 * Offers of every status to and from mara, the first of them `seeded.offerId`. Only fans have Zib tied up in them:
 * between mara and theo the open ones are countered.
 */
export function seedOffers(world: World): Offer[] {
  const mara = world.accounts.get(seeded.users.mara);
  const theo = world.accounts.get(seeded.users.theo);
  if (!mara || !theo) return [];
  const fans = world.of(Fans).all;
  const cards = world.of(Cards);
  const key = { sport: seeded.sport, season: world.schedule.archive.years[0] };
  // The cards of one owner that can stand in an offer: rarity 2 or higher, in hand before this
  // process started, which is what performance.timeOrigin gives, and without an objection to their
  // leaving.
  const rareOf = (owner: Account) =>
    cards
      .of(owner, key)
      // Those that came since the start have no past to tell of.
      .filter(
        (card) =>
          card.rarity >= 2 &&
          Date.parse(card.acquiredAt) < performance.timeOrigin &&
          !cards.objection(owner, [card]),
      )
      .map(cardLot);
  const [maras, theos] = [rareOf(mara), rareOf(theo)];
  const passes = world.of(Passes);
  const pass = passes.of(mara).find(({ id }) => id === seeded.passes.withBooster);
  const passLot: Lot | undefined = pass && { listingType: CardMarketplaceListingTypes.UserPassFull, pass };
  // Prefers a fan who does not have this pass yet as its buyer, and falls back to the first fan.
  const withoutPass = fans.find((fan) => pass && !passes.find(fan, pass.who, pass.season)) ?? fans[0];

  const saleBy = (offerId: number) =>
    world
      .of(Sales)
      .of(key)
      .find((sale) => sale.offerId === offerId);

  // The order matters, since an offer's id is its place in this list. Sales refer to accepted
  // offers by that id, so a new row belongs at the end.
  const rows: [
    lot: Lot | undefined,
    buyer: Account,
    seller: Account,
    Offer['status'],
    isCountered?: boolean,
  ][] = [
    [maras[0], fans[0], mara, Open],
    [passLot, withoutPass, mara, Open],
    [maras.at(-1), theo, mara, Open, true],
    [theos[0], mara, theo, Open, true],
    [saleBy(acceptedOffers.byTheo)?.lot, theo, mara, Accepted],
    [saleBy(acceptedOffers.byMara)?.lot, mara, theo, Accepted],
    [maras[0], theo, mara, Rejected],
    [theos[2], mara, theo, Rejected],
    [maras.at(-3), theo, mara, Expired],
    [theos[3], mara, theo, Expired],
  ];
  // Rows without a lot go before the numbering, so each one that drops out moves the ids after it
  // down by one.
  return rows
    .flatMap(([lot, buyer, seller, status, isCountered]) =>
      lot ? { lot, buyer, seller, status, isCountered } : [],
    )
    .map(({ isCountered, ...offer }, place) => {
      const id = place + 1;
      const sale = saleBy(id);
      const price = usualPriceOf(offer.lot);
      const { card } = offer.lot;
      // Nobody is asked for a card that is not theirs yet.
      const since = card?.owner === offer.seller ? card.acquiredAt : itemOf(offer.lot).createdAt;
      // Without a sale the age grows with the place: 1 hour for the first, 2 for the second, 10
      // for the fourth. It is capped at half the time since the seller got the card, so with one
      // held for 4 hours the offer is at most 2 hours old and never older than the ownership.
      const changedAt = sale
        ? Date.parse(sale.soldAt)
        : Date.now() - Math.min((1 + place ** 2) * hourMs, (Date.now() - Date.parse(since)) / 2);
      // At a usual price of 100 an unsold lot is offered about 80 and countered at about 120; a
      // sale's own amount goes before that. An expired offer ends at its last change. The others
      // get 24 hours, which leaves the open ones, at most 10 hours old, still running.
      return {
        ...offer,
        ...{ id, title: titleOf(offer.lot), settings: {} },
        offered: sale?.amount ?? onStep(price * 0.8),
        counter: isCountered ? onStep(price * 1.2) : undefined,
        changedAt: new Date(changedAt).toISOString(),
        expiresAt: new Date(changedAt + (offer.status === Expired ? 0 : 24 * hourMs)).toISOString(),
      };
    });
}
