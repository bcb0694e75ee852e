import { range } from 'es-toolkit';
import { CardHeight, CardWidth } from '../../../src/constants/LayoutSizes';
import { hashOf, Random } from '../../Random';
import { fill, svg } from '../svg';
import { type Canvas, type Finish, finishes } from './finishes';

// Gradients and lines only: a grid shows dozens of these, and filters would be drawn again as it scrolls.

type Stop = readonly [offset: number, color: string, opacity?: number];

const stopsOf = (stops: readonly Stop[]) =>
  stops
    .map(
      ([offset, color, opacity = 1]) =>
        `<stop offset="${offset}" stop-color="${color}" stop-opacity="${opacity}"/>`,
    )
    .join('');

const linear = (id: string, direction: 'down' | 'across', ...stops: Stop[]) =>
  `<linearGradient id="${id}" x2="${direction === 'down' ? 0 : 1}" y2="1">${stopsOf(stops)}</linearGradient>`;

const radial = (id: string, { x, y }: Canvas, radius: number, ...stops: Stop[]) =>
  `<radialGradient id="${id}" gradientUnits="userSpaceOnUse" cx="${x}" cy="${y}" r="${radius}">${stopsOf(stops)}</radialGradient>`;

const cover = (id: string) => `<rect width="100%" height="100%" fill="url(#${id})"/>`;

/** A line in the frame's metal, so far inside an edge with corners of that radius. */
const rim = ({ width, height }: Canvas, radius: number, inset: number, thickness: number, opacity = 1) =>
  `<rect x="${inset}" y="${inset}" width="${width - 2 * inset}" height="${height - 2 * inset}" rx="${radius - inset}" fill="none" stroke="url(#metal)" stroke-width="${thickness}" opacity="${opacity}"/>`;

const metalOf = ({ metal: [light, tone, dark] }: Finish) =>
  linear(
    'metal',
    'across',
    [0, light],
    [0.18, tone],
    [0.38, dark],
    [0.52, light],
    [0.66, tone],
    [0.86, dark],
    [1, tone],
  );

function groundOf(finish: Finish, canvas: Canvas, reach: number, strength = 1): string {
  const [glow, body, shade] = finish.ground;
  const light = radial('ground', canvas, reach, [0, glow], [0.52, body], [1, shade]);
  return `${metalOf(finish)}${light}${cover('ground')}<g opacity="${strength}">${finish.pattern(canvas)}</g>`;
}

/** Darkens the bands that white text stands on: each stop is a share of the height, and how dark it is there. */
const shadeOf = ({ ground }: Finish, ...bands: [offset: number, opacity: number][]) =>
  linear('shade', 'down', ...bands.map(([offset, opacity]): Stop => [offset, ground[2], opacity])) +
  cover('shade');

const gloss =
  linear(
    'gloss',
    'across',
    [0.1, '#fff', 0],
    [0.3, '#fff', 0.13],
    [0.302, '#fff', 0],
    [0.7, '#fff', 0],
    [0.82, '#fff', 0.06],
    [0.822, '#fff', 0],
  ) + cover('gloss');

const star = (x: number, y: number, size: number) =>
  `M${x} ${y - size}Q${x} ${y} ${x + size} ${y}Q${x} ${y} ${x} ${y + size}Q${x} ${y} ${x - size} ${y}Q${x} ${y} ${x} ${y - size}z`;

/** Down both sides, within `margin` of the edge, where they cover nothing. */
const sparklesOf = ({ width, random }: Canvas, count: number, margin: number, top: number, bottom: number) =>
  range(count)
    .map((index) => {
      const inset = random.between(8, margin);
      const y = Math.round(top + ((bottom - top) * (index + 0.5)) / count);
      return fill(
        star(index % 2 ? inset : width - inset, y, random.between(3, 7)),
        '#fff',
        random.between(6, 10) / 10,
      );
    })
    .join('');

/** Keeps the frame's highlights from running into a white page. */
const outline = `<rect width="${CardWidth}" height="${CardHeight}" rx="16" fill="none" stroke="#000" stroke-opacity=".6" stroke-width="1.6"/>`;

const frameOf = (canvas: Canvas) => rim(canvas, 16, 1.75, 3.5) + rim(canvas, 16, 6, 0.6, 0.55) + outline;

const cardCanvas = (key: string, y: number): Canvas => ({
  width: CardWidth,
  height: CardHeight,
  x: CardWidth / 2,
  y,
  random: new Random(hashOf(key)),
});

function drawBackground(finish: Finish, key: string): string {
  const canvas = cardCanvas(key, 96);
  const art =
    groundOf(finish, canvas, 250, 0.8) +
    shadeOf(finish, [0, 0.58], [0.2, 0.5], [0.4, 0.68], [0.66, 0.62], [1, 0.5]) +
    gloss +
    frameOf(canvas) +
    sparklesOf(canvas, finish.sparkles / 2, 9, 30, 270);
  return svg(art, CardWidth, CardHeight);
}

/** The window behind the traits, of which a performance's card shows the upper half. */
function drawWindow(finish: Finish, key: string): string {
  const canvas = { ...cardCanvas(key, 62), width: CardWidth - 32, height: 140, x: CardWidth / 2 - 16 };
  const art =
    groundOf(finish, canvas, 175) +
    shadeOf(finish, [0, 0.4], [0.2, 0], [0.62, 0], [0.84, 0.5], [1, 0.55]) +
    sparklesOf(canvas, finish.sparkles, 34, 8, 104);
  return svg(art, canvas.width, canvas.height);
}

/** Lit from behind the portrait, whose height on the card depends on the lines under it. */
function drawPass(finish: Finish, key: string): string {
  const canvas = cardCanvas(key, 106);
  const art =
    groundOf(finish, canvas, 215) +
    shadeOf(finish, [0, 0.65], [0.2, 0.05], [0.48, 0.05], [0.64, 0.66], [1, 0.78]) +
    gloss +
    frameOf(canvas) +
    sparklesOf(canvas, finish.sparkles, 44, 44, 160);
  return svg(art, CardWidth, CardHeight);
}

/** The foil that lies over a prestiged card: a rainbow in its frame, and a breath of one across it. */
function drawFoil(_finish: Finish, key: string): string {
  const canvas = cardCanvas(key, 96);
  const hues = ['#ff7ad9', '#ffd86b', '#7dffb5', '#6bd5ff', '#b98cff'];
  const rainbow = (opacity: number) =>
    [...hues, ...hues].map((hue, index): Stop => [index / (2 * hues.length - 1), hue, opacity]);
  const art =
    linear('metal', 'across', ...rainbow(1)) +
    linear('foil', 'across', ...rainbow(0.13)) +
    cover('foil') +
    frameOf(canvas) +
    sparklesOf(canvas, 8, 9, 20, 285);
  return svg(art, CardWidth, CardHeight);
}

const drawings: Record<string, (finish: Finish, key: string) => string> = {
  cardbackgrounds: drawBackground,
  cardtraits: drawWindow,
  cardflairs: drawFoil,
  passbackgrounds: drawPass,
};

/** The art of cards and passes, without letters and dark enough for white ones. A key is a rarity, or gets one by lot. */
export function drawCardArt(folder: string, key: string): string | undefined {
  if (!Object.hasOwn(drawings, folder)) return undefined;
  const all = Object.values(finishes);
  return drawings[folder](Object.hasOwn(finishes, key) ? finishes[key] : all[hashOf(key) % all.length], key);
}
