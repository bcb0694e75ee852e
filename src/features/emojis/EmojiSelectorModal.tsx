/*
 * Puts together the emoji picker: an optional description, the emojis already in use, and the full
 * grid. A choice from the strip or the grid runs through `choose` and answers the modal; the clear
 * button answers with a null id instead. Closing the favourites editor changes the grid's key,
 * which mounts it anew.
 */
import { observer } from 'mobx-react';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Emoji } from '@/constants/Emojis';
import { EmojiStore } from '@/models/fans/EmojiStore';
import type { EmojiPickerOptions } from '@/shared/emojis/chooseEmoji';
import type { ChosenEmoji } from '@/shared/emojis/EmojiSelectorButton';
import { TextButton } from '@/ui/buttons/TextButton';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { EmojiSelector } from './EmojiSelector';
import { EmojiSelectorSelectedEmojis } from './EmojiSelectorSelectedEmojis';
import { pickerFrame } from './pickerFrame';

interface EmojiSelectorModalProps
  extends ModalProps<{ emojiId: string | null; emoji?: Emoji }>,
    EmojiPickerOptions {
  /**
   * `canClear` needs this: without a description, or with an empty one, the block that holds the
   * button is not drawn.
   */
  description?: string;
  /** Under the description, a button that answers with null. */
  canClear?: boolean;
}

/** The emoji picker. */
export const EmojiSelectorModal = observer(function EmojiSelectorModal(props: EmojiSelectorModalProps) {
  // `rows` is the name of a property of `EmojiStore`, not the rows themselves. It is looked up on
  // each render.
  const { emojis, activeEmojiId, description, canClear, rows = 'DefaultRows', onConfirm } = props;
  // Serves only as the grid's key. A new value throws away its state, with the list providers and
  // the scroll position.
  const [nonce, setNonce] = useState(1);
  useEffect(() => void EmojiStore.CheckLoadMemeEmojis(), []);
  // Passes on just these two fields, and stays the same function for as long as `onConfirm` does.
  const choose = useCallback(({ emoji, emojiId }: ChosenEmoji) => onConfirm({ emoji, emojiId }), [onConfirm]);

  return (
    <View style={pickerFrame()}>
      {description ? (
        <View style={[StyleConstants.ItemPadding, ThemeStore.ItemBorderedStyle]}>
          <KivoText type="bigBody" numberOfLines={null}>
            {description}
          </KivoText>
          {canClear && (
            <TextButton text="Clear" style={styles.clear} onPress={() => onConfirm({ emojiId: null })} />
          )}
        </View>
      ) : null}
      {emojis?.length ? (
        <EmojiSelectorSelectedEmojis
          emojis={emojis}
          activeEmojiId={activeEmojiId}
          style={ThemeStore.ItemBorderedStyle}
          onAddEmoji={choose}
        />
      ) : null}
      <EmojiSelector
        // After the favourites were edited it starts again at the top, where they stand.
        key={nonce}
        rows={EmojiStore[rows]}
        onChooseEmoji={choose}
        onFavoritesChange={() => setNonce((visits) => visits + 1)}
      />
    </View>
  );
});

const styles = StyleSheet.create({ clear: { alignSelf: 'flex-start' } });
