/*
 * Explains one rating by splitting it into the shares that plays had in it. The shares are worked
 * out once, so the listed items and the sums per period rest on the same figures.
 */
import { meanBy, round, sumBy, uniq } from 'es-toolkit';
import type { ValueBreakdown } from '../../src/api/records/boxScores';
import type { Player } from '../directory/Directory';
import type { Match } from '../games/simulator/Match';
import { ratingOf, ratingShares } from '../games/stats/ratingOf';
import type { World } from '../World';

type Rated = readonly Player[];

/** A rating shared out over the plays that made it, beside the average of `peers`. */
export function breakdownOf(
  { schedule }: World,
  match: Match,
  players: Rated,
  peers: readonly Rated[],
): ValueBreakdown {
  const rating = ratingOf(match, players);
  const shares = ratingShares(match, players);
  // A period in which these players have no share still gets its entry, with 0. Without peers the
  // mean is NaN, which becomes 0.
  return {
    items: schedule.shown(shares),
    info: {
      sport: match.game.sport,
      rating,
      averageRating: round(meanBy(peers, (peer) => ratingOf(match, peer)) || 0, 1),
      averageRatingLabel: 'Game average',
    },
    periodInfos: uniq(match.plays.map(({ period }) => period)).map((period) => ({
      period,
      primaryLabel: match.periodName(period),
      displayValue: String(
        round(
          sumBy(shares, (play) => (play.period === period ? play.value : 0)),
          1,
        ),
      ),
    })),
  };
}
