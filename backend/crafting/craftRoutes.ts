/*
 * Lists the crafts of one sport's season and carries out a chosen one. Both routes turn the path
 * into a card set and leave the decision to Crafts; the second resolves the ids to cards before it
 * tries the craft.
 */
import type { CraftingOffers, EntityCard } from '../../src/api/records/cards';
import type { Id } from '../../src/api/records/common';
import { Cards } from '../cards/Cards';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { counted } from '../wording';
import { Crafts } from './Crafts';

export function craftRoutes(route: Route, world: World): void {
  const cards = world.of(Cards);
  const crafts = world.of(Crafts);

  route(
    'GET /collecting/:sport/season/:season/crafting',
    ({ account, params }): { info: CraftingOffers } => ({
      info: crafts.offers(account, cards.set(params)),
    }),
  );

  route(
    'POST /collecting/:sport/season/:season/craft/:craftId',
    ({ account, params, body }): { card: EntityCard; message: string } => {
      // A body without cardIds is treated as one that hands in no cards.
      const given = cards.handedIn(body<{ cardIds: Id[] }>().cardIds ?? []);
      // Path parameters are text, while recipe ids are numbers that count from 1.
      const card = crafts.craft(account, cards.set(params), Number(params.craftId), given);
      return {
        card: cards.record(card, account),
        message: `Added to your collection. ${counted(crafts.leftToday(account), 'craft')} left today.`,
      };
    },
  );
}
