import { mapValues, range, round } from 'es-toolkit';
import type { GameTeamComparison, TeamStandings } from '../../../src/api/records/games';
import type { Side } from '../../directory/Directory';
import type { Schedule } from '../Schedule';
import type { Match } from '../simulator/Match';
import { addUp } from '../simulator/statSheets';
import { addDays, sportsDayOf } from '../sportsDay';
import { teamStatValues, teamTotal } from './boxScores';

const daysBack = 5;

/** Before the start: how the two have played in the last days, on average. */
export function comparisonOf({ game, book, home, away }: Match, schedule: Schedule): GameTeamComparison {
  const now = Date.now();
  const recent = range(1, daysBack + 1).flatMap((back) =>
    schedule.matchesOn(game.sport, addDays(sportsDayOf(now), -back), now),
  );
  const gamesOf = ({ team }: Side) =>
    recent.filter((match) => match.isOver && match.sideOf(team.id).team === team);
  const standingsOf = (side: Side): TeamStandings => {
    const matches = gamesOf(side);
    const total = addUp(matches.map((match) => teamTotal(match, match.sideOf(side.team.id))));
    const wins = matches.filter(({ leader }) => leader?.team === side.team).length;
    const losses = matches.filter(({ leader }) => leader && leader.team !== side.team).length;
    return {
      additionalStats: [{ label: `Last ${matches.length}`, display: `${wins}-${losses}` }],
      statValues: teamStatValues(
        game.isTournament ? [] : book.sheet,
        mapValues(total, (sum = 0) => round(sum / matches.length, 1)),
      ),
    };
  };
  return {
    awayTeamStandings: standingsOf(away),
    homeTeamStandings: standingsOf(home),
    previousMeetings: gamesOf(home)
      .filter((match) => gamesOf(away).includes(match))
      .map((match) => match.game),
  };
}
