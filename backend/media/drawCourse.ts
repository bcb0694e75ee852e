/*
 * Paints a golf course from back to front, with its variations drawn from a random source seeded
 * by the key. The same key and size therefore give the same picture, as long as the draws keep
 * their number and order.
 */
import { range } from 'es-toolkit';
import { hashOf, Random } from '../Random';
import { disc, fill, stroke, svg } from './svg';

/** A golf course by day: hills, trees, a green with its flag and a bunker. */
export function drawCourse(key: string, width: number, height: number): string {
  const random = new Random(hashOf(key));
  const [horizon, green] = [height * 0.45, { x: width * (0.35 + random.next() * 0.3), y: height * 0.72 }];
  // Filled down to the bottom edge, so a nearer hill covers whatever lies behind it.
  const hill = (top: number, color: string) => {
    const [left, right] = [top + random.between(-12, 12), top + random.between(-12, 12)];
    return fill(`M0 ${left}Q${width / 2} ${top - 24} ${width} ${right}V${height}H0Z`, color);
  };
  const oval = (x: number, y: number, across: number, color: string) =>
    fill(
      `M${x - across} ${y}a${across} ${across / 4} 0 1 0 ${2 * across} 0a${across} ${across / 4} 0 1 0 ${-2 * across} 0`,
      color,
    );
  // Drawn before the nearer hill, which can hide their feet.
  const trees = range(14).map(() =>
    disc(random.between(0, width), horizon - random.between(0, 10), random.between(7, 14), '#2f6b3a'),
  );
  // At a width of 320 the bunker's middle is 96 from the green's, more than their half widths of
  // 64 and 25.6 together, so the two do not touch.
  const bunkerX = green.x + width * random.pick([-0.3, 0.3]);
  return svg(
    fill(`M0 0H${width}V${height}H0Z`, `hsl(${random.between(195, 215)},70%,78%)`) +
      hill(horizon, '#5d9c59') +
      trees.join('') +
      hill(height * 0.55, '#4a8a48') +
      oval(green.x, green.y, width * 0.2, '#86c46c') +
      oval(bunkerX, green.y + height * 0.08, width * 0.08, '#ecdcae') +
      stroke(`M${green.x} ${green.y}v${-height * 0.38}`, '#f5f5f5', 2.5) +
      fill(
        `M${green.x} ${green.y - height * 0.38}l${width * 0.09} ${height * 0.055}l${-width * 0.09} ${height * 0.055}Z`,
        '#d9342b',
      ),
    width,
    height,
  );
}
