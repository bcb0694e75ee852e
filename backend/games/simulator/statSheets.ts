/*
 * Defines what each sport counts and turns tallies into text and fantasy points. A sheet is an
 * ordered list of stats, and a tally maps the types of those stats to numbers; the functions walk
 * the sheet and look each type up, so a figure missing from the tally counts as zero and one
 * missing from the sheet is ignored. The order of a sheet therefore decides what is shown first.
 * Nothing here changes a tally it is given.
 */
import { sumBy } from 'es-toolkit';
import { StatCategories } from '../../../src/constants/SharedConstants';
import type { Tally } from './played';

export interface Stat {
  /**
   * The key into a tally. It has to match the key that the plays credit, such as `sot` or `sv` for
   * a soccer shot.
   */
  type: string;
  /**
   * The short heading; in lower case it also serves in a line of text when there is no `unit`.
   */
  label: string;
  name: string;
  /** In a line of text, where the label would not read well. */
  unit?: string;
  /** What one of them is worth in fantasy points. */
  worth: number;
  /** The stat that counts the attempts: the two are written as "4/9". */
  of?: string;
  /** Whose column it is; everybody's without. */
  positions?: readonly string[];
  /**
   * Set by the football sheet alone, to part offense from defense.
   */
  category?: StatCategories;
  /** May stand after a player's name under a play. */
  isHeadline?: boolean;
  /** Nobody wants many, though they cost no fantasy points. */
  isLowBest?: boolean;
}

/** What a sport counts, in the order of its box score. */
export type StatSheet = readonly Stat[];

/**
 * `more` is spread last, so it could also replace one of the four fixed fields.
 */
const stat = (type: string, label: string, name: string, worth: number, more?: Partial<Stat>): Stat => ({
  type,
  label,
  name,
  worth,
  ...more,
});

/**
 * Lets the sheets write the flag in shorthand. Inside `statLine` the name means the field of the
 * stat at hand.
 */
const isHeadline = true;

/**
 * Makes are worth 0 here because the points they bring are already counted under `pts`.
 */
export const basketballStats: StatSheet = [
  stat('pts', 'PTS', 'Points', 1, { isHeadline }),
  stat('reb', 'REB', 'Rebounds', 1.2, { isHeadline }),
  stat('ast', 'AST', 'Assists', 1.5, { isHeadline }),
  stat('fgm', 'FG', 'Field goals', 0, { of: 'fga' }),
  stat('tpm', '3P', 'Threes', 0, { of: 'tpa' }),
  stat('ftm', 'FT', 'Free throws', 0, { of: 'fta' }),
  stat('stl', 'STL', 'Steals', 3, { isHeadline }),
  stat('blk', 'BLK', 'Blocks', 3, { isHeadline }),
  stat('tov', 'TO', 'Turnovers', -1),
  stat('pf', 'PF', 'Fouls', 0, { isLowBest: true }),
];

/**
 * Sets the flag for headlines as well, so a stat that should stay out of them must say
 * `isHeadline: false` after the spread, as the football points do.
 */
const offense = (...positions: string[]) => ({ category: StatCategories.Offense, positions, isHeadline });
const defense = { category: StatCategories.Defense, positions: ['DL', 'LB', 'DB'], isHeadline };

/**
 * Points are worth 0 because touchdowns, field goals and extra points already score for
 * themselves. Receptions must stay at 1: `fantasyStatsOf` scales their count to get the other ways
 * of counting.
 */
export const footballStats: StatSheet = [
  stat('cmp', 'CMP', 'Completions', 0, { ...offense('QB'), of: 'att' }),
  stat('passYds', 'PASS', 'Passing yards', 0.04, { ...offense('QB'), unit: 'yds' }),
  stat('passTd', 'PTD', 'Touchdown passes', 4, { ...offense('QB'), unit: 'td' }),
  stat('car', 'CAR', 'Carries', 0, offense('RB')),
  stat('rushYds', 'RUSH', 'Rushing yards', 0.1, { ...offense('RB'), unit: 'yds' }),
  stat('rec', 'REC', 'Receptions', 1, offense('WR', 'TE')),
  stat('recYds', 'YDS', 'Receiving yards', 0.1, offense('WR', 'TE')),
  stat('td', 'TD', 'Touchdowns', 6, offense('RB', 'WR', 'TE')),
  stat('tov', 'TO', 'Turnovers', -2, offense('QB', 'RB')),
  stat('fgm', 'FG', 'Field goals', 3, { ...offense('K'), of: 'fga' }),
  stat('xpm', 'XP', 'Extra points', 1, { ...offense('K'), of: 'xpa' }),
  stat('pts', 'PTS', 'Points', 0, { ...offense('RB', 'WR', 'TE', 'K'), isHeadline: false }),
  stat('tkl', 'TKL', 'Tackles', 1, defense),
  stat('sack', 'SACK', 'Sacks', 3, defense),
  stat('int', 'INT', 'Interceptions', 4, defense),
  stat('fr', 'FR', 'Fumbles recovered', 3, defense),
];

const batting = { positions: ['C', '1B', '2B', '3B', 'SS', 'LF', 'CF', 'RF', 'DH'], isHeadline };
const pitching = { positions: ['SP', 'P'], isHeadline };

/**
 * `pts` means runs batted in here, as it means goals in hockey and soccer and rounds won in a
 * fight. The key is shared between sports, only its label and worth differ.
 */
export const baseballStats: StatSheet = [
  stat('h', 'H', 'Hits', 3, { ...batting, of: 'ab' }),
  stat('hr', 'HR', 'Home runs', 6, batting),
  stat('pts', 'RBI', 'Runs batted in', 2, batting),
  stat('r', 'R', 'Runs', 2, batting),
  stat('bb', 'BB', 'Walks', 2, batting),
  stat('pitches', 'P', 'Pitches', 0, { ...pitching, unit: 'pitches' }),
  stat('k', 'K', 'Strikeouts', 2, pitching),
  stat('er', 'ER', 'Earned runs', -2, pitching),
  stat('outs', 'OUT', 'Outs', 0.7, { ...pitching, isHeadline: false }),
];

/**
 * Hockey and soccer share the goalkeeper's stat, but a save is worth 0.6 in one and 2.5 in the
 * other.
 */
const saves = (worth: number) => stat('sv', 'SV', 'Saves', worth, { positions: ['G'], isHeadline });
const skating = { positions: ['D', 'C', 'LW', 'RW'], isHeadline };

export const hockeyStats: StatSheet = [
  stat('pts', 'G', 'Goals', 8, skating),
  stat('ast', 'A', 'Assists', 5, skating),
  stat('sog', 'SOG', 'Shots on goal', 1.5, skating),
  stat('hit', 'HIT', 'Hits', 0.5, skating),
  stat('blk', 'BLK', 'Blocked shots', 1.3, skating),
  stat('pim', 'PIM', 'Penalty minutes', -0.5, skating),
  saves(0.6),
];

const outfield = { positions: ['D', 'M', 'F'], isHeadline };

export const soccerStats: StatSheet = [
  stat('pts', 'G', 'Goals', 12, outfield),
  stat('ast', 'A', 'Assists', 7, outfield),
  stat('sot', 'SOT', 'Shots on target', 2, { ...outfield, of: 'shots' }),
  stat('crn', 'CRN', 'Corners', 0.7, outfield),
  stat('red', 'RED', 'Red cards', -5, outfield),
  saves(2.5),
];

export const fightStats: StatSheet = [
  stat('pts', 'RDS', 'Rounds won', 5),
  stat('sig', 'SIG', 'Significant strikes', 0.3, { of: 'sigAtt', isHeadline }),
  stat('td', 'TD', 'Takedowns', 4, { of: 'tdAtt', isHeadline }),
  stat('kd', 'KD', 'Knockdowns', 10, { isHeadline }),
];

export const golfStats: StatSheet = [
  stat('holes', 'HOLES', 'Holes', 0.5, { isHeadline, unit: 'holes' }),
  stat('strokes', 'STR', 'Strokes', 0, { isLowBest: true }),
  stat('eagles', 'EAGLE', 'Eagles', 8, { isHeadline }),
  stat('birdies', 'BIRDIE', 'Birdies', 3, { isHeadline, unit: 'brd' }),
  stat('bogeys', 'BOGEY', 'Bogeys or worse', -1),
];

/**
 * Either half of a pair may be missing: no makes from three attempts reads "0/3".
 */
export function statText({ type, of }: Stat, tally: Tally): string {
  return of ? `${tally[type] ?? 0}/${tally[of] ?? 0}` : String(tally[type] ?? 0);
}

/** "12 pts, 4 reb": the first three that are worth telling. */
export function statLine(sheet: StatSheet, tally: Tally): string {
  // A pair is judged by its attempts, so "0/3" is told although nothing was made. The cut to three
  // comes after this filter, so zeros take no place.
  return sheet
    .filter(({ isHeadline, type, of }) => isHeadline && tally[of ?? type])
    .slice(0, 3)
    .map((each) => `${statText(each, tally)} ${each.unit ?? each.label.toLowerCase()}`)
    .map((text) => text.replace(/^1 (pitch|hole)e?s$/, '1 $1'))
    .join(', ');
}

/**
 * Rounding to a tenth also removes floating point noise. In basketball, 12 points, 4 rebounds and
 * 2 turnovers give 12 + 4.8 - 2 = 14.8.
 */
export function fantasyPoints(sheet: StatSheet, tally: Tally): number {
  return Math.round(sumBy(sheet, ({ type, worth }) => (tally[type] ?? 0) * worth) * 10) / 10;
}

/** The points under each way of counting. Only football has more than one: they differ in what a catch is worth. */
export function fantasyStatsOf(sheet: StatSheet, tally: Tally): Record<string, number> {
  // Scales the number of catches in a copy of the tally instead of changing the sheet. Five
  // catches for 50 yards give 10 by default, 7.5 at half and 5 for the yards alone.
  const withCatchesAt = (worth: number) => fantasyPoints(sheet, { ...tally, rec: (tally.rec ?? 0) * worth });
  const points = { default: fantasyPoints(sheet, tally) };
  // The sheet is compared by identity, so a copy of the football sheet would get the default only.
  return sheet === footballStats ? { ...points, half: withCatchesAt(0.5), yards: withCatchesAt(0) } : points;
}

/**
 * Starts from a fresh object, so the tallies stay as they are. Types found in just one of them are
 * kept, and an empty list gives an empty tally.
 */
export function addUp(tallies: readonly Tally[]): Tally {
  const sum: Record<string, number> = {};
  for (const tally of tallies) {
    for (const type in tally) sum[type] = (sum[type] ?? 0) + (tally[type] ?? 0);
  }
  return sum;
}
