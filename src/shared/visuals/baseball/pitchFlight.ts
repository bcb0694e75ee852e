import { clamp, range } from 'es-toolkit';

const Steps = 20;

/** The sprite sheet has a row for each axis of spin, and a column for each step of one turn. */
export const Sprites = { size: 64, columns: 16, rows: 12 };

export const BuildInputRange = () => range(Steps + 1).map((step) => step / Steps);

/** The points of a quadratic curve at each stop of the input range. */
export function SampleBezier(x0: number, y0: number, cx: number, cy: number, x1: number, y1: number) {
  const sample = (start: number, control: number, end: number) =>
    BuildInputRange().map((t) => (1 - t) ** 2 * start + 2 * (1 - t) * t * control + t ** 2 * end);
  return { xValues: sample(x0, cx, x1), yValues: sample(y0, cy, y1) };
}

/** How far each point lies from the first, along the line through them all. */
export function ComputeCumulativeLengths(xValues: readonly number[], yValues: readonly number[]) {
  const lengths = [0];
  for (let at = 1; at < xValues.length; at++)
    lengths.push(lengths[at - 1] + Math.hypot(xValues[at] - xValues[at - 1], yValues[at] - yValues[at - 1]));
  return lengths;
}

/** Null counts as 0. */
export const ResolveNumber = (value: unknown, fallback: number) =>
  Number.isFinite(Number(value)) ? Number(value) : fallback;

const withinOneTurn = (degrees: number) => ((degrees % 360) + 360) % 360;

export const SpinDirectionToAxisIndex = (degrees: number) =>
  Math.floor((withinOneTurn(degrees) + 15) / 30) % Sprites.rows;

const SpinPhaseToFrameIndex = (degrees: number) =>
  Math.floor(withinOneTurn(degrees) / 22.5) % Sprites.columns;

/** In milliseconds: 800 at 70 mph, 300 at 105. */
export const flightDuration = (speed: unknown) =>
  clamp(Math.round(800 - ((ResolveNumber(speed, 85) - 70) / 35) * 500), 300, 800);

/** The sheet's offset over a flight. A frame ends just before the next begins, so that it jumps and never slides. */
export function spinFrames(spinRate: unknown, spinPhase: unknown) {
  const first = SpinPhaseToFrameIndex(ResolveNumber(spinPhase, 0));
  const count = Math.max(1, Math.ceil((ResolveNumber(spinRate, 2200) / 2000) * Sprites.columns));
  const offsetOf = (frame: number) => 0 - Sprites.size * ((frame + first) % Sprites.columns);
  return {
    inputRange: range(count).flatMap((frame) => [frame / count, (frame + 1) / count - 0.000001]),
    outputRange: range(count).flatMap((frame) => [offsetOf(frame), offsetOf(frame)]),
  };
}
