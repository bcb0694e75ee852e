import { useCallback, useState } from 'react';
import type { Id } from '@/api/records/common';
import { FlashEmoji } from './FlashEmoji';

/**
 * The pop of the user's own reaction: what to draw over the item, and the `onEmojiAdded` that starts it. It belongs
 * to the item that it began on, and does not go with a row that a list uses for another.
 */
export function useFlashEmoji(itemId: Id, topBuffer?: number) {
  const [flash, setFlash] = useState<{ itemId: Id; emojiId: string } | null>(null);
  if (flash && flash.itemId !== itemId) setFlash(null);
  const start = useCallback((emojiId: string) => setFlash({ itemId, emojiId }), [itemId]);
  const view = flash && (
    <FlashEmoji
      key={flash.emojiId}
      emojiId={flash.emojiId}
      topBuffer={topBuffer}
      onComplete={() => setFlash(null)}
    />
  );
  return [view, start] as const;
}
