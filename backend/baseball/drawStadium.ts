/*
 * Draws a ballpark as one SVG string. Places are given as a bearing from the plate and a distance
 * in feet, and spotAt turns them into drawing units. From these the helpers build outlines, which
 * become filled shapes laid over one another. The order of the shapes therefore matters: each ring
 * covers the middle of the one before, and what stays visible is its edge.
 */
import { range } from 'es-toolkit';
import { type Ballpark, spotAt, wallAt } from '../games/simulator/sports/ballpark';

type Spot = ReturnType<typeof spotAt>;

const home = spotAt(0, 0);
/**
 * Leaves the path open. Callers that need a closed outline add the z themselves.
 */
const line = (spots: readonly Spot[]) => `M${spots.map(({ x, y }) => `${x} ${y}`).join('L')}`;
const shape = (name: string, outline: string) => `<path class="${name}" d="${outline}"/>`;
const disc = (name: string, { x, y }: Spot, r: number) =>
  `<circle class="${name}" cx="${x}" cy="${y}" r="${r}"/>`;
/**
 * A diamond of 4 by 4 units round the spot, drawn from its upper tip.
 */
const base = ({ x, y }: Spot) => `M${x} ${y - 2}l2 2-2 2-2-2z`;

/** Seen from above, with seats in the club's colour. It has no ids: they would count for the app's whole page. */
export function drawStadium(park: Ballpark, clubColor: string): string {
  // Nine bearings from -45 to 45, so index 0 is the left pole and index 8 the right one.
  const bearings = range(9).map((step) => -45 + step * 11.25);
  /** From pole to pole, so many feet behind the wall. */
  const wall = (beyond: number) => bearings.map((bearing) => spotAt(bearing, wallAt(park, bearing) + beyond));
  /** From the right pole round behind the plate to the left one, so many feet from the lines. */
  const foulGround = (feet: number) => {
    // The end of the foul ground beside a pole, level with the wall. With 44 feet and a wall at
    // 330, the spot lies 18 feet aside of the line: about 3.1 degrees beyond 45, and 330.5 feet
    // out.
    const pole = (side: number) => {
      const [along, aside] = [wallAt(park, side * 45), feet - 26];
      return spotAt(side * (45 + (Math.atan2(aside, along) * 180) / Math.PI), Math.hypot(along, aside));
    };
    // Seven spots from bearing 135 to 225 between the two poles, nine in all like the wall, which
    // aisles relies on when it pairs two rows by index.
    return [pole(1), ...range(7).map((step) => spotAt(135 + step * 15, feet)), pole(-1)];
  };
  // The wall runs from left to right and the foul ground back from right to left, so the two join
  // into one loop that does not cross itself.
  const ring = (beyond: number, aside: number) => `${line([...wall(beyond), ...foulGround(aside)])}z`;
  const aisles = (inner: Spot[], outer: Spot[]) => inner.map((spot, at) => line([spot, outer[at]])).join('');
  // Four stripes as shares of the way to the wall: 0.46 to 0.525 for the first, 0.865 to 0.93 for
  // the last. The outer edge is reversed so that each stripe closes without crossing.
  const mown = range(4).map((band) => {
    const edge = (share: number) => bearings.map((bearing) => spotAt(bearing, wallAt(park, bearing) * share));
    return `${line([...edge(0.46 + band * 0.135), ...edge(0.525 + band * 0.135).reverse()])}z`;
  });
  const [first, second, third] = [spotAt(45, 90), spotAt(0, 127), spotAt(-45, 90)];
  const [left, right] = [spotAt(-47, 128), spotAt(47, 128)];
  // The number is the distance to the wall itself, though it is written 34 feet in front of it.
  const distances = [-39, 0, 39].map((bearing) => {
    const { x, y } = spotAt(bearing, wallAt(park, bearing) - 34);
    const feet = Math.round(wallAt(park, bearing));
    return `<text class="feet" x="${x}" y="${y + 2}">${feet}</text>`;
  });
  const chalk = 'fill:none;stroke:#fff;stroke-linejoin:round';
  const styles = {
    roof: 'fill:#39404d;stroke:#39404d;stroke-width:5;stroke-linejoin:round',
    seats: `fill:${clubColor};fill-opacity:.42`,
    rows: `${chalk};stroke-width:.6;stroke-opacity:.22`,
    track: 'fill:#a9784d;stroke:#16301f;stroke-width:1.6;stroke-linejoin:round',
    grass: 'fill:#2c6e3b',
    mown: 'fill:#347c44',
    dirt: 'fill:#b98555',
    chalk: `${chalk};stroke-width:.7;stroke-opacity:.85`,
    base: 'fill:#fff',
    pole: 'fill:#ffd60a',
    feet: 'fill:#fff;fill-opacity:.6;font-size:7px;font-weight:bold;font-family:sans-serif;text-anchor:middle',
  };
  const sheet = Object.entries(styles).map(([name, rules]) => `.${name}{${rules}}`);
  const poles = [wall(0)[0], wall(0)[8]];
  // Roof and seats have the same outline. The roof's wide stroke stays visible as a rim, and its
  // dark fill shows through the half-clear club colour.
  return [
    '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 250 250" preserveAspectRatio="none">',
    `<style>${sheet.join('')}</style>`,
    shape('roof', ring(56, 98)),
    shape('seats', ring(56, 98)),
    shape(
      'rows',
      ring(19, 62) + ring(38, 80) + aisles(wall(0), wall(56)) + aisles(foulGround(44), foulGround(98)),
    ),
    shape('track', ring(0, 44)),
    shape('grass', ring(-13, 33)),
    shape('mown', mown.join('')),
    shape('dirt', `${line([spotAt(180, 8), left])}A40 40 0 0 1 ${right.x} ${right.y}z`),
    shape('mown', `${line([spotAt(0, 9), spotAt(40, 84), spotAt(0, 118), spotAt(-40, 84)])}z`),
    disc('dirt', home, 6),
    disc('dirt', spotAt(0, 60), 4),
    shape('chalk', line([poles[0], home, poles[1]])),
    shape('base', [home, first, second, third].map(base).join('')),
    ...poles.map((pole) => disc('pole', pole, 1.6)),
    ...distances,
    '</svg>',
  ].join('');
}
