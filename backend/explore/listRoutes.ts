/*
 * Serves the long lists of the explore area, one page at a time: plays, metric plays,
 * performances, news and ranked players. Most routes load games through matchesIn, flatten them
 * into rows, filter these by the query and cut a page at the cursor the client sends back. The
 * player list works from season rankings instead of games. What the cursor means differs by route,
 * so the fields that place a row and those read from the query have to change together.
 */
import type { OptionRecord } from '../../src/api/records/common';
import type { EmojiUsageRecord, PlayerBoxScoreRecord, PlayRecord } from '../../src/api/records/content';
import type { MetricPlayRecord } from '../../src/api/records/home';
import type { NewsRecord } from '../../src/api/records/news';
import type { PlayerRecord } from '../../src/api/records/stats';
import { PlayFeedViewFrames, PlayFeedViews, RankingTypes } from '../../src/constants/SharedConstants';
import { isRookie, rookie } from '../directory/bios';
import type { Player } from '../directory/Directory';
import { showPenalties } from '../games/showPenalties';
import type { Play } from '../games/simulator/played';
import { boxScoreIdOf } from '../games/simulator/Scorebook';
import { ratingOf } from '../games/stats/ratingOf';
import { longestPlays } from '../home/longestPlays';
import { News } from '../news/News';
import { pageAfter, pageBefore, pageOf, timeOf } from '../paging';
import { Performances } from '../performances/Performances';
import { Reactions } from '../reactions/Reactions';
import { positionOptionsOf } from '../seasons/positionOptionsOf';
import { Seasons } from '../seasons/Seasons';
import type { Asked, Route } from '../server/Route';
import type { World } from '../World';
import { favoritesOf } from './favoritesOf';
import { matchesIn } from './matchesIn';

interface PerformancesPage {
  playerBoxScores: PlayerBoxScoreRecord[];
  emojiUsages: EmojiUsageRecord[];
  positionOptions: OptionRecord[];
}

/**
 * A filter that is not set lets everything pass. Both player ids are looked for in any role: with
 * playerId 5 and secondaryPlayerId 9, a play fits even if 9 is its primary player and 5 its
 * tertiary one. Query values are strings, hence the conversion to numbers.
 */
function fits(play: Play, { playerId, secondaryPlayerId, teamId, playType }: Asked['query']) {
  const cast = [play.primaryPlayer, play.secondaryPlayer, play.tertiaryPlayer];
  return (
    [playerId, secondaryPlayerId].every((id) => !id || cast.some((player) => player?.id === Number(id))) &&
    (!teamId || cast.some((player) => player?.teamId === Number(teamId))) &&
    (!playType || play.type === playType)
  );
}

/**
 * Any experience other than the rookie value narrows nothing.
 */
const isAskedFor = (player: Player, { position, experience }: Asked['query']) =>
  (!position || player.position === position) && (experience !== rookie || isRookie(player));

/** Where "View more" leads. */
export function listRoutes(route: Route, world: World): void {
  const { schedule } = world;

  const playsIn = async (sport: string, query: Asked['query']) => {
    // A game id takes precedence: the sport and the view frame then have no influence on which
    // plays are loaded.
    const matches = query.gameId ? [schedule.numbered(query.gameId)] : await matchesIn(world, sport, query);
    return matches.flatMap((match) => schedule.shown(match.plays));
  };

  route(
    'GET /explore/sport/:sport/plays/:view',
    async ({
      params: { sport, view },
      query,
      viewer,
    }): Promise<{ plays: PlayRecord[]; emojiUsages: EmojiUsageRecord[] }> => {
      // Plays without a primary player appear in the recent view alone; the views ranked by value
      // leave them out.
      const plays = pageOf(
        (await playsIn(sport, query)).filter(
          (play) => (view === PlayFeedViews.Recent || play.primaryPlayer) && fits(play, query),
        ),
        view,
        ({ value, createdAt }) => [value, timeOf(createdAt)],
        [Number(query.beforeValue), timeOf(query.before)],
      );
      showPenalties(world, plays);
      return { plays, emojiUsages: world.of(Reactions).usagesOf(viewer, 'playId', plays) };
    },
  );

  route(
    'GET /explore/sport/:sport/metricplays/:view',
    async ({ params: { sport, view }, query }): Promise<{ plays: MetricPlayRecord[] }> => ({
      plays: pageOf(
        longestPlays(await playsIn(sport, query)),
        view,
        ({ metricValue, createdAt }) => [metricValue, timeOf(createdAt)],
        [Number(query.beforeValue), timeOf(query.before)],
      ),
    }),
  );

  route(
    'GET /explore/sport/:sport/playerboxscores/:view',
    async ({ params: { sport, view }, query, viewer }): Promise<PerformancesPage> => {
      const performances = world.of(Performances);
      // One line for each player who took part, on either side, still paired with the match
      // because the rating and the record both need it.
      const lines = (await matchesIn(world, sport, query)).flatMap((match) =>
        [...match.away.players, ...match.home.players]
          .filter((player) => match.book.hasPlayed(player) && isAskedFor(player, query))
          .map((player) => ({ match, player })),
      );
      // Ties in rating are broken by box score id, so before is an id here and not a time. All
      // lines are rated to find their places, but records are built just for those on the page.
      const playerBoxScores = pageOf(
        lines,
        view,
        ({ match, player }) => [ratingOf(match, [player]), boxScoreIdOf(match.game, player)],
        [Number(query.beforeValue), Number(query.before)],
      ).map(({ match, player }) => performances.ofPlayer(match, player));
      return {
        playerBoxScores,
        emojiUsages: performances.usagesOf(viewer, 'playerBoxScoreId', playerBoxScores),
        positionOptions: positionOptionsOf(sport),
      };
    },
  );

  route(
    'GET /explore/sport/:sport/news/:view',
    async ({ params: { sport }, query, viewer }): Promise<{ news: NewsRecord[] }> => {
      // The games are those of the past week whatever frame is asked for; the frame in the query
      // only decides whether favorites narrow the news.
      const news = world
        .of(News)
        .around(await matchesIn(world, sport, { viewFrame: PlayFeedViewFrames.Week }), { isCurrent: true })
        .filter(({ type }) => !query.type || type === query.type);
      const isFavorites = query.viewFrame === PlayFeedViewFrames.Favorites;
      // A guest follows nobody, so the favorites frame gives them an empty list.
      return { news: pageBefore(isFavorites ? news.filter(favoritesOf(viewer)) : news, query.before) };
    },
  );

  route('GET /explore/sport/:sport/players', ({ params, query }): { players: PlayerRecord[] } => {
    const seasons = world.of(Seasons);
    // The three lists of ids follow the order of the rankings array, and the destructuring below
    // must keep to it.
    const [week, month, season] = [RankingTypes.Tertiary, RankingTypes.Secondary, RankingTypes.Primary].map(
      (ranking) => seasons.rankedLines('players', params, ranking).ranking.map(({ who }) => who.id),
    );
    // The week's ranking sets the order and the pages. An id the directory does not know is
    // dropped after the page is cut, so a page can come out shorter.
    const players = pageAfter(week, query.before).flatMap((id) => {
      const player = world.directory.players.get(id);
      // Ranks start at 1, and 0 means absent: a player third in the week and missing from the
      // month gets 3 and 0.
      const [tertiaryRanking, secondaryRanking, primaryRanking] = [week, month, season].map(
        (ids) => ids.indexOf(id) + 1,
      );
      return player ? { ...player, rankings: { tertiaryRanking, secondaryRanking, primaryRanking } } : [];
    });
    return { players };
  });
}
