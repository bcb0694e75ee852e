/*
 * Shows which cards a person can combine into one of a higher prestige level, and combines them.
 * The first three routes only read: a summary for a level, a paged list of kinds by how many
 * copies are there, and the copies of one kind. The last two create, either from cards that the
 * person picked or from every set that is ready. Which copies belong together is decided by
 * Prestige, and Cards turns the results into records for the app.
 */
import type {
  CardPrestigeInfo,
  PrestigeCreationInfo,
  PrestigedCard,
  PrestigePossibilities,
} from '../../src/api/records/cards';
import type { Id, RefusableAnswer } from '../../src/api/records/common';
import { kindOf } from '../cards/Card';
import { Cards } from '../cards/Cards';
import { rarityOf } from '../cards/rarities';
import { pageAfter } from '../paging';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { counted } from '../wording';
import { copiesPerPrestige, Prestige, prestigeLevels } from './Prestige';

const pageSize = 8;

/**
 * The order matters: the first view is the fallback for an unknown name, and the summary picks its
 * default view by index.
 */
const views = [
  {
    id: 'ready',
    label: 'Ready',
    // With three copies per prestige, 3 or more fit here.
    fits: (count: number) => count >= copiesPerPrestige,
    emptyMessage: `Collect ${copiesPerPrestige} copies of a card to prestige it.`,
  },
  {
    id: 'close',
    label: 'One away',
    // Exactly 2 of 3 copies fit, so a kind is never in both views.
    fits: (count: number) => count === copiesPerPrestige - 1,
    emptyMessage: 'No card is one copy away yet.',
  },
];

export function prestigeRoutes(route: Route, world: World): void {
  const cards = world.of(Cards);
  const prestige = world.of(Prestige);

  route(
    'GET /collecting/:sport/season/:season/prestige',
    ({ account, params, query }): { info: CardPrestigeInfo } => {
      // The query holds text, and card.prestige is compared with ===, so without the conversion no
      // card would match.
      const level = Number(query.level);
      // Two different counts: ready is how many cards of this level could be made now, owned how
      // many the person has at it already.
      const ready = prestige.sets(account, params, level).length;
      const owned = cards.of(account, params).filter((card) => card.prestige === level).length;
      return {
        info: {
          label: 'Prestige',
          levelOptions: prestigeLevels.map((id) => ({ id, label: `Level ${id}` })),
          subLabel: `Combine ${copiesPerPrestige} copies of a card into one of the next level.`,
          countLabel: `${counted(ready, 'card')} ready to create`,
          secondaryCountLabel: `${owned} owned`,
          defaultView: views[ready > 0 ? 0 : 1].id,
        },
      };
    },
  );

  route(
    'GET /collecting/:sport/season/:season/possibilities',
    ({ account, params, query }): { info: PrestigePossibilities } => {
      const { fits, emptyMessage } = views.find(({ id }) => id === query.view) ?? views[0];
      // Each kind is a list of its copies, so its length is the number of copies. Filtering comes
      // before paging; the other way round, a page could come out short or empty while later kinds
      // still fit.
      const kinds = prestige.kinds(account, params, Number(query.level)).filter(({ length }) => fits(length));
      return {
        info: {
          possibilities: pageAfter(kinds, query.before, pageSize).map((copies) => ({
            id: kindOf(copies[0]),
            card: cards.record(copies[0], account),
            count: copies.length,
          })),
          detailDisplay: `${params.sport} ${cards.set(params).season}`,
          emptyMessage,
          cardsRequiredToPrestige: copiesPerPrestige,
          viewOptions: views.map(({ id, label }) => ({ id, label })),
          prestigeAllEnabled: true,
        },
      };
    },
  );

  route('GET /collecting/:cardId/prestige', ({ account, params, query }): { info: PrestigeCreationInfo } => ({
    info: {
      cards: prestige
        .copiesOf(account, params.cardId, Number(query.level))
        .map((card) => cards.record(card, account)),
      cardsRequiredToPrestige: copiesPerPrestige,
      instructions: `These ${copiesPerPrestige} cards will become one Prestige ${query.level} card.`,
      disabledMessage: `Select ${copiesPerPrestige} cards to combine.`,
    },
  }));

  // A missing list of ids becomes an empty one. The record is made after create has returned, so
  // it shows the new card and none of those that went in.
  route('POST /collecting/prestige', ({ account, body }): PrestigedCard => {
    const { cardIds = [], level } = body<{ cardIds: Id[]; level: number }>();
    const card = prestige.create(account, cards.handedIn(cardIds), Number(level));
    return {
      card: cards.record(card, account),
      successInfo: {
        header: `Prestige ${card.prestige} created`,
        subHeader: `${rarityOf(card.rarity).label} ${card.moment.player.displayName}, mint #${card.mintNumber}`,
      },
    };
  });

  route(
    'POST /collecting/:sport/season/:season/prestige/startall',
    ({ account, params, body }): RefusableAnswer => {
      const level = Number(body<{ level: number }>().level);
      // Each set becomes one card, so the length of the result is the number of cards made. The
      // sets are all gathered before the first one is combined.
      const made = prestige
        .sets(account, params, level)
        .map((copies) => prestige.create(account, copies, level));
      // Having nothing to combine is answered as success: false with a message, not thrown as a
      // refusal.
      if (made.length === 0) return { success: false, message: 'None of your cards is ready to prestige.' };
      return { success: true, message: `${counted(made.length, `Prestige ${level} card`)} created` };
    },
  );
}
