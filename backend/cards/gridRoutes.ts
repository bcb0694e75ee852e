/*
 * Tells the client which seasons, kinds, categories and rarities there are to collect, and serves
 * the cards of a collection page by page. The two list routes differ in the cards they start from,
 * a person's or everybody's. Both hand them to pageOf, which narrows and orders them by the query,
 * cuts out a page and makes the records for whoever is asking.
 */
import { capitalize } from 'es-toolkit';
import type { CollectingOverallInfo, CollectionCardInfo, EntityCard } from '../../src/api/records/cards';
import {
  ActivityEntities,
  CollectingCardSources,
  type SportTypes,
} from '../../src/constants/SharedConstants';
import { SportTypeDisplay } from '../../src/constants/sports/SportDisplay';
import { playedSports } from '../games/simulator/createMatch';
import { cardsOfDeal } from '../offers/cardsOfDeal';
import { pageAfter } from '../paging';
import { Seasons } from '../seasons/Seasons';
import type { Asked, Route } from '../server/Route';
import type { World } from '../World';
import { teamWord } from '../wording';
import type { Card } from './Card';
import { Cards } from './Cards';
import { rarities } from './rarities';
import { cardViewOptions, selectCards } from './selectCards';

interface CardPage {
  cards: EntityCard[];
  /**
   * Counts the whole selection and not this page, so a client knows how much there is to load.
   */
  cardCount: number;
}

const pageSize = 20;
const all = { id: 'all', label: 'All' };

/**
 * Takes all the path's parameters but passes on only the three that name a set, so a userId does
 * not get into the key.
 */
const keyOf = ({ sport, season, entityType }: Record<'sport' | 'season' | 'entityType', string>) => ({
  sport: sport as SportTypes,
  season,
  entityType,
});

/** In a sport whose teams are single people, such as fighters, only those are collected. */
export function wordsOf(sport: SportTypes) {
  // A sport without an entry falls back to an empty object: it counts as not team-based, and its
  // plural is "teams".
  const { teamDisplay, pluralTeamDisplay: plural = 'teams' } = SportTypeDisplay[sport] ?? {};
  return {
    isTeamBasedCollectingSport: Boolean(teamDisplay),
    teamDisplay: { plural, capitalized: teamWord(sport) },
  };
}

/**
 * A sport with a teamDisplay of its own gets three kinds. The others get "Players" as a fourth, as
 * there a player and a team are not the same.
 */
function kindsOf(sport: SportTypes) {
  const { isTeamBasedCollectingSport, teamDisplay } = wordsOf(sport);
  return [
    { id: ActivityEntities.Play, label: 'Plays' },
    { id: ActivityEntities.PlayerBoxScore, label: 'Performances' },
    ...(isTeamBasedCollectingSport ? [] : [{ id: ActivityEntities.Player, label: 'Players' }]),
    { id: ActivityEntities.Team, label: capitalize(teamDisplay.plural) },
  ];
}

/** What there is to collect, and a collection's cards as a list. */
export function gridRoutes(route: Route, world: World): void {
  const cards = world.of(Cards);

  // The selection is made before the cut, so with 45 matches and an offset of 40 the page has 5
  // cards and cardCount is 45. Records are made only for the cards on the page.
  function pageOf(among: readonly Card[], { query, viewer }: Pick<Asked, 'query' | 'viewer'>): CardPage {
    const selected = selectCards(world, among, query, viewer);
    return {
      cards: pageAfter(selected, query.offset, pageSize).map((card) => cards.record(card, viewer)),
      cardCount: selected.length,
    };
  }

  route('GET /collecting/:userId/info', ({ params }): { info: CollectingOverallInfo } => {
    world.accounts.asked(params.userId);
    // One list serves every sport, so all of them offer the same seasons.
    const seasons = world.of(Seasons).years.map((id) => ({ id, label: String(id) }));
    return {
      info: {
        sportSeasonMap: Object.fromEntries(playedSports.map((sport) => [sport, seasons])),
        sportEntityTypeMap: Object.fromEntries(playedSports.map((sport) => [sport, kindsOf(sport)])),
      },
    };
  });

  route(
    'GET /collection/:sport/season/:season/entity/:entityType/user/:userId/cards',
    ({ params }): { info: CollectionCardInfo } => {
      const key = keyOf(params);
      const categories = cards.set(key).categories(key.entityType);
      return {
        info: {
          ...wordsOf(key.sport),
          viewOptions: cardViewOptions,
          categoryOptions: [all, ...categories.map(({ id, label }) => ({ id, label }))],
          rarityOptions: [all, ...rarities.map(({ level, label }) => ({ id: level, label }))],
        },
      };
    },
  );

  route(
    'GET /collectingcards/:sport/season/:season/entity/:entityType/user/:userId/cards',
    ({ params, query, viewer }): CardPage => {
      // The owner is the person in the path, and the viewer is whoever asks. Crafting goes by the
      // owner's objections, but the permissions in each record go by the viewer.
      const owner = world.accounts.asked(params.userId);
      // Crafting uses cards up, so it is offered only those that the owner may part with.
      const isOffered = (card: Card) =>
        query.source !== CollectingCardSources.Crafting || !cards.objection(owner, [card]);
      // A deal named by the query takes the place of the owner's cards. As ?? lets only null and
      // undefined through, a deal without cards of this kind gives an empty list and not the
      // owner's collection. The crafting filter applies to the owner's cards alone.
      const among =
        cardsOfDeal(world, query)?.filter(({ moment }) => moment.entityType === params.entityType) ??
        cards.of(owner, keyOf(params)).filter(isOffered);
      return pageOf(among, { query, viewer });
    },
  );

  route(
    'GET /collection/:sport/season/:season/entity/:entityType/globalcards',
    ({ params, query, viewer }): CardPage => {
      // The set has cards of more than one kind, so the kind is filtered here.
      const among = cards
        .set(keyOf(params))
        .cards.filter(({ moment }) => moment.entityType === params.entityType);
      return pageOf(among, { query, viewer });
    },
  );
}
