/*
 * Finds a player's longest scoring streak within one team's plays, and returns null if it is worth
 * fewer than five points.
 */
import { maxBy } from 'es-toolkit';
import type { PlayerRun } from '../../../src/api/records/games';
import type { Player, Side } from '../../directory/Directory';
import type { Play } from '../simulator/played';
import { whenOf } from '../simulator/scoringRuns';

const leastPoints = 5;

/** The most points in a row that one player scored for the team. */
export function playerRunOf(plays: readonly Play[], { team }: Side): PlayerRun | null {
  const streaks: { player: Player; points: number; last: Play }[] = [];
  for (const play of plays) {
    const { primaryPlayer: player, points } = play;
    if (!player || points === 0 || play.teamId !== team.id) continue;
    const before = streaks.at(-1);
    // Each score adds an entry with the streak so far. Baskets of 2 and 3 by one player give 2,
    // then 5; a teammate's score in between starts again, while the opponents' scores are skipped
    // and break nothing.
    streaks.push({ player, last: play, points: points + (before?.player === player ? before.points : 0) });
  }
  const best = maxBy(streaks, ({ points }) => points);
  if (!best || best.points < leastPoints) return null;
  return {
    playerId: best.player.id,
    player: best.player,
    run: `${best.points} pts`,
    display: whenOf(best.last),
  };
}
