import { contourDensity } from 'd3-contour';
import { interpolateRgb } from 'd3-interpolate';

/** At no density, at a quarter of the top level, and at the top level. */
export type HeatColors = readonly [low: string, middle: string, high: string];

interface DensityOptions {
  width: number;
  height: number;
  /** The standard deviation of the kernel. */
  bandwidth: number;
  /** About how many levels are cut. */
  thresholds: number;
  colorScheme: HeatColors;
}

const MiddleShare = 0.25;

const outlineOf = (ring: number[][]) =>
  `M${ring.map(([x, y]) => `${x.toFixed(1)},${y.toFixed(1)}`).join('L')}Z`;

function colorAt(share: number, [low, middle, high]: HeatColors) {
  if (share < MiddleShare) return interpolateRgb(low, middle)(share / MiddleShare);
  return interpolateRgb(middle, high)((share - MiddleShare) / (1 - MiddleShare));
}

/** Where the points, given in pixels, lie at least so dense: a path for each level, the widest first. */
export function densityRegions(points: [x: number, y: number][], options: DensityOptions) {
  const { width, height, bandwidth, thresholds, colorScheme } = options;
  if (points.length === 0 || !(width > 0 && height > 0)) return [];
  const estimate = contourDensity()
    .size([width, height])
    .cellSize(2)
    .bandwidth(bandwidth)
    .thresholds(thresholds);
  const regions = estimate(points).filter(({ coordinates }) => coordinates.length > 0);
  return regions.map(({ value, coordinates }) => ({
    level: value,
    path: coordinates.flat().map(outlineOf).join(''),
    fill: colorAt(value / regions[regions.length - 1].value, colorScheme),
  }));
}
