/*
 * Turns a profit history into pixel positions and SVG paths for the trendline. The history must be
 * in order of time, as its first and last entries set the span.
 */
import { area, curveMonotoneX, line } from 'd3-shape';
import type { PortfolioPerformance } from '@/api/records/predictions';

export const ProfitChartHeight = 80;

/** The course of the profit, on an axis that always holds zero. Null for a history without a time span. */
export function profitChart(history: PortfolioPerformance['history'], width: number) {
  const last = history.at(-1);
  if (!last || last.t <= history[0].t || width <= 0) return null;
  const start = history[0].t;
  const values = history.map(({ v }) => v);
  const [low, high] = [Math.min(0, ...values), Math.max(0, ...values)];
  // A tenth of the range is left free on both sides. If all values are zero, 0.1 prevents a
  // division of zero by zero.
  const margin = (high - low) / 10 || 0.1;
  // SVG counts y downwards, hence the subtraction from 1.
  const yOf = (v: number) => ProfitChartHeight * (1 - (v - low + margin) / (high - low + 2 * margin));

  const points = history.map(({ t, v }) => ({ t, v, x: ((t - start) / (last.t - start)) * width }));
  const placed = points.map(({ x, v }): [number, number] => [x, yOf(v)]);
  const zeroY = yOf(0);
  return {
    points,
    zeroY,
    hasGain: high > 0,
    hasLoss: low < 0,
    linePath: line().curve(curveMonotoneX)(placed) ?? '',
    areaPath: area().curve(curveMonotoneX).y0(zeroY)(placed) ?? '',
  };
}
