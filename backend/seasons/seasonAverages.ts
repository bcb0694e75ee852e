import { mapValues, round } from 'es-toolkit';
import type { SportTypes } from '../../src/constants/SharedConstants';
import type { World } from '../World';
import { Seasons } from './Seasons';

/** Gives a player's averages by stat; none for somebody without a game. */
export function seasonAverages(world: World, sport: SportTypes) {
  const players = world.of(Seasons).players({ sport });
  return (playerId: number): Record<string, number> => {
    const sum = players.of(playerId);
    return sum ? mapValues(sum.total, (total = 0) => round(total / sum.lines.length, 1)) : {};
  };
}
