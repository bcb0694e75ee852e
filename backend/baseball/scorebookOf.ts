/*
 * Builds one side's scorebook from a match's plate appearances. They are filtered to the side that
 * batted, then grouped by batting slot for the rows and by inning for the columns. The same totals
 * function serves a single batter and the whole side, so the two are counted alike.
 */
import { groupBy, mapValues, range, sumBy, uniq } from 'es-toolkit';
import type { NotationLegendItem, PlateAppearanceCell, TeamScorebook } from '../../src/api/records/scorebook';
import { BaseballPitchCalls } from '../../src/constants/SharedConstants';
import type { Side } from '../directory/Directory';
import { type BaseballMatch, battingOrderOf } from '../games/simulator/sports/BaseballMatch';
import { basesFor, type PlateAppearance } from '../games/simulator/sports/plateAppearance';
import { addUp } from '../games/simulator/statSheets';

export const legend: NotationLegendItem[] = Object.entries({
  '1B': 'Single',
  '2B': 'Double',
  '3B': 'Triple',
  HR: 'Home run',
  BB: 'Walk',
  K: 'Strikeout (mirrored: looking)',
  '6-3': 'Groundout',
  '3U': 'Unassisted',
  F8: 'Flyout',
  L5: 'Lineout',
  P4: 'Popout',
  E6: 'Error',
}).map(([sym, desc]) => ({ sym, desc }));

const inningOf = ({ play }: PlateAppearance) => play.period;
const runsBattedIn = (appearances: readonly PlateAppearance[]) =>
  sumBy(appearances, ({ play }) => play.points);

/** One side's card, from the at-bats that have ended. */
export function scorebookOf(match: BaseballMatch, side: Side): TeamScorebook {
  const all = match.appearances.filter(({ play }) => play.teamId === side.team.id);
  // Before a side's first finished at-bat there are no rows. Nor is the order's length divided by
  // below, as no inning has a group yet.
  const order = all.length > 0 ? battingOrderOf(side) : [];
  const byInning = groupBy(all, inningOf);

  // A run goes to the runner who got round to base 4, a run batted in to the at-bat that brought
  // it in. After a single and then a home run, the first batter has r 1 and rbi 0, the second r 1
  // and rbi 2.
  const totalsOf = (appearances: readonly PlateAppearance[]) => {
    // The batter's tally is the one in the first entry of the play's cast. Figures missing from it
    // count as 0.
    const {
      h = 0,
      ab = 0,
      bb = 0,
    } = addUp(appearances.map(({ play }) => match.book.castOf(play)[0][1] ?? {}));
    const r = appearances.filter(({ maxBase }) => maxBase === 4).length;
    return { h, ab, bb, r, rbi: runsBattedIn(appearances) };
  };

  // Without a ball in play the notation is BB for a walk and K for any other outcome. The leadoff
  // is found by identity, so the appearance must be the same object as in byInning.
  const cellOf = (appearance: PlateAppearance): PlateAppearanceCell => {
    const { play, batter, outcome, ball, maxBase } = appearance;
    const lastCall = play.additionalInfo?.pitches?.at(-1)?.call;
    return {
      playId: play.id,
      notation: ball?.notation ?? (outcome === 'walk' ? 'BB' : 'K'),
      reachedBase: basesFor[outcome],
      maxBase,
      didScore: maxBase === 4,
      runsOnPlay: play.points,
      isSubDebut: play.primaryPlayer !== batter,
      isInningLeadoff: byInning[play.period][0] === appearance,
      strikeoutLooking: lastCall === BaseballPitchCalls.CalledStrike,
    };
  };

  const { h: hits, r: runs, ...totals } = totalsOf(all);
  // The innings shown are at least the regular ones, and more once extra ones have begun. An
  // inning gets a further column when the order comes round again: 11 turns with 9 slots give 2,
  // and an inning without turns keeps 1.
  return {
    batters: order.map((starter, index) => {
      // The batter stands for the slot. The turns of a substitute are therefore in the starter's
      // row, and his name joins the players there.
      const own = all.filter(({ batter }) => batter === starter);
      return {
        lineupSlot: index + 1,
        players: uniq([starter, ...own.map(({ play }) => play.primaryPlayer)]),
        cells: mapValues(groupBy(own, inningOf), (turns) => turns.map(cellOf)),
        totals: totalsOf(own),
      };
    }),
    innings: range(1, Math.max(match.periods, match.periodsBegun) + 1).map((number) => ({
      number,
      subColumns: byInning[number] ? Math.ceil(byInning[number].length / order.length) : 1,
    })),
    inningTotals: mapValues(byInning, (turns) => ({ runs: runsBattedIn(turns) })),
    totals: { hits, runs, ...totals },
  };
}
