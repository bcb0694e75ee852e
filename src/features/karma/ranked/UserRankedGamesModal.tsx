/*
 * Shows the games in which a person ranked as a feed under a header with their name.
 */
import { useState } from 'react';
import type { Id } from '@/api/records/common';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { RankedGames } from './Placings';
import { PlacingsFeed } from './PlacingsFeed';

/** The games on whose boards a person came in among the first. */
export function UserRankedGamesModal({
  userId,
  userName,
  onClose,
}: ModalProps & { userId: Id; userName?: string }) {
  // The initialiser keeps one RankedGames for the life of the modal, so a render does not lose the
  // loaded pages.
  const [games] = useState(() => new RankedGames(userId));
  return (
    <>
      <TextButtonBar header="Ranked Games" headerDetail={userName} onConfirm={onClose} />
      <PlacingsFeed placings={games} />
    </>
  );
}
