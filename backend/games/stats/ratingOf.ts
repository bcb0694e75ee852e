import { round, sumBy } from 'es-toolkit';
import type { Player } from '../../directory/Directory';
import type { Match } from '../simulator/Match';
import type { Play } from '../simulator/played';

/** The plays that count for a player or a team, oldest first. A catch counts for its passer too. */
export function ratedPlays({ plays, book }: Match, players: readonly Player[]): Play[] {
  return plays.filter((play) =>
    book
      .castOf(play)
      .some(([player, tally], index) => (index === 0 || tally?.cmp) && players.includes(player)),
  );
}

/** Up to 10, from what the plays were worth. A team has to do more for it than one player. */
export function ratingOf(match: Match, players: readonly Player[]): number {
  const worth = sumBy(ratedPlays(match, players), ({ value }) => value) / Math.sqrt(players.length);
  return round(Math.sign(worth) * Math.min(10, Math.sqrt(Math.abs(worth))), 1);
}
