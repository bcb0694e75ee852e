import { clamp } from 'es-toolkit';
import { StringTools } from '@/core/tools/StringTools';

export interface Tick {
  place: 'top' | 'middle' | 'bottom';
  label: string;
  y: number;
}

type Series = readonly { value: number }[];

/** The highest value keeps this much room above it. */
const Headroom = 1.15;

const Magnitudes = [
  [1e9, 'B'],
  [1e6, 'M'],
  [1e3, 'K'],
] as const;

function formatCompact(value: number) {
  const [size, letter] = Magnitudes.find(([size]) => Math.abs(value) >= size) ?? [1, ''];
  return `${Math.round(value / size)}${letter}`;
}

const abbreviate = (value: number) => StringTools.GetNumberAbbreviation(value).toUpperCase();

function axisOf(series: Series, height: number, format: (value: number) => string) {
  const most = Math.max(0, ...series.map(({ value }) => value)) || 1;
  const yOf = (value: number) => height - (value / (most * Headroom)) * height;
  const tick = (place: Tick['place'], value: number): Tick => ({
    place,
    label: format(value),
    y: yOf(value),
  });
  return {
    tops: series.map(({ value }) => yOf(value)),
    ticks: [tick('top', most), tick('middle', Math.round(most / 2)), tick('bottom', 0)],
  };
}

export type BarLineGeometry = ReturnType<typeof barLineGeometry>;

/** Where bars, points and ticks stand in a plot of that size, each series on a scale of its own. */
export function barLineGeometry(bars: Series, line: Series, width: number, height: number) {
  const barWidth = width / (bars.length || 1);
  const right = axisOf(bars, height, formatCompact);
  const left = axisOf(line, height, abbreviate);
  return {
    width,
    height,
    barWidth,
    barInset: bars.length > 13 ? 1 : bars.length > 10 ? 2 : 3,
    barTops: right.tops,
    linePoints: left.tops.map((y, index) => ({ x: (index + 0.5) * barWidth, y })),
    leftTicks: left.ticks,
    rightTicks: right.ticks,
  };
}

/** Beyond an edge it is the slot at that edge; null without any. */
export function slotAt({ barTops, barWidth }: BarLineGeometry, x: number) {
  return barTops.length > 0 && barWidth > 0 ? clamp(Math.floor(x / barWidth), 0, barTops.length - 1) : null;
}

export const TooltipWidth = 72;

/** Over the higher of a slot's bar and point, inside the plot. Null where the slot lacks either. */
export function tooltipPlace({ barTops, linePoints, width }: BarLineGeometry, slot: number) {
  const point = linePoints[slot];
  if (!point || slot >= barTops.length) return null;
  return {
    left: Math.min(Math.max(0, point.x - 34), width - TooltipWidth),
    top: Math.max(2, Math.min(barTops[slot], point.y) - 56),
  };
}
