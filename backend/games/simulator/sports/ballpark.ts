import { clamp, round } from 'es-toolkit';
import { SportTypes } from '../../../../src/constants/SharedConstants';
import { hashOf, Random } from '../../../Random';
import type { Game } from '../played';

export interface Ballpark {
  name: string;
  /** Feet from home plate to the wall, at even steps from the left foul pole to the right. */
  walls: readonly number[];
  /** Of its drawing. Only the major league's parks are drawn. */
  stadiumCacheKey?: string;
}

const FeetPerUnit = 2.4;

export function ballparkOf({ sport, homeTeam }: Game): Ballpark {
  const random = new Random(hashOf(`ballpark ${homeTeam.id}`));
  const name = `${homeTeam.name} ${random.pick(['Park', 'Field', 'Yard'])}`;
  // As deep as the app's plain outline, so that a home run clears that too.
  if (sport !== SportTypes.MLB) return { name, walls: [388, 385, 398, 385, 388] };
  const walls = [325, 375, 403, 375, 325].map((usual) => usual + random.between(-14, 14));
  return { name, walls, stadiumCacheKey: `ballpark-${homeTeam.id}-${walls.join('-')}` };
}

/** A bearing is in degrees from centre field: the foul lines are at -45, on the left, and 45. */
export function wallAt({ walls }: Ballpark, bearing: number): number {
  const along = ((clamp(bearing, -45, 45) + 45) / 90) * (walls.length - 1);
  const [from, to] = [walls[Math.floor(along)], walls[Math.ceil(along)]];
  return from + (to - from) * (along % 1);
}

/** On the grid of 250 that hits and stadiums share. */
export function spotAt(bearing: number, feet: number) {
  const [turn, units] = [(bearing * Math.PI) / 180, feet / FeetPerUnit];
  return { x: round(125 + Math.sin(turn) * units, 1), y: round(203 - Math.cos(turn) * units, 1) };
}
