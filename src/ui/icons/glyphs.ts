import { arrowGlyphs } from './arrowGlyphs';
import { brandGlyphs } from './brandGlyphs';
import { controlGlyphs } from './controlGlyphs';
import type { Glyph } from './Glyph';
import { peopleGlyphs } from './peopleGlyphs';
import { sportGlyphs } from './sportGlyphs';
import { thingGlyphs } from './thingGlyphs';

/** Every glyph by its name. A map, since the server sends names as well: "constructor" is none of them. */
export const glyphs: ReadonlyMap<string, Glyph> = new Map(
  [arrowGlyphs, controlGlyphs, peopleGlyphs, sportGlyphs, thingGlyphs, brandGlyphs].flatMap(Object.entries),
);
