import type { IconName } from '@/constants/IconName';
import { arrowGlyphs } from './arrowGlyphs';
import { brandGlyphs } from './brandGlyphs';
import { controlGlyphs } from './controlGlyphs';
import type { Glyph } from './Glyph';
import { peopleGlyphs } from './peopleGlyphs';
import { sportGlyphs } from './sportGlyphs';
import { thingGlyphs } from './thingGlyphs';

const all = {
  ...arrowGlyphs,
  ...controlGlyphs,
  ...peopleGlyphs,
  ...sportGlyphs,
  ...thingGlyphs,
  ...brandGlyphs,
};

declare module '@/constants/IconName' {
  interface Icons extends Record<keyof typeof all, Glyph> {}
}

/** Every glyph by its name. A map, since the server sends names as well: "constructor" is none of them. */
export const glyphs = new Map(Object.entries(all)) as ReadonlyMap<IconName, Glyph>;
