/*
 * Builds the box scores of a match: the score by period, a record for each team and one for each
 * player. Figures start as the tallies that the match keeps per player; a team's are the sum of
 * its players'. The sheet of the sport then decides which of them are shown, in what order and
 * how. Records of players and teams share a head taken from the game, and are made anew from the
 * current state of the match on each call.
 */
import { intersection, range, union } from 'es-toolkit';
import type {
  PlayerBoxScoreRecord,
  StatValueRecord,
  TeamBoxScoreRecord,
} from '../../../src/api/records/content';
import type { GameBoxScore, PeriodScore } from '../../../src/api/records/games';
import { GameStatuses } from '../../../src/constants/SharedConstants';
import type { Directory, Player, Side } from '../../directory/Directory';
import type { Match } from '../simulator/Match';
import type { Tally } from '../simulator/played';
import { boxScoreIdOf, teamBoxScoreIdOf } from '../simulator/Scorebook';
import {
  addUp,
  fantasyPoints,
  fantasyStatsOf,
  type Stat,
  type StatSheet,
  statText,
} from '../simulator/statSheets';
import { lineupOf, withBadges } from './lineupOf';
import { ratingOf } from './ratingOf';

/**
 * Covers the players who belong to the side in this match, not the whole roster of the team.
 */
export function teamTotal(match: Match, { players }: Side): Tally {
  return addUp(players.map((player) => match.tallyOf(player)));
}

/** Wider cells keep long numbers apart from their neighbours. */
function sizeOf({ type, of }: Stat, tally: Tally): StatValueRecord['size'] {
  if (of) return 'xl';
  return (tally[type] ?? 0) >= 100 ? 'lg' : undefined;
}

/**
 * Also takes tallies that are no sums, such as the averages per game of a comparison.
 */
export function teamStatValues(sheet: StatSheet, tally: Tally): StatValueRecord[] {
  return sheet.map((stat) => {
    const value = tally[stat.type] ?? 0;
    // Undefined for a stat without attempts and 0 when none were made. Both spread to nothing
    // below, which keeps the division from running on zero. Four of nine give "44%" and 0.444.
    const attempts = stat.of && tally[stat.of];
    return {
      type: stat.type,
      label: stat.label,
      displayLabel: stat.name,
      category: stat.category,
      value,
      displayValue: statText(stat, tally),
      size: sizeOf(stat, tally),
      ...(attempts && {
        secondaryValue: `${Math.round((100 * value) / attempts)}%`,
        headToHeadValue: value / attempts,
      }),
    };
  });
}

/**
 * A stat without positions goes to everybody. The value is a number, except for pairs such as
 * "4/9", which are text.
 */
export function playerStatValues(sheet: StatSheet, tally: Tally, { position }: Player): StatValueRecord[] {
  return sheet
    .filter(({ positions }) => positions?.includes(position) ?? true)
    .map((stat) => ({
      type: stat.type,
      label: stat.label,
      value: stat.of ? statText(stat, tally) : (tally[stat.type] ?? 0),
      size: sizeOf(stat, tally),
    }));
}

export function gameBoxScoreOf(match: Match): GameBoxScore {
  return {
    periods: periodsOf(match),
    teamBoxScores: [match.away, match.home].map((side) => ({
      ...teamBoxScoreOf(match, side),
      ...lineupOf(match, side),
    })),
  };
}

/** Team by team: those in play, then the others by what they have done, last those who are out. */
export function playerBoxScoresOf(match: Match, directory: Directory): PlayerBoxScoreRecord[] {
  const { book, game } = match;
  const pointsOf = (player: Player) => fantasyPoints(book.sheet, book.totalOf(player));
  // `union` keeps the first appearance of a player, so its order does the sorting: whoever is in
  // play is not listed again among the best, nor anybody of the match again from the roster.
  const players = [match.away, match.home].flatMap((side) => {
    const inPlay = game.status === GameStatuses.InProgress ? match.inPlay(side) : null;
    // `toSorted` leaves the side's own list in its order.
    const best = side.players.toSorted((a, b) => pointsOf(b) - pointsOf(a));
    // Who has come since is no part of a past season's games.
    const isPast = side.players.some(({ isRetired }) => isRetired);
    // Those whom only the roster adds are not among the side's players. `playerBoxScoreOf` takes
    // that as the sign that they are out.
    return union(union(inPlay ?? [], best), isPast ? [] : directory.rosterOf(side.team));
  });
  // The rank in a tournament is simply the place in this list, counted from 1.
  const boxScores = players.map((player, index) => ({
    ...playerBoxScoreOf(match, player),
    bubbleRank: game.isTournament ? index + 1 : null,
  }));
  return withBadges(match, boxScores);
}

export function playerBoxScoreOf(match: Match, player: Player): PlayerBoxScoreRecord {
  const { book, game } = match;
  const side = match.sideOf(player.teamId);
  const total = match.tallyOf(player);
  // -1 for a player of the roster who is not part of this match; he is shown as out.
  const place = side.players.indexOf(player);
  const inPlay = match.inPlay(side);
  const started = match.startersOf(side).includes(player);
  // On the bench: the match knows who is in play, and the player is neither among them nor a
  // starter.
  const isWaiting = inPlay !== null && !started && !inPlay.includes(player);
  const isScheduled = game.status === GameStatuses.Scheduled;
  // A substitute on the bench of a live game counts as not playing until the book has something of
  // him. A starter without a play yet is not marked so before the match is over. Out or scheduled
  // settles it at once.
  const didNotPlay = place < 0 || isScheduled || ((match.isOver || isWaiting) && !book.hasPlayed(player));
  return {
    ...headOf(match, side),
    id: boxScoreIdOf(game, player),
    playerId: player.id,
    player,
    position: player.position,
    started: started && !game.isTournament && side.players.length > 1,
    didNotPlay,
    injuryDisplay: place < 0 ? `Out · ${player.injuryBodyPart}` : null,
    injuryStatus: player.injuryStatus,
    injuryBodyPart: player.injuryBodyPart,
    status: game.status,
    isScheduled,
    numBreakouts: didNotPlay ? 0 : match.periodsBegun,
    isTournament: game.isTournament,
    hideScoreDisplay: game.isTournament,
    tournamentName: game.isTournament ? game.metadata?.title : undefined,
    // A weight class is too long for the corner of a picture.
    positionDisplay: player.position.length <= 3 ? player.position : undefined,
    gameResultLabel: resultOf(match, side),
    value: ratingOf(match, [player]),
    topStats: topStatsOf(book.sheet, total, player.position),
    fantasyStats: fantasyStatsOf(book.sheet, total),
    statValues: didNotPlay ? [] : playerStatValues(book.sheet, total, player),
  };
}

/**
 * Leaves the position out when it asks for the top stats, so the headlines of all positions
 * compete for the three places.
 */
export function teamBoxScoreOf(match: Match, side: Side): TeamBoxScoreRecord {
  const { book, game } = match;
  const total = teamTotal(match, side);
  return {
    ...headOf(match, side),
    id: teamBoxScoreIdOf(game, side.team.id),
    isScheduled: game.status === GameStatuses.Scheduled,
    numBreakouts: match.periodsBegun,
    value: ratingOf(match, side.players),
    topStats: topStatsOf(book.sheet, total),
    statValues: teamStatValues(book.sheet, total),
  };
}

/** The three figures of a card: first those that have something to tell, in the order of the sheet. */
function topStatsOf(sheet: StatSheet, tally: Tally, position?: string): StatValueRecord[] {
  const headlines = sheet.filter(
    ({ isHeadline, positions }) => isHeadline && (!position || !positions || positions.includes(position)),
  );
  // Pairs count by their attempts, as in `statLine`, so a player who missed every shot still has
  // something to tell.
  const told = headlines.filter(({ type, of }) => tally[of ?? type]);
  // Headlines at zero fill up the places that are left. With only points and blocks in a
  // basketball tally this gives points, blocks, rebounds.
  const top = union(told, headlines).slice(0, 3);
  // Intersecting from the headlines brings back the order of the sheet: points, rebounds, blocks.
  return intersection(headlines, top).map((stat) => ({
    type: stat.type,
    label: stat.unit ?? stat.label.toLowerCase(),
    value: stat.of ? statText(stat, tally) : (tally[stat.type] ?? 0),
  }));
}

/**
 * Null until the match is over, and for tournaments at any time. A finished match without a leader
 * is a tie.
 */
function resultOf({ isOver, leader, game }: Match, side: Side): string | null {
  if (!isOver || game.isTournament) return null;
  if (!leader) return 'T';
  return leader === side ? 'W' : 'L';
}

/**
 * The fields that records of teams and players have in common. Callers spread it first and add
 * their own after it.
 */
function headOf({ game }: Match, { team }: Side) {
  const {
    sport,
    season,
    seasonType,
    day,
    dateTime,
    homeTeamId,
    awayTeamId,
    homeTeam,
    awayTeam,
    homeTeamScore,
    awayTeamScore,
  } = game;
  const sides = { homeTeamId, awayTeamId, homeTeam, awayTeam, homeTeamScore, awayTeamScore };
  return { sport, season, seasonType, day, dateTime, ...sides, gameId: game.id, teamId: team.id, team };
}

function periodsOf(match: Match): PeriodScore[] {
  const { game, plays } = match;
  const played = plays.map(({ period }) => period);
  // The regular periods come first, so they have a column even before they are played. Plays add
  // any beyond them: four periods and a play in the fifth give five columns and the total.
  const columns = union(range(1, match.periods + 1), played).map((period) => ({
    label: match.periodLabel(period),
    awayTeamScore: match.scoreIn(period, match.away),
    homeTeamScore: match.scoreIn(period, match.home),
  }));
  return [...columns, { label: 'T', awayTeamScore: game.awayTeamScore, homeTeamScore: game.homeTeamScore }];
}
