import { clamp } from 'es-toolkit';
import type { Player } from '../../directory/Directory';
import type { Match } from '../../games/simulator/Match';
import type { Play } from '../../games/simulator/played';
import { hashOf, Random } from '../../Random';

/** In yards from where the ball lay, as the offence sees it. */
export type Spot = readonly [ahead: number, right: number];

/** A run or a pass, read from its play. */
export interface Snap {
  kind: 'rush' | 'catch' | 'incomplete' | 'interception' | 'sack';
  gain: number;
  /** Where a pass came down, or a run went through the line. */
  target: Spot;
  /** Who ran with the ball, or was thrown to. */
  carrier?: Player;
  passer?: Player;
  /** Who tackled, or took the ball away. */
  stopper?: Player;
}

/** From and to, ahead and to the right, by the words of an incomplete pass. */
const aims: Record<string, [number, number, number, number]> = {
  'short left': [2, 9, -21, -10],
  'short right': [2, 9, 10, 21],
  'over the middle': [6, 18, -5, 5],
  deep: [21, 42, -20, 20],
};

/** The same whenever it is asked, so that the replay and the passer's chart agree. Null for a kick. */
export function snapOf({ book }: Match, play: Play): Snap | null {
  const cast = book.castOf(play);
  const who = (...stats: string[]) => cast.find(([, tally]) => stats.some((stat) => tally?.[stat]))?.[0];
  const { totalYardsGained: gain = 0, yardsToEndzone = 0 } = play.additionalInfo ?? {};
  const random = new Random(hashOf(`snap ${play.id}`));
  const players = { passer: who('att'), stopper: who('tkl', 'int', 'fr') };

  if (who('sack')) return { ...players, kind: 'sack', gain, target: [gain, random.between(-4, 4)] };
  if (who('car')) {
    const target: Spot = [Math.min(0, gain), random.pick([-8, -5, -1, 1, 5, 8])];
    return { ...players, kind: 'rush', gain, target, carrier: who('car') };
  }
  if (who('rec')) {
    const target: Spot = [Math.round(gain * (0.4 + 0.6 * random.next())), random.between(-20, 20)];
    return { ...players, kind: 'catch', gain, target, carrier: who('rec') };
  }
  if (!players.passer) return null;
  const [, [near, far, left, right] = [10, 28, -16, 16]] =
    Object.entries(aims).find(([words]) => play.label?.endsWith(words)) ?? [];
  const target: Spot = [clamp(random.between(near, far), yardsToEndzone + 8), random.between(left, right)];
  if (who('int')) return { ...players, kind: 'interception', gain, target };
  return { ...players, kind: 'incomplete', gain, target, carrier: cast[1]?.[0] };
}
