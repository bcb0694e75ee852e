import { sortBy } from 'es-toolkit';
import { PrimaryColors } from '@/ui/theme/ColorPalettes';
import type { Place } from './geometry';

const { Blue, Green, Yellow, Red, Purple, Orange, Pink } = PrimaryColors;
const Palette = [Blue, Green, Yellow, Red, Purple, Orange, Pink];

export const paletteColor = (index: number): string => Palette[index % Palette.length];

/** Players on one score are the hardest to tell apart, so each score goes through the palette anew. */
export function BuildColorMap(places: ReadonlyMap<number, Place>) {
  const players = sortBy([...places], [([, { order }]) => -order, ([id]) => id]);
  const countByScore = new Map<number, number>();
  const colors = new Map<number, string>();
  for (const [id, { netScore }] of players) {
    const count = countByScore.get(netScore) ?? 0;
    colors.set(id, paletteColor(count));
    countByScore.set(netScore, count + 1);
  }
  return colors;
}
