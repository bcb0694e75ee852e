import type { Id } from '@/api/records/common';
import type { GameKey } from '@/api/records/games';
import type { SportTypes } from '@/constants/SharedConstants';

/** What names its game, or a game itself. */
type OfGame = { sport: SportTypes } & ({ gameId: Id; id?: Id } | { gameId?: undefined; id: Id });

/** Tells a game from all others: its id alone may return in another sport. The delays on the device go by it. */
export const gameKeyOf = ({ gameId, id, sport }: OfGame) => `${gameId ?? id}_${sport}`;

export function readGameKey(key: string): GameKey {
  const [gameId, sport] = key.split('_');
  return { gameId, sport: sport as SportTypes };
}
