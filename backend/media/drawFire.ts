import { Random } from '../Random';
import { fill, svg } from './svg';

const hues = new Map(
  Object.entries({ red: 0, orange: 24, yellow: 46, green: 150, blue: 204, purple: 256, pink: 332 }),
);

/** So that the flames have no hard edge where a card turns them or sets them in its middle. */
const fadingFoot =
  '<linearGradient id="fade" x2="0" y2="1"><stop offset=".6" stop-color="#fff"/><stop offset="1"/></linearGradient>' +
  '<mask id="foot"><rect width="200" height="80" fill="url(#fade)"/></mask>';

/** A wall of flames on nothing, faint enough for text on any theme. The key is a colour and "fire". */
export function drawFire(key: string): string {
  const hue = hues.get(key.toLowerCase().replace(/fire$/, '')) ?? 24;
  const random = new Random(1);
  const wall = (tallest: number, color: string) => {
    let outline = 'M0 80';
    for (let x = 0; x < 200; x += 20) {
      const tip = 80 - random.between(tallest * 0.6, tallest);
      const foot = 80 - tallest * 0.3;
      outline += `V${foot}C${x - 2} ${foot - 14} ${x + 14} ${tip + 16} ${x + 9} ${tip}C${x + 22} ${tip + 12} ${x + 14} ${foot} ${x + 20} ${foot}`;
    }
    return fill(`${outline}V80Z`, color, 0.16);
  };
  const flames =
    wall(80, `hsl(${hue},95%,50%)`) +
    wall(55, `hsl(${hue + 8},100%,52%)`) +
    wall(30, `hsl(${hue + 18},100%,58%)`);
  return svg(`${fadingFoot}<g mask="url(#foot)">${flames}</g>`, 200, 80);
}
