import type { BarPage } from '../../src/api/records/stats';
import type { Line } from '../seasons/resultOf';

const barCount = 10;

/** One page of a chart: the last games, oldest first, each over its opponent and day. */
export function barsOf(title: string, lines: readonly Line[], figureOf: (line: Line) => number): BarPage {
  return {
    title,
    data: lines.slice(-barCount).map((line) => ({
      value: figureOf(line),
      displayValue: String(figureOf(line)),
      primaryLabel: line.game.isTournament ? 'Round' : line.opponent.key,
      subLabel: line.game.day.split('-').slice(1).map(Number).join('/'),
    })),
  };
}
