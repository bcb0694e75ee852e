import type { PassingPlayer } from '@/api/records/performanceCharts';
import { WindowStore } from '@/core/stores/WindowStore';
import { PitchPadding, PitchRatio, type Point, turned } from '@/shared/visuals/soccer/pitch';

export const AvatarSize = 24;
export const PassMapMargin = 8;

/** Fewer passes between two players make no line. */
const LeastPasses = 3;
const ArrowheadSize = 8;

/** The size of the pitch, and where on it a side's places lie, in points. */
export function passMapLayout(isHome: boolean, shift = 0) {
  const width = WindowStore.Width - 2 * (PassMapMargin + PitchPadding);
  const height = width * PitchRatio;
  function pointOf(place: Point): Point {
    const { x, y } = turned(place, isHome);
    return { x: (x / 100) * width + shift, y: (y / 100) * height + shift };
  }
  return { size: { width, height }, pointOf };
}

export const passLine = (from: Point, to: Point, passes: number) => ({
  x1: from.x,
  y1: from.y,
  x2: to.x,
  y2: to.y,
  stroke: 'white',
  strokeWidth: Math.log(passes + 1),
});

/** The corners of an arrow's head, its tip on the edge of the receiver's picture. None between equal points. */
export function arrowhead(from: Point, to: Point): [x: number, y: number][] | null {
  const length = Math.hypot(to.x - from.x, to.y - from.y);
  if (!length) return null;
  const [cos, sin] = [(to.x - from.x) / length, (to.y - from.y) / length];
  const corner = (back: number, aside: number): [number, number] => [
    to.x - (AvatarSize / 2 + back) * cos + aside * sin,
    to.y - (AvatarSize / 2 + back) * sin - aside * cos,
  ];
  return [corner(0, 0), corner(ArrowheadSize, ArrowheadSize / 2), corner(ArrowheadSize, -ArrowheadSize / 2)];
}

/** The pairs who passed to each other often enough, both directions counted together. */
export function passLinesOf<Player extends PassingPlayer>(players: readonly Player[]) {
  const lines = players
    .flatMap((a, index) =>
      players.slice(index + 1).map((b) => ({
        a,
        b,
        totalPasses: (a.passing?.[b.playerId] ?? 0) + (b.passing?.[a.playerId] ?? 0),
      })),
    )
    .filter(({ totalPasses }) => totalPasses >= LeastPasses);
  return { lines, maxPasses: Math.max(0, ...lines.map(({ totalPasses }) => totalPasses)) };
}
