/*
 * Works out achievements from the cards people own and serves them in two ways: one person's
 * achievements, and the board of everybody who unlocked a given one. Both routes build a Goal and
 * pass it with an owner's cards to progressOf, so a level is the same in either place. Nothing is
 * stored; each request computes everything from the current cards.
 */
import { groupBy, orderBy, sortBy, sumBy } from 'es-toolkit';
import type { LeaderboardUserRecord } from '../../src/api/records/achievements';
import type { CollectionAchievement, CollectionAchievementInfo } from '../../src/api/records/cards';
import type { ActivityEntities } from '../../src/constants/SharedConstants';
import { briefRecord } from '../accounts/Account';
import { type Card, worthOf } from '../cards/Card';
import type { CardSet } from '../cards/CardSet';
import { Cards } from '../cards/Cards';
import type { Category } from '../cards/categories';
import { lookOf, rarities } from '../cards/rarities';
import type { Trait } from '../cards/traits';
import { crestOf } from '../comments/Supporters';
import type { Player, Team } from '../directory/Directory';
import { pageAfter } from '../paging';
import { nameOf } from '../passes/Pass';
import { found } from '../server/found';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { counted, withCommas } from '../wording';
import { inCategory } from './slots';

/** A player or a team within a category. Each trait on a person's cards of it is a level. */
interface Goal {
  /**
   * Compared by identity in progressOf, so it has to be the same object that the moments refer to,
   * not a copy.
   */
  who: Player | Team;
  category: Category & { traits: Trait[] };
}

/**
 * Also the fewest traits that a category needs to appear among the achievements.
 */
const firstLevel = 3;
const pageSize = 20;
const exampleCount = 4;

/**
 * The position field tells a player from a team. A category of 5 traits has 5 levels for both; one
 * of 15 has 8 for a player and 12 for a team.
 */
const maxLevelOf = ({ who, category }: Goal) => Math.min(category.traits.length, 'position' in who ? 8 : 12);

/**
 * Counts different traits, not cards: two cards with the same three traits give level 3. Cards of
 * other categories, players or teams may be passed in and are ignored.
 */
function progressOf(goal: Goal, cards: readonly Card[]) {
  const counting = inCategory(cards, goal.category.id).filter(({ moment }) =>
    [moment.player, moment.team].includes(goal.who),
  );
  const traits = new Set<Trait['id']>();
  let timestamp: string | undefined;
  // Oldest first, so that the loop can tell which card brought each new trait.
  for (const { moment, acquiredAt } of sortBy(counting, ['acquiredAt'])) {
    const before = traits.size;
    for (const { id } of moment.traits) traits.add(id);
    // The moment of the last gain in level. With 8 levels, a card that takes the traits from 7 to
    // 9 still sets it, and later ones don't.
    if (traits.size > before && before < maxLevelOf(goal)) timestamp = acquiredAt;
  }
  const level = Math.min(traits.size, maxLevelOf(goal));
  return { goal, level, timestamp, count: counting.length, worth: sumBy(counting, worthOf) };
}

type Progress = ReturnType<typeof progressOf>;

/**
 * Zero cards give level 0, so such a goal stays locked.
 */
const isUnlocked = ({ level }: Progress) => level >= firstLevel;

/**
 * Level is measured as a share of the highest one: 4 of 5 (0.8) comes before 6 of 12 (0.5). Recent
 * needs a timestamp, which any unlocked progress has.
 */
const views: { id: string; label: string; measure: (progress: Progress) => number }[] = [
  { id: 'level', label: 'Level', measure: ({ level, goal }) => level / maxLevelOf(goal) },
  { id: 'score', label: 'Score', measure: ({ worth }) => worth },
  { id: 'recent', label: 'Recent', measure: ({ timestamp = '' }) => Date.parse(timestamp) },
];

function recordOf(set: CardSet, entityType: string, progress: Progress): CollectionAchievement {
  const { who, category } = progress.goal;
  const maxLevel = maxLevelOf(progress.goal);
  const isExample = !isUnlocked(progress);
  // An example is shown as it would look when just unlocked, at level 3. Its infoLabel still uses
  // the real level: with 1 trait it says that 2 are to go.
  const level = Math.max(progress.level, firstLevel);
  // Spreads the levels over the five rarities: 3 of 12 gives 1.25, so 1, and the highest level
  // gives 5.
  const rarity = Math.max(1, Math.floor((rarities.length * level) / maxLevel));
  return {
    id: `${category.id}-${who.id}`,
    isExample,
    sport: set.sport,
    season: set.season,
    collectingCategoryId: category.id,
    entityType: entityType as ActivityEntities,
    entityId: who.id,
    categoryLabel: category.label,
    entityLabel: nameOf(who),
    valueLabel: withCommas(progress.worth),
    avatarSource: 'position' in who ? `assets/players/default/small/${who.avatar}.webp` : crestOf(who),
    level,
    maxLevel,
    levelLabel: String(level),
    infoLabel: isExample
      ? `${counted(firstLevel - progress.level, 'trait')} to go`
      : counted(progress.count, 'card'),
    timestamp: progress.timestamp,
    isComplete: !isExample && level === maxLevel,
    // Each tile shows another part of the picture.
    design: { background: lookOf(rarity).design.background, top: -24 - (who.id % 7) * 32 },
  };
}

export function achievementRoutes(route: Route, world: World): void {
  const cards = world.of(Cards);

  route(
    'GET /collection/:sport/season/:season/entity/:entityType/user/:userId/achievements',
    ({
      params,
      query,
    }): {
      achievements: CollectionAchievement[];
      hasMore: boolean;
      count: number;
      info: CollectionAchievementInfo;
    } => {
      const set = cards.set(params);
      const owned = cards.of(world.accounts.asked(params.userId), params);
      const categories = set
        .categories(params.entityType)
        .filter(({ traits }) => traits.length >= firstLevel);
      // The owner's own moments are added to those of the set, so a card counts even if its moment
      // isn't in that list.
      const moments = [...set.moments, ...owned.map(({ moment }) => moment)];
      const all = categories
        .filter(({ id }) => !query.collectingCategoryId || id === Number(query.collectingCategoryId))
        .flatMap((category) => {
          const makers = moments.flatMap((each) =>
            each.category.id === category.id ? [each.team, each.player] : [],
          );
          const ofCategory = inCategory(owned, category.id);
          // The Set leaves one goal for each player and team, however many moments they have.
          return [...new Set(makers)].map((who) => progressOf({ who, category }, ofCategory));
        });
      const { measure } = views.find(({ id }) => id === query.view) ?? views[0];
      const unlocked = orderBy(all.filter(isUnlocked), [measure, 'worth'], ['desc', 'desc']);
      // With 45 unlocked, offsets 0 and 20 have more and offset 40 has not. A missing or
      // unreadable offset counts as 0.
      const hasMore = (Number(query.offset) || 0) + pageSize < unlocked.length;
      const nearest = orderBy(
        all.filter((each) => !isUnlocked(each)),
        ['level'],
        ['desc'],
      );
      // Examples follow only on the last page, up to four, those with the highest level first.
      // They aren't part of count.
      const shown = [
        ...pageAfter(unlocked, query.offset, pageSize),
        ...nearest.slice(0, hasMore ? 0 : exampleCount),
      ];
      return {
        achievements: shown.map((each) => recordOf(set, params.entityType, each)),
        hasMore,
        count: unlocked.length,
        info: {
          categoryOptions: [
            { id: 'all', label: 'All' },
            ...categories.map(({ id, label }) => ({ id, label })),
          ],
          viewOptions: views.map(({ id, label }) => ({ id, label })),
          instructions: `Collect ${firstLevel} different traits of one player or team within a category to unlock an achievement. Every further trait is a level.`,
        },
      };
    },
  );

  route(
    'GET /collectingcards/:sport/season/:season/entity/:entityType/category/:categoryId',
    ({ params, query }): { users: LeaderboardUserRecord[] } => {
      const set = cards.set(params);
      const { players, teams } = world.directory;
      // Both lookups go through found, with teams searched before players.
      const goal = {
        category: found(set.categories(params.entityType), params.categoryId, 'category'),
        who: found([...teams.values(), ...players.values()], query.entityId ?? '', 'player or team'),
      };
      // set.cards holds the cards of all owners. A group is never empty, so its first card can
      // name the owner.
      const collectors = Object.values(groupBy(set.cards, ({ owner }) => owner.user.id))
        .map((owned) => ({ owner: owned[0].owner, ...progressOf(goal, owned) }))
        .filter(isUnlocked);
      // Here rank carries the level, not the place on the board; the place is the order of the
      // list.
      const users = orderBy(collectors, ['level', 'worth'], ['desc', 'desc']).map(
        ({ owner, level, worth }) => ({
          ...briefRecord(owner),
          rank: level,
          amount: worth,
        }),
      );
      return { users: pageAfter(users, query.before) };
    },
  );
}
