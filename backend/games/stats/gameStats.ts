/*
 * Answers requests for a game's statistics and keeps listeners of the live topic up to date while
 * it is played. The stats route, the socket's first message and each push all take their core from
 * statsOf, so the three agree on what a scheduled or a tournament game contains. The route then
 * adds what only a page needs, such as venue details, a comparison before the start and, for golf,
 * a leaderboard and a cut line. Pushes hang on the schedule's "played" event, so pushStats has to
 * run once before any update goes out.
 */
import { kebabCase } from 'es-toolkit';
import type { ShotRecord } from '../../../src/api/records/boxScores';
import type { TournamentLeader } from '../../../src/api/records/gameDetails';
import type { GameLineupInfo, GameStats, GameStatsMetadata } from '../../../src/api/records/games';
import { AllEmojis } from '../../../src/constants/Emojis';
import {
  ActivityEntities,
  GameStatsSocketEvents,
  GameStatuses,
  SocketTypes,
} from '../../../src/constants/SharedConstants';
import { Comments } from '../../comments/Comments';
import type { Directory } from '../../directory/Directory';
import { Random } from '../../Random';
import { seatsOf } from '../../seasons/leagues';
import { Seasons } from '../../seasons/Seasons';
import type { LiveType } from '../../server/LiveType';
import { Refusal } from '../../server/Refusal';
import type { Route } from '../../server/Route';
import type { World } from '../../World';
import { withCommas } from '../../wording';
import type { Match } from '../simulator/Match';
import { BaseballMatch } from '../simulator/sports/BaseballMatch';
import { GolfMatch } from '../simulator/sports/GolfMatch';
import { gameBoxScoreOf, playerBoxScoresOf } from './boxScores';
import { comparisonOf } from './comparisonOf';
import { figuresOf } from './figuresOf';
import { hasLineups } from './lineupOf';
import { shotsOf } from './shotsOf';

/** Only a tournament's field comes in pages. */
const pageSize = 40;
const prizePlaces = 30;

export function statsRoutes(route: Route, world: World): void {
  const { schedule, directory } = world;
  route('GET /games/:gameId/sport/:sport/stats', ({ params, query }): GameStats => {
    const match = schedule.asked(params);
    const all = statsOf(match, directory);
    const isTournament = match instanceof GolfMatch;
    // A missing or unreadable position becomes NaN and falls back to 0, the first page. For a
    // field of 100, position 40 leaves 60 rows, of which 40 are sent and hasMorePlayerBoxScores is
    // true; position 80 leaves 20, and it is false.
    const rest = all.playerBoxScores.slice(Number(query.playerBoxScoresBeforePosition) || 0);
    const page = isTournament ? rest.slice(0, pageSize) : rest;
    return {
      ...all,
      playerBoxScores: page,
      hasMorePlayerBoxScores: page.length < rest.length,
      metadata: metadataOf(match),
      gameTeamComparison:
        match.game.status === GameStatuses.Scheduled ? comparisonOf(match, world.of(Seasons)) : null,
      leaderboard: isTournament ? leaderboardOf(world, match) : [],
      cutLine: isTournament
        ? { index: match.cutIndex(prizePlaces), displayText: 'Cut for the season final' }
        : null,
    };
  });

  route('GET /games/:gameId/sport/:sport/gamelineup', ({ params }): { gameLineupInfo: GameLineupInfo } => {
    const match = schedule.asked(params);
    // The check also narrows the type, and it refuses a soccer game that is still too far from its
    // kick-off, not just other sports.
    if (!hasLineups(match)) throw new Refusal(404, `Game ${match.game.id} has no lineups`);
    // Without team box scores, both sides are undefined rather than the destructuring failing.
    const [awayBoxScore, homeBoxScore] = gameBoxScoreOf(match).teamBoxScores ?? [];
    const playerBoxScores = playerBoxScoresOf(match, directory);
    return { gameLineupInfo: { game: match.game, awayBoxScore, homeBoxScore, playerBoxScores } };
  });

  route('GET /games/:gameId/sport/:sport/shotchart', ({ params }): { shots: ShotRecord[] } => ({
    shots: shotsOf(schedule.asked(params)),
  }));
}

/**
 * The topic is the numeric game id, the same one that pushStats sends to. If the two differed,
 * listeners would get the first message and nothing after it.
 */
export const gameStatsLive: LiveType<'GameStats'> = {
  topic: ({ schedule }, { query }) => schedule.asked(query).game.id,
  initialData: ({ schedule, directory }, { query }) => statsOf(schedule.asked(query), directory),
};

export function pushStats(world: World): void {
  const { schedule, directory, live } = world;
  schedule.events.on('played', (game) => {
    const audience = { topic: game.id };
    // Working out the statistics goes through the whole match, so it is skipped for a game that
    // nobody is listening to.
    if (!live.isHeard(SocketTypes.GameStats, audience)) return;
    const match = schedule.numbered(game.id);
    // All of them: a correction can take a play away from a player whom it no longer names.
    const stats = statsOf(match, directory);
    // The ids in the order of the box scores, so that a client that merges the update into rows it
    // holds can still sort them.
    const playerBoxScorePriority = stats.playerBoxScores.map(({ id }) => id);
    live.send(SocketTypes.GameStats, audience, GameStatsSocketEvents.Updated, {
      ...stats,
      playerBoxScorePriority,
    });
    // The leaderboard goes out as a second message, after the box scores, and for golf alone.
    if (!(match instanceof GolfMatch)) return;
    const leaderboard = leaderboardOf(world, match);
    // An object with numeric keys loses the order of the leaders, so their places travel
    // separately. The leader has place 0 in sortOrder.
    live.send(SocketTypes.GameStats, audience, GameStatsSocketEvents.LeaderboardUpdated, {
      updatedPlayers: Object.fromEntries(leaderboard.map((leader) => [leader.playerId, leader])),
      sortOrder: Object.fromEntries(leaderboard.map(({ playerId }, place) => [playerId, place])),
    });
  });
}

function statsOf(
  match: Match,
  directory: Directory,
): Pick<GameStats, 'stats' | 'gameBoxScore' | 'playerBoxScores'> {
  const playerBoxScores = playerBoxScoresOf(match, directory);
  // Before the start there are no figures to show. Only a game with lineups already gets a game
  // box score, and the others get null.
  if (match.game.status === GameStatuses.Scheduled) {
    return { playerBoxScores, gameBoxScore: hasLineups(match) ? gameBoxScoreOf(match) : null, stats: {} };
  }
  // A tournament's two sides only divide its field: they have nothing to compare.
  const gameBoxScore = match.game.isTournament ? {} : gameBoxScoreOf(match);
  return { playerBoxScores, gameBoxScore, stats: figuresOf(match) };
}

function leaderboardOf(world: World, { leaderboard, game: { sport } }: GolfMatch): TournamentLeader[] {
  return leaderboard.map((leader) => {
    // Comments on a leader are counted under the box score, not the player, so each tournament has
    // its own count. The id has to be a string here.
    const subject = {
      entityType: ActivityEntities.PlayerBoxScore,
      entityId: String(leader.playerBoxScoreId),
      sport,
    };
    return { ...leader, commentCount: world.of(Comments).count(subject) };
  });
}

function metadataOf(match: Match): GameStatsMetadata {
  const { game } = match;
  const { channel, homeTeam, metadata, id, status } = game;
  // A team without a known number of seats is taken to have 20,000.
  const seats = seatsOf(homeTeam) ?? 20_000;
  // Seeding with the game id gives the same crowd on every request. It lies between 70 and 100
  // percent of the seats: with 20,000 seats and a draw of 0.5, the share is 0.85 and the label
  // says 17,000.
  const crowd = withCommas(Math.round(seats * (0.7 + 0.3 * new Random(id).next())));
  const ground = match instanceof BaseballMatch ? match.park.name : `Home of ${homeTeam.name}`;
  // The first subtitle fragment wins. Failing that, a game without team tabs gets the fixed arena,
  // and others the ball park or the home team's ground.
  const venue = metadata?.subtitleFragments?.[0] ?? (game.teamTabsDisabled ? 'Harbor Arena' : ground);
  return {
    broadcasts: channel ? [{ details: channel, label: 'National' }] : [],
    attributions: channel ? [`assets/broadcasters/${kebabCase(channel)}.webp`] : [],
    details: [
      { emojiId: AllEmojis.Pin, label: venue },
      ...(status === GameStatuses.Scheduled
        ? []
        : [{ emojiId: AllEmojis.Eyes, label: `Attendance: ${crowd}` }]),
    ],
  };
}
