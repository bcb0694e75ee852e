/*
 * Lets people arrange the cards and passes featured on their profile. Changes search only the
 * signed-in account's rows for the skin that was sent, so nobody reaches the rows of another. The
 * rows live in FeaturedCards, and `shownCard` decides whether a card may be added and what a
 * viewer gets to see. Routes that add or remove a row answer with the new list.
 */
import { sortBy } from 'es-toolkit';
import type { FeaturedCardPriority, FeaturedCardRecord, FeaturedCardRow } from '../../src/api/records/albums';
import type { Id, SuccessAnswer } from '../../src/api/records/common';
import { ActivityEntities } from '../../src/constants/SharedConstants';
import { listOf } from '../listOf';
import { Refusal } from '../server/Refusal';
import type { Route } from '../server/Route';
import { visibleText } from '../visibleText';
import type { World } from '../World';
import { FeaturedCards } from './FeaturedCards';
import { inOrder } from './Shelf';
import { type CardName, shownCard } from './shownCard';

/**
 * Holds for each skin separately, as rows are counted per owner and skin.
 */
const rowLimit = 3;
const cardLimit = 5;

/**
 * One shape for all the bodies here. Each route reads just the fields it needs, and the others may
 * be absent despite their types.
 */
interface Sent {
  skinId: Id | null;
  row: number;
  headerText: string;
  cardId: Id;
  entityType: ActivityEntities;
  rows: FeaturedCardRow[];
  cardPriority: FeaturedCardPriority[];
}

type Rows = SuccessAnswer & { rows: FeaturedCardRow[] };

/**
 * Cards and passes can share a number, so card 7 and pass 7 are told apart by type. A missing
 * isUserPass counts as false, and a type other than UserPass means a card.
 */
const names = (card: CardName, cardId?: Id, type?: ActivityEntities) =>
  card.cardId === Number(cardId) && Boolean(card.isUserPass) === (type === ActivityEntities.UserPass);

export function featuredRoutes(route: Route, world: World): void {
  const featured = world.of(FeaturedCards);

  route(
    'GET /userfeaturedcardrows/:userId',
    ({ params, query }): { rows: FeaturedCardRow[]; rowLimit: number } => ({
      rows: featured.listed(world.accounts.asked(params.userId), query.skinId),
      rowLimit,
    }),
  );

  route('POST /userfeaturedcardrows', ({ account, body }): Rows => {
    const { skinId } = body<Sent>();
    if (featured.of(account, skinId).length >= rowLimit)
      throw new Refusal(400, `A profile has at most ${rowLimit} rows.`);
    featured.add(account, skinId);
    return { success: true, rows: featured.listed(account, skinId) };
  });

  route('DELETE /userfeaturedcardrows', ({ account, body }): Rows => {
    const { skinId, row } = body<Sent>();
    // `asked` refuses an unknown row before the splice. Without that, indexOf could give -1 and
    // the splice would remove the last row of all.
    featured.all.splice(featured.all.indexOf(featured.asked(account, skinId, row)), 1);
    return { success: true, rows: featured.listed(account, skinId) };
  });

  route('PUT /userfeaturedcardrows', ({ account, body }): SuccessAnswer => {
    const { skinId, row, headerText } = body<Sent>();
    const header = visibleText(headerText);
    if (!header) throw new Refusal(400, 'A row needs a name.');
    featured.asked(account, skinId, row).header = header;
    return { success: true };
  });

  route('POST /userfeaturedcardrows/reorder', ({ account, body }): SuccessAnswer => {
    // Each entry names its own skin, and each row is looked up among the account's own before
    // anything moves.
    const order = listOf(body<Sent>().rows).map(({ row, skinId, priority = 0 }) => ({
      id: featured.asked(account, skinId, row).id,
      priority,
    }));
    // Sorts the rows of all people. Those not named get -1 and keep their order among themselves,
    // so other profiles look the same as before.
    featured.all = inOrder(featured.all, order);
    return { success: true };
  });

  route(
    'GET /userfeaturedcards/:userId',
    ({ params, query, viewer }): { cards: FeaturedCardRecord[]; cardLimit: number } => {
      // The row is sought on the profile being viewed; the viewer only affects which cards are
      // shown.
      const row = featured.asked(world.accounts.asked(params.userId), query.skinId, query.row);
      return { cards: featured.recordsOf(row, viewer), cardLimit };
    },
  );

  route('POST /userfeaturedcards', ({ account, body }): SuccessAnswer => {
    const { skinId, row: number, cardId, entityType } = body<Sent>();
    const row = featured.asked(account, skinId, number);
    const card = { cardId: Number(cardId), isUserPass: entityType === ActivityEntities.UserPass };
    // A card that cannot be shown for this account is taken as not its own.
    if (!shownCard(world, account, card)) throw new Refusal(403, 'That card is not yours.');
    // A removal does not name its row.
    if (
      featured.of(account, skinId).some(({ cards }) => cards.some((each) => names(each, cardId, entityType)))
    )
      throw new Refusal(400, 'That card is featured already.');
    // Counts the cards that are shown, not those stored. Of five stored cards, one that has
    // changed hands takes no room, so another still fits.
    if (featured.recordsOf(row, account).length >= cardLimit) throw new Refusal(400, 'That row is full.');
    row.cards.push(card);
    return { success: true };
  });

  route('DELETE /userfeaturedcards', ({ account, body }): SuccessAnswer => {
    const { skinId, cardId, entityType } = body<Sent>();
    // Clears the card from all rows of the skin, and succeeds even if none had it.
    for (const row of featured.of(account, skinId))
      row.cards = row.cards.filter((card) => !names(card, cardId, entityType));
    return { success: true };
  });

  route('PUT /userfeaturedcards', ({ account, body }): SuccessAnswer => {
    const { skinId, cardPriority } = body<Sent>();
    const cards = listOf(cardPriority);
    // Cards that are not named count as 0 and tie with one sent as 0; ties keep their order.
    const priorityOf = (card: CardName) =>
      cards.find(({ cardId, displayType }) => names(card, cardId, displayType))?.priority ?? 0;
    // One list of priorities serves all rows of the skin, but cards are compared only within their
    // row.
    for (const row of featured.of(account, skinId)) row.cards = sortBy(row.cards, [priorityOf]);
    return { success: true };
  });
}
