import type { ReactElement } from 'react';

/** A drawing and the coordinate box that it lies in. */
export interface Glyph {
  viewBox: string;
  /** The data of a single path, or a function that builds a drawing of several parts. */
  art: string | (() => ReactElement);
}
