/*
 * Answers what the players of one squad did, as a page of plays or a page of box scores. Each
 * route fetches the squad for the asking account, gathers matches of its sport, keeps what belongs
 * to its players and cuts out one page. Reactions are looked up last, for the records on that page
 * alone. The cursor in the query has to carry the same values, in the same order, as the sort key
 * given to pageOf.
 */
import type { EmojiUsageRecord, PlayerBoxScoreRecord, PlayRecord } from '../../src/api/records/content';
import { PlayFeedViews } from '../../src/constants/SharedConstants';
import { matchesIn } from '../explore/matchesIn';
import { showPenalties } from '../games/showPenalties';
import { boxScoreIdOf } from '../games/simulator/Scorebook';
import { ratingOf } from '../games/stats/ratingOf';
import { pageOf, timeOf } from '../paging';
import { Performances } from '../performances/Performances';
import { Reactions } from '../reactions/Reactions';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { Squads } from './Squads';

type Plays = { plays: PlayRecord[]; emojiUsages: EmojiUsageRecord[] };
type BoxScores = { playerBoxScores: PlayerBoxScoreRecord[]; emojiUsages: EmojiUsageRecord[] };

/** What a squad's players have done. */
export function squadListRoutes(route: Route, world: World): void {
  const { schedule } = world;
  const squads = world.of(Squads);

  route('GET /squads/:squadId/plays', async ({ account, params, query }): Promise<Plays> => {
    // Asked before any match is gathered, so somebody else's squad ends the request early.
    const { sport, players } = squads.asked(account, params.squadId);
    const all = (await matchesIn(world, sport, query)).flatMap((match) => schedule.shown(match.plays));
    // A play counts for its primary player alone. The cursor pairs value with creation time, just
    // as the key does.
    const plays = pageOf(
      all.filter(({ primaryPlayerId }) => players.some(({ id }) => id === primaryPlayerId)),
      query.view ?? PlayFeedViews.Recent,
      ({ value, createdAt }) => [value, timeOf(createdAt)],
      [Number(query.beforeValue), timeOf(query.beforeCreatedAt)],
    );
    // This runs on the page and not on every play that matched.
    showPenalties(world, plays);
    return { plays, emojiUsages: world.of(Reactions).usagesOf(account, 'playId', plays) };
  });

  // With a day, as Home asks: all of that day, the best first.
  route('GET /squads/:squadId/performances', async ({ account, params, query }): Promise<BoxScores> => {
    const { sport, players } = squads.asked(account, params.squadId);
    const { day, view = PlayFeedViews.Top } = query;
    const performances = world.of(Performances);
    // A day takes all matches of that day and sets the page size to Infinity below; without one,
    // the query picks the matches and paging applies.
    const matches = day ? schedule.matchesOn(sport, day, Date.now()) : await matchesIn(world, sport, query);
    // Pairs of match and player are paged first, and full records are built just for the pairs
    // that remain. A player who appeared in three matches gives three pairs. Two players of one
    // match share its time and may share a rating, so the box score id is the third part of the
    // key.
    const playerBoxScores = pageOf(
      matches.flatMap((match) =>
        players.filter((player) => match.book.hasPlayed(player)).map((player) => ({ match, player })),
      ),
      view,
      ({ match, player }) => [
        ratingOf(match, [player]),
        timeOf(match.game.dateTime),
        boxScoreIdOf(match.game, player),
      ],
      [Number(query.beforeValue), timeOf(query.beforeDateTime), Number(query.beforeId)],
      day ? Infinity : undefined,
    ).map(({ match, player }) => performances.ofPlayer(match, player));
    return {
      playerBoxScores,
      emojiUsages: performances.usagesOf(account, 'playerBoxScoreId', playerBoxScores),
    };
  });
}
