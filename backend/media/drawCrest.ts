import type { Team } from '../directory/Directory';
import { Random } from '../Random';
import { fill, type Glyph, glyph, stroke, svg } from './svg';

/** With the height and the size of the emblem that fits each. */
const shapes = [
  { outline: 'M50 4Q70 14 90 13V50Q90 81 50 97Q10 81 10 50V13Q30 14 50 4Z', y: 48, size: 48 },
  { outline: 'M50 4A46 46 0 1 1 50 96A46 46 0 1 1 50 4Z', y: 50, size: 52 },
  { outline: 'M50 3L92 26V74L50 97L8 74V26Z', y: 50, size: 50 },
  { outline: 'M10 7H90V66L50 96L10 66Z', y: 44, size: 50 },
  { outline: 'M24 6H76Q78 19 91 21V56Q91 84 50 96Q9 84 9 56V21Q22 19 24 6Z', y: 48, size: 50 },
];

/** Laid over the field, a little darker. */
const partitions = [
  'M50 0H100V100H50Z',
  'M0 100L100 0V100Z',
  'M0 72L50 46L100 72V100H0Z',
  'M20 0H32V100H20ZM44 0H56V100H44ZM68 0H80V100H68Z',
  'M0 0H50V100H100V50H0Z',
  'M0 56H100V100H0Z',
];

const trims = ['#f5c84c', '#f3ead3', '#cfd8e3', '#ffffff'];

/** The light trim sets it off from a dark page, the dark edge from a light one. */
export function drawCrest({ id, primaryColorKivo }: Team, emblem: Glyph): string {
  const random = new Random(id);
  const { outline, y, size } = shapes[id % shapes.length];
  const field = `<clipPath id="field"><path d="${outline}"/></clipPath>`;
  const partition = `<g clip-path="url(#field)">${fill(random.pick(partitions), '#000', 0.2)}</g>`;
  const trim = `<g transform="translate(5 5) scale(.9)">${stroke(outline, random.pick(trims), 4)}</g>`;
  return svg(
    field +
      fill(outline, primaryColorKivo) +
      partition +
      stroke(outline, primaryColorKivo, 4) +
      trim +
      glyph(emblem, size, '#fff', y),
  );
}
