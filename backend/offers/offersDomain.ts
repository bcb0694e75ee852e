/*
 * Ties offers to the rest of the server: it adds their routes, tells the other side when an offer
 * moves, and lets fans answer. The listeners are set up once in start and run whenever offers,
 * cards or sales report a change. Each tick first ends lapsed offers and then answers one offer at
 * most on behalf of a fan.
 */
import { RoutingTypes } from '../../src/constants/LinkIds';
import {
  ActivityTypes,
  CardMarketplaceOfferStatuses,
  UserPrivacySettingTypes,
} from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { Activities } from '../activity/Activities';
import { Cards } from '../cards/Cards';
import { Fans } from '../comments/Fans';
import { Connections } from '../connections/Connections';
import { pathTo } from '../links';
import { onStep, usualPriceOf } from '../marketplace/prices';
import { Sales } from '../marketplace/Sales';
import type { Domain } from '../server/Domain';
import { Unseen } from '../users/Unseen';
import type { World } from '../World';
import { withCommas } from '../wording';
import { amountOf, isOpen, type Offer, sidesOf } from './Offer';
import { Offers } from './Offers';
import { offerRoutes } from './offerRoutes';

/**
 * Counted from the offer's last change, so a counter starts the wait again.
 */
const fansThinkMs = 8000;

/**
 * Reads on from the actor's name. An open offer countered at 45 gives "asks 45 Zib for the" and
 * the title.
 */
function newsOf(offer: Offer): string {
  const amount = `${withCommas(amountOf(offer))} Zib`;
  if (isOpen(offer)) return `${offer.counter ? 'asks' : 'offered'} ${amount} for the ${offer.title}`;
  const verb = offer.status === CardMarketplaceOfferStatuses.Accepted ? 'accepted' : 'declined';
  return `${verb} your ${offer.counter ? 'counter' : 'offer'} of ${amount} for the ${offer.title}`;
}

function tellOtherSide(world: World, offer: Offer, actor: Account): void {
  const other = actor === offer.buyer ? offer.seller : offer.buyer;
  // The count goes up even where the checks below keep the notification back.
  if (isOpen(offer)) world.of(Unseen).of(other).cardOffersUnseenCount += 1;
  // The privacy setting covers only a first approach. A counter or an answer goes to someone who
  // is already part of the deal.
  const isNew = isOpen(offer) && !offer.counter;
  if (isNew && !world.of(Connections).allows(other, UserPrivacySettingTypes.OfferNotiVisibility, actor))
    return;
  // The settings are those the buyer sent with the offer, so they bind only news to the buyer.
  // Only an explicit false silences it; a missing setting does not.
  if (other === offer.buyer && offer.settings.answered === false) return;
  const display = `@${actor.user.userName} ${newsOf(offer)}`;
  const additionalInfo = { display, path: pathTo(RoutingTypes.CardMarketplaceOffer, offer.id) };
  world.of(Activities).notify(other, { type: ActivityTypes.General, additionalInfo }, display);
}

/** A fan deals at the usual price, counters half of it, and declines less. */
function letFansAnswer(world: World): void {
  const offers = world.of(Offers);
  // Comes first, so that no fan answers an offer whose time has run out.
  offers.endLapsed();
  const offer = offers.open.find(
    (each) =>
      world.of(Fans).all.includes(sidesOf(each).answerer) &&
      Date.parse(each.changedAt) < Date.now() - fansThinkMs,
  );
  if (!offer) return;
  const price = usualPriceOf(offer.lot);
  // At a usual price of 100, a fan who sells accepts from 100, counters 50 to 99 at about 110 and
  // declines 49. A fan who buys accepts a counter up to 120 and declines a higher one.
  const isFair = offer.counter ? offer.counter <= price * 1.2 : offer.offered >= price;
  // A fair offer that meets an objection is declined, since the branch for counters takes only
  // unfair ones.
  if (isFair && !offers.objection(offer)) offers.accept(offer);
  else if (!isFair && !offer.counter && offer.offered >= price / 2)
    offers.counter(offer, onStep(price * 1.1));
  else offers.reject(offer);
}

export const offersDomain: Domain = {
  routes: [offerRoutes],
  start(world) {
    const offers = world.of(Offers);
    offers.events.on('moved', (offer, actor) => tellOtherSide(world, offer, actor));
    // A card that changes hands can leave other offers for it without a seller, so the list is
    // gone through at once and not only at the next tick.
    world.of(Cards).events.on('left', () => offers.endLapsed());
    world.of(Sales).events.on('sold', () => offers.endLapsed());
  },
  tick: letFansAnswer,
};
