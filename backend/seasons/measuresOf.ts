/*
 * Turns the stat sheet of a sport into the measures that players or teams are ranked by. Each stat
 * gives a count, and a percentage after it if the stat names what it is tried out of. A measure
 * makes its own text from a tally, so callers need not know about decimals or modes.
 */
import { RankingEntities, StatCategories, StatsModes } from '../../src/constants/SharedConstants';
import type { Tally } from '../games/simulator/played';
import type { Stat } from '../games/simulator/statSheets';
import { leagueOf } from './leagues';

/** Something that players or teams are ranked by. */
export interface Measure extends Pick<Stat, 'type' | 'label' | 'name' | 'positions'> {
  /**
   * Offense where the sheet names none.
   */
  category: string;
  /** A percentage: the same in both modes. */
  isRate?: boolean;
  /**
   * The fewest lead, as with strokes in golf.
   */
  isLowBest?: boolean;
  /** As it is shown, which is also what is ranked. Nothing for a rate without attempts. */
  textOf(total: Tally, games: number, mode: StatsModes): string | undefined;
}

/**
 * These are in no sheet: `resultOf` adds both to a team's tally. The negative worth is what makes
 * the fewest allowed the best.
 */
const teamStats: Stat[] = [
  { type: 'scored', label: 'FOR', name: 'Scored', worth: 1 },
  { type: 'allowed', label: 'AGST', name: 'Allowed', worth: -1, category: StatCategories.Defense },
];

/**
 * For teams, `scored` takes the place of `pts`, and positions are dropped so that each measure
 * suits any team. The order matters: the first measure is the default stat of the leader lists.
 */
export function measuresOf(sport: string, entity: RankingEntities): Measure[] {
  const { sheet, decimals } = leagueOf(sport);
  const isTeam = entity === RankingEntities.Team;
  const stats = isTeam ? [...teamStats, ...sheet.filter(({ type }) => type !== 'pts')] : sheet;
  return stats.flatMap(({ type, label, name, of, worth, ...stat }): Measure[] => {
    const common = {
      category: stat.category ?? StatCategories.Offense,
      positions: isTeam ? undefined : stat.positions,
    };
    const count: Measure = {
      ...common,
      type,
      label,
      name,
      isLowBest: worth < 0 || stat.isLowBest,
      // A stat that is not in the tally counts as 0. With one decimal, 50 in 4 games reads "50" as
      // a total and "12.5" otherwise, also when no mode is given.
      textOf: ({ [type]: sum = 0 }, games, mode) =>
        mode === StatsModes.Totals ? String(sum) : (sum / games).toFixed(decimals),
    };
    if (!of) return [count];
    const rate: Measure = {
      ...common,
      type: `${type}Pct`,
      label: `${label}%`,
      name: `${name} %`,
      isRate: true,
      // 7 made of 16 tried reads "43.8". Nothing tried gives undefined, which avoids a division by
      // zero.
      textOf: ({ [type]: made = 0, [of]: tried }) => (tried ? ((100 * made) / tried).toFixed(1) : undefined),
    };
    return [count, rate];
  });
}
