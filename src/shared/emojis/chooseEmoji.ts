import type { EmojiCountRecord } from '@/api/records/content';
import type { SportTypes } from '@/constants/SharedConstants';
import { ModalStore } from '@/navigation/modals/ModalStore';
import type { ChosenEmoji } from './EmojiSelectorButton';

export interface EmojiPickerOptions {
  /** An item's reactions, offered above the grid. */
  emojis?: readonly EmojiCountRecord[];
  /** The user's own among them. */
  activeEmojiId?: string | null;
  /** That of the item. */
  sport?: SportTypes | null;
  /** Which of `EmojiStore`'s rows it shows. By name, since the catalogue and the memes may still be on their way. */
  rows?: 'DefaultRows' | 'RowsWithoutFavorites' | 'Rows';
}

/** Opens the picker; null if it is closed without a choice. */
export async function chooseEmoji(options: EmojiPickerOptions): Promise<ChosenEmoji | null> {
  const { emoji, emojiId } = await ModalStore.Modals.EmojiSelector(options);
  return emojiId ? { emoji, emojiId } : null;
}
