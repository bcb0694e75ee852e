import type { CardPack } from '@/api/records/cards';

/** Tells packs apart: one kind can be on offer for several games, players or reservations at once. */
export const clientPackKey = ({ packIdentifer, reservationId, gameId, entityId }: CardPack) =>
  [packIdentifer, reservationId, gameId, entityId].map((part) => part || 'default').join('_');
