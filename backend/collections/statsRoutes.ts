/*
 * Builds the statistics page of one person's collection and the longer ranking of players or teams
 * behind it. categoriesOf assembles the blocks of the page in display order, and takes its two
 * short rankings from topEntities, which the second route also uses. All figures are computed from
 * the owner's cards of one sport and season; only the collector's rank needs everybody's cards.
 */
import { groupBy, orderBy, sumBy } from 'es-toolkit';
import type { CollectionEntity, CollectionStatCategory } from '../../src/api/records/cards';
import type { OptionRecord } from '../../src/api/records/common';
import { ActivityEntities } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { type Card, worthOf } from '../cards/Card';
import type { SetKey } from '../cards/CardSet';
import { Cards } from '../cards/Cards';
import { rarities } from '../cards/rarities';
import { standingOf, standingsOf } from '../karma/standingsOf';
import { pageAfter } from '../paging';
import { nameOf } from '../passes/Pass';
import { Passes } from '../passes/Passes';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { withCommas } from '../wording';
import { scoreOf } from './slots';

const { Play, PlayerBoxScore, Player, Team } = ActivityEntities;

/**
 * Rounded for display only. Rankings compare the exact sums.
 */
const figure = (number: number) => withCommas(Math.round(number));
const emptyLabel = 'No cards yet';

/** What players and teams are ranked by; the first is the default. */
const measures = [
  {
    id: 'boostvalue',
    label: 'Rating',
    icon: 'rocket',
    legend: 'The ratings of the cards, added up',
    // Ratings can offset each other if some are negative, so more cards needn't mean a higher sum.
    of: (cards: Card[]) => sumBy(cards, ({ moment }) => moment.value),
  },
  { id: 'count', label: 'Cards', icon: 'cards', legend: 'Cards', of: (cards: Card[]) => cards.length },
  {
    id: 'energy',
    label: 'Energy',
    icon: 'lightning',
    legend: 'Crafting energy',
    // Counts cards outside slots as well, unlike scoreOf.
    of: (cards: Card[]) => sumBy(cards, worthOf),
  },
];

function topEntities(world: World, owner: Account, key: SetKey, entityType: string, sort?: string) {
  // Any type but Team is treated as Player, here and in the record below.
  const whoOf = ({ moment }: Card) => (entityType === Team ? moment.team : moment.player);
  // An unknown or missing sort gives Rating. The chosen measure becomes the primary value, and the
  // other two follow in their listed order.
  const first = measures.find(({ id }) => id === sort) ?? measures[0];
  const others = measures.filter((measure) => measure !== first);
  const { sport, season } = key;
  // One group for each player or team with at least one card, so cards[0] below is there and
  // speaks for its whole group.
  const groups = Object.values(
    groupBy(world.of(Cards).of(owner, { sport, season }), (card) => whoOf(card).id),
  );
  return orderBy(groups, [first.of], ['desc']).map((cards): CollectionEntity => {
    const who = whoOf(cards[0]);
    return {
      id: who.id,
      entityType: entityType === Team ? Team : Player,
      entity: who,
      label: nameOf(who),
      isOwned: Boolean(world.of(Passes).find(owner, who, cards[0].moment.season)),
      ownedIcon: 'pass',
      primaryIcon: first.icon,
      primaryValue: figure(first.of(cards)),
      secondaryIcons: others.map(({ icon }) => icon),
      secondaryValues: others.map(({ of }) => figure(of(cards))),
    };
  });
}

function topCategory(
  header: string,
  entityType: ActivityEntities,
  entities: CollectionEntity[],
): CollectionStatCategory {
  // The order of the legend follows measures, with the pass icon last. It is used only for teams;
  // the block of players has no disclaimer.
  const legend = [
    ...measures.map(({ icon, legend }) => ({ icon, text: legend })),
    { icon: 'pass', text: `Holds the ${entityType === Team ? 'team' : 'player'} card` },
  ];
  // The block shows the first five, while totalCount tells how many there are in all.
  return {
    id: entityType,
    type: 'entityList',
    header,
    headerAction: { type: 'viewMore', label: 'View more', entityType },
    info: {
      items: entities.slice(0, 5),
      totalCount: entities.length,
      emptyLabel,
      disclaimer: entityType === Team ? { legend } : undefined,
    },
  };
}

function categoriesOf(world: World, owner: Account, key: SetKey): CollectionStatCategory[] {
  const set = world.of(Cards).set(key);
  const owned = world.of(Cards).of(owner, key);
  // Counts cards of this owner only; fits may return any value that is true or false in a
  // condition.
  const count = (fits: (card: Card) => unknown) => owned.filter(fits).length;
  // The map is counted as a whole, so slots for plays and for performances are added together.
  const categories = [Play, PlayerBoxScore].flatMap((entityType) => set.categories(entityType));
  // If this is 0, the percentage below is 0 too instead of a division by zero. With 48 slots, 12
  // filled ones give 25.
  const slots = sumBy(categories, ({ traits }) => traits.length);
  // A card with an indexTagId sits in exactly one slot, so counting cards counts filled slots.
  const filled = count(({ indexTagId }) => indexTagId);
  // Every card of the set goes in as an entry of its own, worth 0 if it is in no slot.
  const board = standingsOf(set.cards.map((card) => ({ account: card.owner, amount: scoreOf([card]) })));
  // Undefined for an owner without a standing, in which case the header carries no badge.
  const rank = standingOf(board, owner)?.rank;

  // Makes one page of the bar chart, with a bar for each kind. Someone without cards gets no bars
  // at all, rather than a row of zeros, along with the empty label.
  const page = <Kind extends { label: string }>(
    title: string,
    kinds: readonly Kind[],
    is: (card: Card, kind: Kind) => boolean,
  ) => ({
    title,
    emptyLabel,
    data: (owned.length > 0 ? kinds : []).map((kind) => {
      // Kinds without a card keep their bar, with the value 0.
      const value = count((card) => is(card, kind));
      return { value, displayValue: figure(value), primaryLabel: kind.label };
    }),
  });
  // The right side is whatever the left leaves over, so the two always add up to the number of
  // cards: 12 plays among 30 cards leave 18 performances.
  const split = (leftLabel: string, rightLabel: string, isLeft: (card: Card) => unknown) => ({
    ...{ leftLabel, leftValue: count(isLeft) },
    ...{ rightLabel, rightValue: owned.length - count(isLeft) },
  });
  // Worked out even for an empty collection, but shown only if there are cards.
  const splits = [
    split('Plays', 'Performances', ({ moment }) => moment.entityType === Play),
    split('Home', 'Away', ({ moment }) => moment.team.id === moment.game.homeTeam.id),
  ];

  return [
    {
      id: 'totals',
      type: 'metricsRow',
      header: 'Collection',
      headerRight: rank ? { type: 'labelBadge', label: `#${rank} collector` } : undefined,
      info: {
        values: [
          { displayValue: figure(owned.length), label: 'Cards', labelIcon: 'cards' },
          { displayValue: figure(scoreOf(owned)), label: 'Score', labelIcon: 'trophy' },
          { displayValue: figure(count(({ prestige }) => prestige)), label: 'Prestige', labelIcon: 'crown' },
        ],
      },
    },
    {
      id: 'map',
      type: 'progress',
      header: 'Map',
      subHeaderInfo: {
        type: 'progressBar',
        fillPercentage: slots && (100 * filled) / slots,
        fraction: `${filled}/${slots}`,
        fractionLabel: 'slots filled',
        subtext: 'Only the cards in slots count for the score.',
      },
    },
    topCategory('Top players', Player, topEntities(world, owner, key, Player)),
    topCategory('Top teams', Team, topEntities(world, owner, key, Team)),
    {
      id: 'spread',
      type: 'barChart',
      header: 'Cards',
      info: {
        chart: [
          page('By rarity', rarities, ({ rarity }, { level }) => rarity === level),
          page('By category', set.categories(Play), ({ moment }, { id }) => moment.category.id === id),
        ],
      },
    },
    {
      id: 'splits',
      type: 'compareBars',
      header: 'Splits',
      ...(owned.length > 0
        ? { info: { values: splits } }
        : { subHeaderInfo: { type: 'label', label: emptyLabel } }),
    },
    { id: 'boosters', type: 'boosters', header: 'Boosters' },
  ];
}

/**
 * Holds no data of its owner, so one constant serves everybody.
 */
const ownPacks: CollectionStatCategory = {
  id: 'packs',
  type: 'packs',
  header: 'Packs',
  headerAction: { type: 'packHistory', label: 'History' },
  subHeaderInfo: { type: 'label', label: 'Every pack that you have opened in this season.' },
};

export function statsRoutes(route: Route, world: World): void {
  route(
    'GET /collection/:sport/season/:season/user/:userId/stats',
    ({ params, viewer }): { info: { categories: CollectionStatCategory[] } } => {
      // The viewer is compared with this very account object to decide whether the packs block is
      // added at the end.
      const owner = world.accounts.asked(params.userId);
      return {
        info: {
          categories: [...categoriesOf(world, owner, params), ...(viewer === owner ? [ownPacks] : [])],
        },
      };
    },
  );

  route(
    'GET /collection/:sport/season/:season/entity/:entityType/user/:userId/topentities',
    ({ params, query }): { entities: CollectionEntity[]; sortOptions: OptionRecord[] } => {
      // Ranks everything first and cuts the page afterwards, so each page follows the same order
      // while the cards stay unchanged.
      const entities = topEntities(
        world,
        world.accounts.asked(params.userId),
        params,
        params.entityType,
        query.sort,
      );
      return {
        entities: pageAfter(entities, query.before),
        sortOptions: measures.map(({ id, label }) => ({ id, label })),
      };
    },
  );
}
