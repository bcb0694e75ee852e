import type { GameKey } from '@/api/records/games';

/** Tells a game from all others: its id alone may return in another sport. */
export const gameKeyOf = ({ gameId, sport }: GameKey) => `${gameId}_${sport}`;
