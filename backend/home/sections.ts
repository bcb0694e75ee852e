/*
 * Turns a list of matches into the content sections of a page, and collects the reaction records
 * that belong to them. `sectionsOf` gathers the plays and team lines once, builds the candidate
 * sections from them, then drops the empty ones and puts the page's sport on the rest. `usagesIn`
 * takes such sections and asks for the usages of the plays and box scores they hold. Nothing is
 * kept between calls.
 */
import { orderBy, uniqBy } from 'es-toolkit';
import type { EmojiUsageRecord } from '../../src/api/records/content';
import type { ContentSection, PowerRankedPlayer } from '../../src/api/records/home';
import { ActivityEntities, SportTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import type { Match } from '../games/simulator/Match';
import { sportsDayOf } from '../games/sportsDay';
import { News } from '../news/News';
import { Performances } from '../performances/Performances';
import { playableQuickPosts, quickPostsOf } from '../polls/quickPosts';
import { Reactions } from '../reactions/Reactions';
import type { World } from '../World';
import { longestPlays } from './longestPlays';

/**
 * Any other value counts as a team sport, `SportTypes.All` included, so pass the sport of a game
 * or a line and not that of a page.
 */
export const isTeamSport = (sport: SportTypes) => sport !== SportTypes.UFC && sport !== SportTypes.Golf;

/**
 * The best of these games, as the sections of a page. `sport` is where "View more" leads. The power ranking also
 * counts the `earlier` games.
 */
export function sectionsOf(
  world: World,
  sport: SportTypes,
  matches: readonly Match[],
  earlier: readonly Match[] = [],
): ContentSection[] {
  const performances = world.of(Performances);
  const plays = matches.flatMap((match) => world.schedule.shown(match.plays));
  // Two lines for each match that has begun, away before home.
  const teams = matches
    .filter(({ game, plays }) => isTeamSport(game.sport) && plays.length > 0)
    .flatMap((match) => [match.away, match.home].map((side) => performances.ofTeam(match, side)));
  const today = sportsDayOf(Date.now());
  // One match of today's sports day is enough. It is passed on to the news, and puts the playable
  // polls ahead of those of the matches.
  const isCurrent = matches.some(({ game }) => game.day === today);

  // The order here is the order on the page, as the filter and the map below both keep it.
  const sections: ContentSection[] = [
    { entityType: ActivityEntities.Play, header: 'Top plays', plays: best(plays, 9) },
    {
      entityType: ActivityEntities.PlayerBoxScore,
      header: 'Top performances',
      playerBoxScores: performances.best(matches, 9),
    },
    {
      entityType: ActivityEntities.Ranking,
      header: 'Power ranking',
      players: rankingOf(world, [...matches, ...earlier]),
    },
    {
      entityType: ActivityEntities.News,
      header: 'News',
      news: world.of(News).around(matches, { isCurrent }).slice(0, 9),
    },
    {
      entityType: ActivityEntities.Post,
      header: 'Polls',
      viewMoreDisabled: true,
      posts: [...(isCurrent ? playableQuickPosts(world, sport) : []), ...quickPostsOf(world, matches, 4)],
    },
    // Yards and feet do not compare.
    {
      entityType: ActivityEntities.MetricPlay,
      header: 'From furthest out',
      plays: sport === SportTypes.All ? [] : longestPlays(plays).slice(0, 5),
    },
    {
      entityType: ActivityEntities.TeamBoxScore,
      header: 'Top teams',
      chunkSize: 2,
      teamBoxScores: best(teams, 6),
    },
  ];
  // Looks at every field and not at a named one, so a section of a new kind is kept without a
  // change here as long as its items are in an array. Headers and flags do not count as items.
  const hasItems = (section: ContentSection) =>
    Object.values(section).some((field) => Array.isArray(field) && field.length > 0);
  return sections.filter(hasItems).map((section) => ({ ...section, sport }));
}

/** The `emojiUsages` of an answer with these sections. */
export function usagesIn(
  world: World,
  viewer: Account | undefined,
  sections: readonly ContentSection[],
): EmojiUsageRecord[] {
  const reactions = world.of(Reactions);
  // The defaults stand in for the lists that a section does not have. A section of news or polls
  // thus adds nothing.
  return sections.flatMap(({ plays = [], playerBoxScores = [], teamBoxScores = [] }) => [
    ...reactions.usagesOf(viewer, 'playId', plays),
    ...reactions.usagesOf(viewer, 'playerBoxScoreId', playerBoxScores),
    ...reactions.usagesOf(viewer, 'teamBoxScoreId', teamBoxScores),
  ]);
}

/**
 * A missing or null value sorts as 0, so values of 12, null and -3 stay in that order. `orderBy`
 * makes a new array, and the caller's list keeps its own order for its other uses.
 */
function best<Item extends { value?: number | null }>(items: Item[], count: number): Item[] {
  return orderBy(items, [({ value }) => value ?? 0], ['desc']).slice(0, count);
}

/** Ten players, each by their best game. */
function rankingOf(world: World, matches: readonly Match[]): PowerRankedPlayer[] {
  // Asks for more lines than there are places, since one player may hold several. `uniqBy` keeps
  // the first line of each id: A, A, B becomes A, B with ranks 1 and 2. Fewer than ten players
  // among the thirty lines make a shorter ranking.
  const lines = uniqBy(world.of(Performances).best(matches, 30), ({ player }) => player?.id);
  return lines.slice(0, 10).flatMap(({ id, sport, player, team, value }, index) => {
    if (!player) return [];
    // A fighter's or golfer's "team" is the same face once more.
    const teamAvatar = isTeamSport(sport) ? team?.avatar : undefined;
    // The player's fields are spread first, so the record keeps the player's `id`, and that of the
    // line goes into `playerBoxScoreId`.
    return { ...player, playerBoxScoreId: id, rank: index + 1, value, teamAvatar };
  });
}
