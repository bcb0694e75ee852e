/*
 * Rates each player of both sides who has played, by the match's book, and puts the highest rating
 * first.
 */
import { orderBy } from 'es-toolkit';
import type { Match } from '../games/simulator/Match';
import { ratingOf } from '../games/stats/ratingOf';

/** Those who have played, by their rating. */
export function bestPlayers(match: Match) {
  const rated = [...match.away.players, ...match.home.players]
    .filter((player) => match.book.hasPlayed(player))
    .map((player) => ({ player, rating: ratingOf(match, [player]) }));
  return orderBy(rated, ['rating'], ['desc']);
}
