import { round, sumBy } from 'es-toolkit';
import type { Player } from '../../directory/Directory';
import type { Match } from '../simulator/Match';
import type { Play } from '../simulator/played';

/** The plays that count for a player or a team, oldest first. */
export function ratedPlays({ plays }: Match, players: readonly Player[]): Play[] {
  return plays.filter(({ primaryPlayer }) => players.some((player) => player === primaryPlayer));
}

/** Up to 10, from what the plays were worth. A team has to do more for it than one player. */
export function ratingOf(match: Match, players: readonly Player[]): number {
  const worth = sumBy(ratedPlays(match, players), ({ value }) => value) / Math.sqrt(players.length);
  return round(Math.sign(worth) * Math.min(10, Math.sqrt(Math.abs(worth))), 1);
}
