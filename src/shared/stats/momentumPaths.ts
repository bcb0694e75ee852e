import { area, curveBasis, line } from 'd3-shape';
import type { MomentumInfo, MomentumPoint } from '@/api/records/games';

export const momentumHeight = ({ height }: MomentumInfo) => height || 60;

/** The curve, and the areas of the away team above the centre line and of the home team below it. */
export function momentumPaths(points: readonly MomentumPoint[], width: number, height: number) {
  const centre = height / 2;
  const xScale = ({ x }: MomentumPoint) => x * width;
  const yScale = ({ y }: MomentumPoint) => centre + y * centre;
  // Held to its half before the spline is formed, an area tapers off where a clipped one would end in a corner.
  const side = (limit: typeof Math.min) =>
    area(xScale, centre, (point) => limit(yScale(point), centre)).curve(curveBasis)(points) ?? '';
  return {
    away: side(Math.min),
    home: side(Math.max),
    line: line(xScale, yScale).curve(curveBasis)(points) ?? '',
  };
}
