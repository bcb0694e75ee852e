import { groupBy, sumBy } from 'es-toolkit';
import type { RankedEntry } from '../../src/api/records/stats';
import { StatsModes } from '../../src/constants/SharedConstants';
import type { Player, Team } from '../directory/Directory';
import type { Tally } from '../games/simulator/played';
import { addUp } from '../games/simulator/statSheets';
import type { Measure } from './measuresOf';
import type { Line } from './resultOf';

interface Sum<Who> {
  who: Who;
  /** Oldest first, one for each game. */
  lines: Line<Who>[];
  total: Tally;
  /** On average. */
  rating: number;
}

export interface Leader<Who> extends RankedEntry {
  who: Who;
}

/** Lines added up for each player or each team, and the order in which that puts them. */
export class Figures<Who extends Player | Team> {
  readonly sums: Sum<Who>[];
  private readonly lines: readonly Line<Who>[];

  constructor(lines: readonly Line<Who>[]) {
    this.lines = lines;
    this.sums = Object.values(groupBy(lines, ({ who }) => who.id)).map((own) => ({
      who: own[0].who,
      lines: own,
      total: addUp(own.map(({ tally }) => tally)),
      rating: sumBy(own, ({ rating }) => rating) / own.length,
    }));
  }

  /** Nothing for somebody without a game. */
  of(id: number): Sum<Who> | undefined {
    return this.sums.find(({ who }) => who.id === id);
  }

  where(test: (line: Line<Who>) => boolean): Figures<Who> {
    return new Figures(this.lines.filter(test));
  }

  /** Those who show the same value share a rank, and stand in the order of their ids. */
  leaders(measure: Measure, mode: StatsModes = StatsModes.Averages): Leader<Who>[] {
    const { positions, isLowBest } = measure;
    const entries = this.sums
      .filter(({ who }) => !positions || ('position' in who && positions.includes(who.position)))
      .flatMap(({ who, total, lines }) => {
        const value = measure.textOf(total, lines.length, mode);
        return value === undefined ? [] : [{ who, value }];
      })
      .sort((a, b) => (Number(b.value) - Number(a.value)) * (isLowBest ? -1 : 1));
    const values = entries.map(({ value }) => value);
    return entries.map((entry, index) => ({
      ...entry,
      rank: values.indexOf(entry.value) + 1,
      pagedRank: index + 1,
    }));
  }

  /** The value and rank that a card shows: an entry of the very list that it opens. */
  placeOf(id: number, measure: Measure, mode?: StatsModes): Leader<Who> | undefined {
    return this.leaders(measure, mode).find(({ who }) => who.id === id);
  }

  /** By rating, best first, without ties. */
  get ranking(): Sum<Who>[] {
    return this.sums.toSorted((a, b) => b.rating - a.rating);
  }
}
