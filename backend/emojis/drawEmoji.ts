/*
 * Turns an emoji's id into an SVG made of layers, each a stroked path or a Twemoji picture read
 * from the installed package. The catalogue is asked first for a character, then the extras for a
 * ready list of layers. Files are read again on each call.
 */
import { readFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { RedCardEmojiId, SkinToneHands, StandardCategoryEmojiId } from '../../src/constants/Emojis';
import { emojisById } from './knownEmojis';
import { type Layer, memes } from './seedMemes';

const folder = dirname(require.resolve('@twemoji/svg/package.json'));

const whole = (unicode: string): Layer[] => [[unicode, 0, 0, 36]];

/** The pictures of what the catalogue does not hold. */
const extras = new Map<string, Layer[]>([
  ...memes.map(({ id, layers }) => [id, layers] as const),
  [StandardCategoryEmojiId, whole('😂')],
  [
    RedCardEmojiId,
    [
      ['🟥', 6, 0, 24],
      ['🟥', 6, 12, 24],
    ],
  ],
  [SkinToneHands.Light, whole('✋🏻')],
  [SkinToneHands.MediumLight, whole('✋🏼')],
  [SkinToneHands.Medium, whole('✋🏽')],
  [SkinToneHands.MediumDark, whole('✋🏾')],
  [SkinToneHands.Dark, whole('✋🏿')],
]);

/** An SVG; nothing for an id that is no emoji's. */
export async function drawEmoji(id: string): Promise<string | undefined> {
  // Memes are in this map too but have no unicode, so they go on to the extras.
  const unicode = emojisById.get(id)?.unicode;
  const layers = unicode ? whole(unicode) : extras.get(id);
  if (!layers) return undefined;
  // Promise.all keeps the order of the layers, and later ones are painted over earlier ones.
  const drawn = await Promise.all(layers.map(drawLayer));
  return `<svg xmlns="http://www.w3.org/2000/svg" width="160" height="160" viewBox="0 0 36 36">${drawn.join('')}</svg>`;
}

async function drawLayer(layer: Layer): Promise<string> {
  if ('line' in layer) {
    const pen = 'fill="none" stroke-width="8" stroke-linecap="round" stroke-linejoin="round"';
    return `<path d="${layer.line}" stroke="${layer.color}" ${pen}/>`;
  }
  const [unicode, x, y, size] = layer;
  // Some files are named with the variation selector, most without.
  const picture = await readPicture(unicode.replaceAll('\uFE0F', '')).catch(() => readPicture(unicode));
  const contents = picture.replace(/^<svg[^>]*>|<\/svg>\s*$/g, '');
  // The offset is in units of the 36 square and is not scaled: a layer of 7, 13, 22 shrinks to
  // 22/36 and then moves by 7 and 13.
  return `<g transform="translate(${x} ${y}) scale(${size / 36})">${contents}</g>`;
}

function readPicture(unicode: string): Promise<string> {
  // Spreading splits by code point and not by UTF-16 unit, so '✋🏻' gives 270b-1f3fb.
  const name = [...unicode].map((character) => character.codePointAt(0)?.toString(16)).join('-');
  return readFile(join(folder, `${name}.svg`), 'utf8');
}
