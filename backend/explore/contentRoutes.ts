/*
 * Answers the two overview pages of the explore area: one for a sport, one for the teams and
 * players an account follows. Both load the games of a recent frame through matchesIn, derive
 * sections from those games, and collect the emoji usages from the finished sections. The sport
 * page also carries tags and today's games, while the personal page drops sections that have no
 * rows.
 */
import { orderBy } from 'es-toolkit';
import type { EmojiUsageRecord } from '../../src/api/records/content';
import type { ContentPage, ContentSection } from '../../src/api/records/home';
import type { TagRecord } from '../../src/api/records/stats';
import {
  ActivityEntities,
  GameStatuses,
  PlayFeedViewFrames,
  SportTypes,
} from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { isRookie, rookie } from '../directory/bios';
import type { Player } from '../directory/Directory';
import type { Match } from '../games/simulator/Match';
import { sectionsOf, usagesIn } from '../home/sections';
import { News } from '../news/News';
import { Performances } from '../performances/Performances';
import type { Route } from '../server/Route';
import { tagsOfSport } from '../tags/seedTags';
import type { World } from '../World';
import { favoritesOf } from './favoritesOf';
import { matchesIn } from './matchesIn';

interface Page {
  content: ContentPage;
  emojiUsages: EmojiUsageRecord[];
}

/**
 * Caps the rookies, performances, plays and news of a section alike; the full lists are served by
 * the list routes.
 */
const perSection = 9;

export function contentRoutes(route: Route, world: World): void {
  route(
    'GET /explore/sport/:sport/content',
    async ({ params: { sport }, viewer }): Promise<Page & { tags: TagRecord[] }> => {
      const isAll = sport === SportTypes.All;
      // All sports together are shown for a day, a single sport for a week. The same frame loads
      // the games and is written into the sections, so a list opened from a section can ask for
      // the same span.
      const viewFrame = isAll ? PlayFeedViewFrames.Day : PlayFeedViewFrames.Week;
      const matches = await matchesIn(world, sport, { viewFrame });
      // Sections with news or posts keep their own header and frame. The others get the frame and
      // a label that has to agree with it.
      const items = [...sectionsOf(world, sport, matches), ...topRookies(world, sport, matches)].map(
        (section) =>
          section.news || section.posts
            ? section
            : { ...section, viewFrame, secondaryHeader: isAll ? 'Today' : 'This week' },
      );
      // Across all sports only games in progress are listed, six at most. For one sport the end of
      // the slice is undefined, which keeps the whole day.
      const games = world.schedule
        .gamesToday(sport)
        .filter(({ status }) => !isAll || status === GameStatuses.InProgress)
        .slice(0, isAll ? 6 : undefined);
      return {
        content: { games, items },
        tags: tagsOfSport(sport),
        emojiUsages: usagesIn(world, viewer, items),
      };
    },
  );

  route('GET /explore/foryou', async ({ query: { sport = SportTypes.All }, account }): Promise<Page> => {
    const content = await forYou(world, account, sport);
    return { content, emojiUsages: usagesIn(world, account, content.items) };
  });
}

/** Nothing in the sports in which nobody is one. */
function topRookies(world: World, sport: SportTypes, matches: Match[]): ContentSection[] {
  const playerBoxScores = world.of(Performances).best(matches, perSection, isRookie);
  const { PlayerBoxScore: entityType } = ActivityEntities;
  const section = { entityType, header: 'Top rookies', sport, experience: rookie, playerBoxScores };
  return playerBoxScores.length > 0 ? [section] : [];
}

/** The last week of a person's teams and players. */
async function forYou(world: World, account: Account, sport: string): Promise<ContentPage> {
  const isFavorite = favoritesOf(account);
  // Following a team counts for each of its players. A play without a primary player passes null
  // here and drops out.
  const isFollowed = (player: Player | null) =>
    player && isFavorite({ playerId: player.id, teamId: player.teamId });
  // Sports in which the account follows nothing are left out before any games are loaded. An
  // account without follows ends up with no games and no sections.
  const sports = world.schedule
    .sports(sport)
    .filter((each) => account.user.following.some((follow) => follow.sport === each));
  const week = await Promise.all(
    sports.map((each) => matchesIn(world, each, { viewFrame: PlayFeedViewFrames.Week })),
  );
  // Newest first, and kept if either side fields a followed player. The slices below rely on this
  // order.
  const matches = orderBy(week.flat(), [({ game }) => game.dateTime], ['desc']).filter(({ away, home }) =>
    [...away.players, ...home.players].some(isFollowed),
  );
  // Games without plays are skipped before the cut, so they take none of the four places. Plays
  // and performances come from these four games, whereas the news and the game list draw on the
  // whole week.
  const latest = matches.filter(({ plays }) => plays.length > 0).slice(0, 4);
  const plays = latest
    .flatMap((match) => world.schedule.shown(match.plays))
    .filter(({ primaryPlayer }) => isFollowed(primaryPlayer));
  const playerBoxScores = world.of(Performances).best(latest, perSection, isFollowed);
  const news = world.of(News).around(matches, { isCurrent: true }).filter(isFavorite);

  // Each section is paired with the rows that decide whether it appears: with no rows, the flatMap
  // at the end turns the pair into nothing. The order here is the order on the page.
  const sections: [rows: unknown[], ContentSection][] = [
    [
      playerBoxScores,
      {
        entityType: ActivityEntities.PlayerBoxScore,
        header: 'Performances',
        playerBoxScores,
      },
    ],
    [
      plays,
      {
        entityType: ActivityEntities.Play,
        header: 'Plays',
        plays: orderBy(plays, ['value'], ['desc']).slice(0, perSection),
      },
    ],
    [
      news,
      {
        entityType: ActivityEntities.News,
        header: 'News',
        news: news.slice(0, perSection),
        sport: sport as SportTypes,
        viewFrame: PlayFeedViewFrames.Favorites,
      },
    ],
  ];
  return {
    games: matches.slice(0, 8).map(({ game }) => game),
    items: sections.flatMap(([rows, section]) => (rows.length > 0 ? section : [])),
  };
}
