/*
 * Serves the making, listing, reading and answering of offers. The four answering routes go
 * through act, which checks that the offer exists, that the account is a party to it, that it is
 * open and that it is this side's turn, before anything changes. A faulty request throws a Refusal
 * with an HTTP status, while an answer that comes too late or out of turn returns success false
 * with a message to show. Offers does the changes, and offerRecordOf words the results for the
 * account that asks.
 */
import { orderBy } from 'es-toolkit';
import type { Id, RefusableAnswer } from '../../src/api/records/common';
import type { CardOffer, ListingNotificationSettings } from '../../src/api/records/marketplace';
import type { Account } from '../accounts/Account';
import { Lots } from '../marketplace/Lots';
import { askedPrice } from '../marketplace/prices';
import { pageAfter } from '../paging';
import { Refusal } from '../server/Refusal';
import type { Asked, Route } from '../server/Route';
import { Unseen } from '../users/Unseen';
import type { World } from '../World';
import { withCommas } from '../wording';
import { isOpen, isPartyTo, type Offer, sidesOf } from './Offer';
import { Offers } from './Offers';
import { offerRecordOf } from './offerRecordOf';

/**
 * What a client is expected to send. The type checks nothing at run time, so the handler sets
 * defaults for what may be left out.
 */
interface OfferOrder {
  listingType: string;
  cardId: Id;
  offerAmount: number;
  durationInHours: number;
  notificationSettings: ListingNotificationSettings;
}

const pageSize = 10;
/**
 * 168 hours, a limit that is itself allowed.
 */
const longestHours = 7 * 24;

const refused = (message: string) => ({ success: false, message });
const done = (message: string) => ({ success: true, message });

/**
 * Hands the offer back, so that the check can stand inside an expression at the place where the
 * offer is used.
 */
function own(offer: Offer, account: Account): Offer {
  if (!isPartyTo(offer, account)) throw new Refusal(403, 'That offer is not yours.');
  return offer;
}

export function offerRoutes(route: Route, world: World): void {
  const offers = world.of(Offers);

  /** The screen that sends an action may be out of date: the offer has ended, or the turn has passed. */
  function act(
    { params, account }: Pick<Asked<'/:offerId'>, 'params' | 'account'>,
    side: 'proposer' | 'answerer',
    action: (offer: Offer) => RefusableAnswer,
  ): RefusableAnswer {
    const offer = offers.find(params.offerId);
    if (!offer) throw new Refusal(404, 'There is no such offer.');
    // The party check runs first, so a stranger gets a 403 whether or not the offer is still open.
    if (!isOpen(own(offer, account))) return refused('This offer is no longer open.');
    // Sides are compared as objects, so the account has to be the very one that the offer holds.
    if (account === sidesOf(offer)[side]) return action(offer);
    return refused(
      side === 'answerer' ? 'It is not your turn to answer.' : 'It is your turn: accept or decline.',
    );
  }

  route('POST /cardmarketplaceoffers', ({ account, body }): { offer: CardOffer } => {
    const {
      listingType,
      cardId,
      offerAmount,
      durationInHours = 0,
      notificationSettings,
    } = body<OfferOrder>();
    const lot = world.of(Lots).asked(listingType, cardId);
    // Written as a negated range, so that NaN fails as well. A missing duration counts as 0 and is
    // refused.
    if (!(durationInHours > 0 && durationInHours <= longestHours))
      throw new Refusal(400, 'Choose a duration.');
    const offer = offers.make(
      account,
      lot,
      askedPrice(offerAmount, lot),
      durationInHours,
      notificationSettings ?? {},
    );
    return { offer: offerRecordOf(world, offer, account) };
  });

  route('GET /cardmarketplace/user/offers', ({ account, query }): { offers: CardOffer[] } => {
    // Asking for either list, also the outgoing one, sets the unseen count back to zero.
    world.of(Unseen).set(account, { cardOffersUnseenCount: 0 });
    // Any view other than 'outgoing', or none, means the offers that came in.
    const side = query.view === 'outgoing' ? 'buyer' : 'seller';
    const asked = offers.all.filter((offer) => offer[side] === account && offer.status === query.status);
    // Newest change first. The id settles ties, so offers changed at the same instant keep their
    // order from page to page.
    const page = pageAfter(orderBy(asked, ['changedAt', 'id'], ['desc', 'desc']), query.offset, pageSize);
    return { offers: page.map((offer) => offerRecordOf(world, offer, account)) };
  });

  route('GET /cardmarketplaceoffers/:offerId', ({ account, params }): { offer?: CardOffer } => {
    const offer = offers.find(params.offerId);
    // An unknown id gives an answer without an offer here, not a 404 as in act; someone else's
    // offer still gives a 403.
    return { offer: offer && offerRecordOf(world, own(offer, account), account) };
  });

  route(
    'PUT /cardmarketplaceoffers/:offerId/accept',
    (asked): RefusableAnswer =>
      act(asked, 'answerer', (offer) => {
        // Asked before accepting, because an objection has to leave the offer open: a buyer who is
        // short of Zib can still accept later.
        const objection = offers.objection(offer);
        if (objection) return refused(objection);
        offers.accept(offer);
        // Either side can get here: the seller accepts an offer, the buyer accepts a counter.
        return done(`You ${asked.account === offer.buyer ? 'bought' : 'sold'} the ${offer.title}`);
      }),
  );

  route(
    'PUT /cardmarketplaceoffers/:offerId/reject',
    (asked): RefusableAnswer =>
      act(asked, 'answerer', (offer) => {
        offers.reject(offer);
        return done('Offer declined');
      }),
  );

  route(
    'PUT /cardmarketplaceoffers/:offerId/cancel',
    (asked): RefusableAnswer =>
      act(asked, 'proposer', (offer) => {
        // The proposer may be the seller too, once there is a counter. Taking it back ends the
        // whole offer and does not return to the buyer's first amount.
        offers.cancel(offer);
        return done('Offer cancelled');
      }),
  );

  route(
    'PUT /cardmarketplaceoffers/:offerId/counter',
    (asked): RefusableAnswer =>
      act(asked, 'answerer', (offer) => {
        const { counterAmount = 0 } = asked.body<{ counterAmount: number }>();
        if (offer.counter) return refused('A counter can only be accepted or declined.');
        // With 30 offered, 31 passes, while 30 and 30.5 are refused. A missing amount counts as 0
        // and is refused with the same message.
        if (!Number.isSafeInteger(counterAmount) || counterAmount <= offer.offered)
          return refused(`Counter must be above ${withCommas(offer.offered)} Zib`);
        offers.counter(offer, counterAmount);
        return done('Counter sent');
      }),
  );
}
