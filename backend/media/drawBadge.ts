/*
 * Draws a badge as stacked hexagons with a white glyph on top, its glyph and colour looked up by
 * key; an unknown key gets a star on blue.
 */
import { fill, type Glyph, glyph, svg } from './svg';

const looks = new Map<string, readonly [glyph: Glyph, color: string]>([
  ['streak', ['faFire', '#d9531e']],
  ['picks', ['faBullseye', '#1f9254']],
  ['founder', ['faFlag', '#5b45c2']],
  ['owl', ['faMoon', '#27346b']],
  ['packs', ['faBoxOpen', '#0f8b99']],
  ['voice', ['faBullhorn', '#2563b8']],
  ['clutch', ['faStopwatch', '#b3261e']],
  ['upset', ['faBolt', '#a86a08']],
  ['gem', ['faGem', '#9c36b5']],
  ['heart', ['faHeart', '#d6336c']],
]);

/** A six-sided plaque with a golden rim. */
export function drawBadge(key: string): string {
  const [name, color] = looks.get(key) ?? ['faStar', '#2563b8'];
  // Later shapes cover earlier ones: the smaller hexagon leaves the gold showing as a rim, and the
  // pale one lightens only the upper left.
  return svg(
    fill('M50 1L93 25.5V74.5L50 99L7 74.5V25.5Z', '#e8b53c') +
      fill('M50 8L87 29V71L50 92L13 71V29Z', color) +
      fill('M50 8L87 29L13 71V29Z', '#fff', 0.14) +
      glyph(name, 44, '#fff'),
  );
}
