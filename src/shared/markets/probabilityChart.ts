/*
 * Turns a history of chances into SVG paths, with time stretched over the width and the vertical
 * range zoomed to the values. The returned points keep the chance as y for reading out, while the
 * paths use heights.
 */
import { area, curveBasis, line } from 'd3-shape';
import type { ProbabilityPoint } from '@/api/records/predictions';

export const ProbabilityChartHeight = 40;

const NarrowestRange = 0.1;

/** The line of the side that leads at the end. Null for a history without a time span. */
export function probabilityChart(history: readonly ProbabilityPoint[], width: number, forceSideA = false) {
  const last = history.at(-1);
  if (!last || last.t <= history[0].t) return null;
  const start = history[0].t;
  const isSideA = forceSideA || last.pA >= 0.5;
  const points = history.map(({ t, pA }) => ({
    x: ((t - start) / (last.t - start)) * width,
    y: isSideA ? pA : 1 - pA,
  }));

  const chances = points.map(({ y }) => y);
  const [low, high] = [Math.min(...chances), Math.max(...chances)];
  // A flat 0.62 has no spread, so the margin is 0.05, the range 0.57 to 0.67, and the line lies
  // halfway down, at 20.
  const margin = high - low < NarrowestRange ? (NarrowestRange - (high - low)) / 2 : 0.05;
  const [bottom, top] = [Math.max(0, low - margin), Math.min(1, high + margin)];
  const placed = points.map(({ x, y }): [number, number] => [
    x,
    ProbabilityChartHeight * (1 - (y - bottom) / (top - bottom || 1)),
  ]);
  return {
    isSideA,
    points,
    linePath: line().curve(curveBasis)(placed) ?? '',
    areaPath: area().curve(curveBasis).y0(ProbabilityChartHeight)(placed) ?? '',
  };
}
