import { clamp, range } from 'es-toolkit';

/** 0, 1, 2 and so on: a place for each thing that the server has counted, as far as `most` of them can be drawn. */
export const placesOf = (count: unknown, most: number): number[] =>
  range(clamp(Math.floor(Number(count)) || 0, 0, most));
