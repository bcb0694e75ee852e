/*
 * Draws a broadcaster's glyph on a rounded, coloured rectangle, with a tower on purple for unknown
 * keys.
 */
import { type Glyph, glyph, svg } from './svg';

const looks = new Map<string, readonly [glyph: Glyph, color: string]>([
  ['harbor-sports', ['faAnchor', '#14688f']],
  ['northlight-tv', ['faMountainSun', '#1f7a5a']],
]);

/** A channel's mark, in the shape of a screen. */
export function drawBroadcaster(key: string): string {
  const [name, color] = looks.get(key) ?? ['faTowerBroadcast', '#5b45c2'];
  // The glyph's 42 is half the height of 84.
  return svg(
    `<rect width="100" height="84" rx="18" fill="${color}"/>${glyph(name, 54, '#fff', 42)}`,
    100,
    84,
  );
}
