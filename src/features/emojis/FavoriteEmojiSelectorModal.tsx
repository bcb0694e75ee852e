/*
 * Shows the current favourites above a grid of emojis. A tap on a favourite goes to the store's
 * remove method and a tap in the grid to its add method, and the list is drawn from the store
 * again. The component holds no copy of its own, so there is nothing to save or undo on closing.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { NumFavoriteEmojis } from '@/constants/Emojis';
import { EmojiStore } from '@/models/fans/EmojiStore';
import { EmojiSelectorButton } from '@/shared/emojis/EmojiSelectorButton';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { EmojiSelector } from './EmojiSelector';
import { pickerFrame } from './pickerFrame';

/** Edits the user's favourites. Each tap holds at once: there is nothing to confirm. */
export const FavoriteEmojiSelectorModal = observer(function FavoriteEmojiSelectorModal(_props: ModalProps) {
  // Read during render, so the observer can follow it. The limit appears here only as text: every
  // tap in the grid reaches `AddFavoriteEmoji`, however many are chosen. Both store methods are
  // passed without their object and must work when called that way.
  const favorites = EmojiStore.FavoriteEmojis;
  return (
    <View style={pickerFrame()}>
      <View style={[StyleConstants.ItemPadding, ThemeStore.ItemBorderedStyle]}>
        <KivoText type="bigBody" bold role="heading">
          {`Select up to ${NumFavoriteEmojis} favorite emojis`}
        </KivoText>
        <KivoText color="secondary">Tap on an existing favorite to remove it</KivoText>
        <View style={styles.favorites}>
          {favorites.map((emoji) => (
            <EmojiSelectorButton
              key={emoji.id}
              emoji={emoji}
              isFlexed={false}
              hitSlop={null}
              style={styles.favorite}
              onPress={EmojiStore.RemoveFavoriteEmoji}
            />
          ))}
          {favorites.length === 0 && (
            <KivoText color="secondary" style={styles.none}>
              None
            </KivoText>
          )}
        </View>
      </View>
      <EmojiSelector rows={EmojiStore.RowsWithoutFavorites} onChooseEmoji={EmojiStore.AddFavoriteEmoji} />
    </View>
  );
});

/**
 * The buttons are not flexed here, so they need a width of their own to wrap into lines.
 */
const styles = StyleSheet.create({
  favorites: { flexDirection: 'row', flexWrap: 'wrap', marginTop: 8 },
  favorite: { width: 32 },
  none: { lineHeight: 32 },
});
