/*
 * Builds the table of holes for a golf tournament, once for the current round and once for all
 * rounds together. Both sections come from rowsOf, which averages the strokes over par on each
 * hole and derives the single rows and the Out, In and Total rows from those averages.
 */
import { mean, round, sum, sumBy } from 'es-toolkit';
import type { GolfHoles } from '../../../src/api/records/games';
import { withCommas } from '../../wording';
import { type GolfMatch, type Hole, pars, yards } from '../simulator/sports/GolfMatch';

type Section = GolfHoles['sections'][number];

const columnHeaders = ['Hole', 'Par', 'Yards', 'Avg', 'Rank', '+/-'];

/** How hard each hole has played, today and over the whole tournament. */
export function holesOf(match: GolfMatch): GolfHoles {
  const cards = match.field.map((player) => match.roundsOf(player));
  const lastRounds = cards.map((rounds) => rounds[match.periods - 1]);
  return {
    headerLabel: 'Holes',
    sections: [
      { title: `Round ${match.periods}`, columnHeaders, stats: rowsOf(lastRounds, { hasPlays: true }) },
      { title: 'All rounds', columnHeaders, stats: rowsOf(cards.flat(), { hasPlays: false }) },
    ],
  };
}

function rowsOf(rounds: Hole[][], { hasPlays }: { hasPlays: boolean }): Section['stats'] {
  // Not a number for a hole that nobody has reached, and so for every sum with it.
  const overPar = pars.map((_, hole) => mean(rounds.flatMap((holes) => holes[hole]?.toPar ?? [])));

  // Covers the holes from "from" up to but not including "to", counted from 0, so (0, 9) is the
  // front nine. The small threshold for the plus sign keeps a rounding remainder of the sum from
  // showing as "+0.00".
  const figures = (from: number, to: number) => {
    const par = sum(pars.slice(from, to));
    // Rounding before adding makes the subtotals match the rows as shown: two holes at 0.126
    // appear as 0.13 each and add up to 0.26, not 0.25.
    const toPar = sumBy(overPar.slice(from, to), (each) => round(each, 2));
    const isPlayed = !Number.isNaN(toPar);
    return {
      par,
      yards: withCommas(sum(yards.slice(from, to))),
      average: isPlayed ? (par + toPar).toFixed(2) : '-',
      scoreToPar: isPlayed ? `${toPar > 0.001 ? '+' : ''}${round(toPar, 2).toFixed(2)}` : '-',
    };
  };
  // Rank 1 is the hardest hole, and equal averages share a rank: 0.5, 0.3 and 0.3 give 1, 2 and 2.
  // Holes not yet played are NaN, which is never greater than anything, so they push nobody down.
  const holes = overPar.map((own, index) => {
    const isPlayed = !Number.isNaN(own);
    return {
      number: index + 1,
      ...figures(index, index + 1),
      rank: isPlayed ? 1 + overPar.filter((other) => other > own).length : '-',
      playGroupId: hasPlays && isPlayed ? index + 1 : undefined,
    };
  });
  return [
    ...holes.slice(0, 9),
    { number: 'Out', ...figures(0, 9) },
    ...holes.slice(9),
    { number: 'In', ...figures(9, 18) },
    { number: 'Total', ...figures(0, 18) },
  ];
}
