/*
 * Turns an offer into the record that one viewer gets, so the same offer reads differently for its
 * buyer and its seller. The lot's record is spread first and the offer's own fields over it, so
 * the offer's id, status and amount win where names coincide. The turn flags and the wording both
 * follow from who proposed the standing amount and who has to answer it.
 */
import type { CardOffer } from '../../src/api/records/marketplace';
import { CardMarketplaceOfferStatuses } from '../../src/constants/SharedConstants';
import { type Account, briefRecord } from '../accounts/Account';
import { isOpen as isRunning } from '../marketplace/Listing';
import { Listings } from '../marketplace/Listings';
import { itemOf } from '../marketplace/Lot';
import { Lots } from '../marketplace/Lots';
import { Sales } from '../marketplace/Sales';
import type { World } from '../World';
import { withCommas } from '../wording';
import { amountOf, isOpen, type Offer, sidesOf } from './Offer';

const { Accepted, Rejected, Cancelled, Expired } = CardMarketplaceOfferStatuses;

/**
 * Open has no entry, because its label depends on whether there is a counter.
 */
const endings = {
  [Accepted]: { detailDisplay: 'Accepted', detailDisplayColor: 'green' },
  [Rejected]: { detailDisplay: 'Declined', detailDisplayColor: 'red' },
  [Cancelled]: { detailDisplay: 'Cancelled' },
  [Expired]: { detailDisplay: 'Expired' },
};

function copyOf(offer: Offer, viewer: Account): CardOffer['copy'] {
  const { counter, offered, seller, title } = offer;
  const { proposer, answerer } = sidesOf(offer);
  const isWaiting = isOpen(offer) && viewer === proposer;
  const pendingText = isWaiting ? `Waiting for ${answerer.user.userName} to answer` : undefined;
  // Without a counter the pending text is the only wording; all that follows speaks of the
  // counter's amount.
  if (!counter) return { pendingText };
  return {
    pendingText,
    subtext: `${viewer === seller ? 'Your' : `${seller.user.userName}'s`} counter to an offer of ${withCommas(offered)} Zib`,
    accept: { header: 'Accept counter', text: `Pay ${withCommas(counter)} Zib for the ${title}?` },
    cancel: { header: 'Cancel counter', text: 'Take your counter back? This ends the offer.' },
  };
}

export function offerRecordOf(world: World, offer: Offer, viewer: Account): CardOffer {
  const { id, lot, buyer, seller, status, counter, expiresAt } = offer;
  const { proposer, answerer } = sidesOf(offer);
  // This gates canCounter as well, which also needs that no counter stands: an offer takes one
  // counter at most.
  const canToggle = isOpen(offer) && viewer === answerer;
  // Matched by the item in the lot, and only among running listings, so listingId stays undefined
  // for a card that is not on sale now.
  const auction = world.of(Listings).all.find((each) => isRunning(each) && itemOf(each.lot) === itemOf(lot));
  return {
    ...world.of(Lots).record(lot, viewer),
    ...{ id, status, expiresAt, timestamp: offer.changedAt, cardId: itemOf(lot).id, listingId: auction?.id },
    ...(status === CardMarketplaceOfferStatuses.Open
      ? { detailDisplay: counter ? 'Countered' : 'Open' }
      : endings[status]),
    amount: amountOf(offer),
    amountDisplay: withCommas(amountOf(offer)),
    from: { user: briefRecord(buyer) },
    to: { userId: seller.user.id },
    canToggle,
    canCounter: canToggle && !counter,
    canCancel: isOpen(offer) && viewer === proposer,
    canOfferAgain: viewer === buyer && status !== Accepted && !world.of(Sales).objection(seller, buyer, lot),
    copy: copyOf(offer, viewer),
  };
}
