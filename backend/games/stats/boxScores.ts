import { range, round, sumBy, union } from 'es-toolkit';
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
import { addUp, fantasyPoints, type StatSheet, statText } from '../simulator/statSheets';

export function teamTotal({ book }: Match, { players }: Side): Tally {
  return addUp(players.map((player) => book.totalOf(player)));
}

export function teamStatValues(sheet: StatSheet, tally: Tally): StatValueRecord[] {
  return sheet.map((stat) => {
    const value = tally[stat.type] ?? 0;
    const attempts = stat.of && tally[stat.of];
    return {
      type: stat.type,
      label: stat.label,
      displayLabel: stat.name,
      category: stat.category,
      value,
      displayValue: statText(stat, tally),
      ...(attempts && {
        secondaryValue: `${Math.round((100 * value) / attempts)}%`,
        headToHeadValue: value / attempts,
      }),
    };
  });
}

export function gameBoxScoreOf(match: Match): GameBoxScore {
  return {
    periods: periodsOf(match),
    teamBoxScores: [match.away, match.home].map((side) => teamBoxScoreOf(match, side)),
  };
}

/** Team by team: those in play, then the others by what they have done, last those who are out. */
export function playerBoxScoresOf(match: Match, directory: Directory): PlayerBoxScoreRecord[] {
  const { book, game } = match;
  const pointsOf = (player: Player) => fantasyPoints(book.sheet, book.totalOf(player));
  const players = [match.away, match.home].flatMap((side) => {
    const inPlay = game.status === GameStatuses.InProgress ? match.inPlay(side) : null;
    const best = side.players.toSorted((a, b) => pointsOf(b) - pointsOf(a));
    return union(union(inPlay ?? [], best), directory.rosterOf(side.team));
  });
  return players.map((player, index) => ({ ...playerBoxScoreOf(match, player), bubbleRank: index + 1 }));
}

function playerBoxScoreOf(match: Match, player: Player): PlayerBoxScoreRecord {
  const { book, game } = match;
  const side = match.sideOf(player.teamId);
  const total = book.totalOf(player);
  const place = side.players.indexOf(player);
  const worth = sumBy(match.plays, ({ primaryPlayer, value }) => (primaryPlayer === player ? value : 0));
  return {
    ...headOf(match, side),
    id: boxScoreIdOf(game, player),
    playerId: player.id,
    player,
    position: player.position,
    started: place >= 0 && place < (match.inPlay(side) ?? side.players).length,
    didNotPlay: place < 0 || (match.isOver && !book.hasPlayed(player)),
    injuryDisplay: place < 0 ? `Out · ${player.injuryBodyPart}` : null,
    injuryStatus: player.injuryStatus,
    injuryBodyPart: player.injuryBodyPart,
    isTournament: game.isTournament,
    value: round(Math.sign(worth) * Math.min(10, Math.sqrt(Math.abs(worth))), 1),
    fantasyStats: { default: fantasyPoints(book.sheet, total) },
    statValues: book.sheet
      .filter(({ positions }) => positions?.includes(player.position) ?? true)
      .map((stat) => ({
        type: stat.type,
        label: stat.label,
        value: stat.of ? statText(stat, total) : (total[stat.type] ?? 0),
        ...(stat.of && { size: 'lg' }),
      })),
  };
}

function teamBoxScoreOf(match: Match, side: Side): TeamBoxScoreRecord {
  return {
    ...headOf(match, side),
    id: teamBoxScoreIdOf(match.game, side.team.id),
    statValues: teamStatValues(match.book.sheet, teamTotal(match, side)),
  };
}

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
  const columns = union(range(1, match.periods + 1), played).map((period) => {
    const scoreOf = ({ team }: Side) =>
      sumBy(plays, (play) => (play.period === period && play.team === team ? play.points : 0));
    const scores = played.includes(period) && {
      awayTeamScore: scoreOf(match.away),
      homeTeamScore: scoreOf(match.home),
    };
    return { label: match.periodLabel(period), ...scores };
  });
  return [...columns, { label: 'T', awayTeamScore: game.awayTeamScore, homeTeamScore: game.homeTeamScore }];
}
