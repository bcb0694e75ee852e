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

/** The plays behind a rating, each with its part of that as its value. */
export function ratingShares(match: Match, players: readonly Player[]): Play[] {
  const rating = ratingOf(match, players);
  const plays = ratedPlays(match, players).filter(({ value }) => value !== 0);
  const worth = sumBy(plays, ({ value }) => value);
  return plays.map((play) => ({ ...play, value: rating ? (play.value * rating) / worth : play.value }));
}
