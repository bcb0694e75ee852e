/*
 * Folds the scoring plays of a game, in order, into runs by one team and keeps the long ones.
 */
import type { Game, Play } from './played';

interface Run {
  home: number;
  away: number;
  first: Play;
  last: Play;
}

const leastPoints = 8;

/** The stretches in which one team scored at least eight points without an answer. */
export function scoringRuns(game: Game, plays: readonly Play[]): Run[] {
  const runs: Run[] = [];
  for (const play of plays.filter(({ points }) => points > 0)) {
    // Points by the other team open a new run: 5 and 4, then 2 in answer, give 9 and 2.
    if (runs.at(-1)?.last.teamId !== play.teamId) runs.push({ home: 0, away: 0, first: play, last: play });
    const run = runs[runs.length - 1];
    run[play.teamId === game.homeTeamId ? 'home' : 'away'] += play.points;
    run.last = play;
  }
  return runs.filter(({ home, away }) => home + away >= leastPoints);
}

/** "Q3 4:12". */
export function whenOf({ display: { clock } }: Play): string {
  return `${clock?.period} ${clock?.time ?? ''}`.trim();
}
