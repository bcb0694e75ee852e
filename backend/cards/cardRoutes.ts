/*
 * Answers requests about single cards, from reading and locking to pricing and selling, and lists
 * the cards of one play or performance. Price questions and sales both go through forSale, which
 * checks the ids and gathers the cards, their total price and any objection. The routes for one
 * card wrap its id in an array and so share the bulk path. Cards are destroyed and money is booked
 * only after the objection has been ruled out.
 */
import { sumBy } from 'es-toolkit';
import type { EntityCard } from '../../src/api/records/cards';
import type { Id, RefusableAnswer } from '../../src/api/records/common';
import type { QuickSellInfo } from '../../src/api/records/marketplace';
import type { Account } from '../accounts/Account';
import { Balances } from '../currency/Balances';
import { pageAfter } from '../paging';
import { Refusal } from '../server/Refusal';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { counted, withCommas } from '../wording';
import { type Card, worthOf } from './Card';
import { Cards } from './Cards';
import { setKeyOf } from './setKeyOf';

type Sale = { cardIds: Id[] };

const pageSize = 10;
const mostInOneSale = 100;

/** What the house pays: well under what another collector would. */
const quickSellPriceOf = (card: Card) => Math.ceil(worthOf(card) / 2);

/** One card's page, its lock and its sale, and the cards of a play or a performance. */
export function cardRoutes(route: Route, world: World): void {
  const cards = world.of(Cards);

  // The ids come from the request, hence unknown. A bad list or an id without a card throws, but
  // an objection is returned, because saleInfo turns it into a 403 and sell into an answer with
  // success false.
  function forSale(account: Account, ids: unknown) {
    if (!Array.isArray(ids) || ids.length < 1 || ids.length > mostInOneSale)
      throw new Refusal(400, `You can sell 1 to ${mostInOneSale} cards at a time.`);
    const chosen = ids.map((id: Id) => {
      const card = cards.find(id);
      if (!card) throw new Refusal(400, 'There is no such card.');
      return card;
    });
    // Each card is halved and rounded up before the sum, so two cards worth 5 each bring 3 + 3 =
    // 6, not 5.
    return { chosen, price: sumBy(chosen, quickSellPriceOf), objection: cards.objection(account, chosen) };
  }

  function saleInfo(account: Account, ids: unknown): { info: QuickSellInfo } {
    const { chosen, price, objection } = forSale(account, ids);
    if (objection) throw new Refusal(403, objection);
    const which = chosen.length === 1 ? 'this card' : `these ${chosen.length} cards`;
    // Chosen cards with an indexTagId each fill a slot of the collection; the warning is left out
    // when there are none.
    const slots = chosen.filter(({ indexTagId }) => indexTagId).length;
    const loss = slots > 0 ? ` That empties ${counted(slots, 'slot')} of your collection.` : '';
    return {
      info: { text: `Sell ${which} for Zib?${loss} It cannot be undone.`, amountDisplay: withCommas(price) },
    };
  }

  function sell(account: Account, ids: unknown): RefusableAnswer {
    const { chosen, price, objection } = forSale(account, ids);
    if (objection) return { success: false, message: objection };
    const sold = counted(chosen.length, 'card');
    // Destroyed cards meet an objection the next time, so a repeated request is not paid again.
    // There is no await between the check and the booking, so no other request can come between
    // them.
    cards.destroy(account, chosen);
    world.of(Balances).book(account, price, `Quick sold ${sold}`);
    return { success: true, message: `Sold ${sold} for ${withCommas(price)} Zib` };
  }

  route('GET /collectingcards/:cardId', ({ params, viewer }): { card: EntityCard } => ({
    card: cards.record(cards.asked(params.cardId), viewer),
  }));

  route(
    'GET /collectingcards/:entityType/entityId/:entityId',
    ({ params: { entityType, entityId }, query, viewer }): { cards: EntityCard[] } => {
      // setKeyOf finds the rest of the key, since the path names only the type and the id. For a
      // visitor without an account, the "owned" view is empty.
      const oldestFirst = cards
        .mintedFrom({ ...setKeyOf(world, entityType, entityId), entityType, entityId })
        .filter(({ owner }) => query.view !== 'owned' || owner === viewer)
        .sort((one, other) => one.createdAt.localeCompare(other.createdAt));
      // Any view but "oldest" comes newest first, "owned" included. reverse works in place, but on
      // the new array that filter made, so the list from mintedFrom keeps its order.
      const ordered = query.view === 'oldest' ? oldestFirst : oldestFirst.reverse();
      return { cards: pageAfter(ordered, query.offset, pageSize).map((card) => cards.record(card, viewer)) };
    },
  );

  route('PUT /collecting/:cardId/untouchable', ({ params, account }): RefusableAnswer => {
    // With the account passed along, somebody else's card is refused. The card's page passes none,
    // so anyone can read it.
    const card = cards.asked(params.cardId, account);
    if (card.isHeld) return { success: false, message: 'That card is on the marketplace.' };
    // The request names no wanted state, so sending it twice restores the old one. The message
    // below reads the card after the change and tells the new state.
    cards.setUntouchable(card, !card.untouchable);
    return {
      success: true,
      message: card.untouchable ? 'Card is untouchable' : 'Card is no longer untouchable',
    };
  });

  route('GET /quicksellcard/:cardId/info', ({ params, account }): { info: QuickSellInfo } =>
    saleInfo(account, [params.cardId]),
  );
  route(
    'PUT /quicksellcard/:cardId',
    ({ params, account }): RefusableAnswer => sell(account, [params.cardId]),
  );
  route('POST /quicksellcardsbulkinfo', ({ body, account }): { info: QuickSellInfo } =>
    saleInfo(account, body<Sale>().cardIds),
  );
  route(
    'PUT /quicksellcardsbulk',
    ({ body, account }): RefusableAnswer => sell(account, body<Sale>().cardIds),
  );
}
