/*
 * Compares the two teams of a match by their season so far: record, latest form, averages per game
 * and earlier meetings. Each side's lines and totals come from `Seasons`, and the averages pass
 * through the same formatting as a box score.
 */
import { mapValues, round } from 'es-toolkit';
import type { GameTeamComparison, TeamStandings } from '../../../src/api/records/games';
import type { Side } from '../../directory/Directory';
import type { Seasons } from '../../seasons/Seasons';
import { recordText } from '../../seasons/tableOf';
import type { Match } from '../simulator/Match';
import { teamStatValues } from './boxScores';

const lastGames = 5;

/** Before the start: how the two have played this season, on average. */
export function comparisonOf({ game, book, home, away }: Match, seasons: Seasons): GameTeamComparison {
  const figures = seasons.teams({ sport: game.sport });
  const standingsOf = ({ team }: Side): TeamStandings => {
    // A team without games gets empty defaults. With no totals to map, the division by the number
    // of lines below never runs.
    const { lines = [], total = {} } = figures.of(team.id) ?? {};
    return {
      additionalStats: [
        { label: 'Record', display: recordText(lines) },
        { label: `Last ${lastGames}`, display: recordText(lines.slice(-lastGames)) },
      ],
      statValues: teamStatValues(
        game.isTournament ? [] : book.sheet,
        mapValues(total, (sum = 0) => round(sum / lines.length, 1)),
      ),
    };
  };
  // Teams are compared by identity, so both must come from the same directory. The lines run from
  // the oldest, hence the `reverse` that puts the latest meeting first.
  const meetings = figures.of(home.team.id)?.lines.filter(({ opponent }) => opponent === away.team) ?? [];
  return {
    awayTeamStandings: standingsOf(away),
    homeTeamStandings: standingsOf(home),
    previousMeetings: meetings.map((line) => line.game).reverse(),
  };
}
