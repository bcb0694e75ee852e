/*
 * Draws the title of a category in the grid, and beside the favourites' title a button that opens
 * their editor. The row's data come in as props, and the caller is told through
 * `onFavoritesChange` once the editor is done.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FavoritesCategory } from '@/models/fans/EmojiStore';
import type { EmojiHeaderRow } from '@/models/fans/EmojiTools';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { TextButton } from '@/ui/buttons/TextButton';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface EmojiSelectorCategoryHeaderProps extends Pick<EmojiHeaderRow, 'name' | 'hasEmojis'> {
  onFavoritesChange?: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * The grid lays its header rows out with this same number, so the two cannot drift apart.
 */
export const HeaderHeight = 48;

export function EmojiSelectorCategoryHeader(props: EmojiSelectorCategoryHeaderProps) {
  const { name, hasEmojis, onFavoritesChange, style } = props;
  // The callback waits for the modal's promise and runs whatever its result, so it also comes when
  // nothing was changed.
  const editFavorites = async () => {
    await ModalStore.Modals.FavoriteEmojiSelector();
    onFavoritesChange?.();
  };
  return (
    <View style={[styles.header, style]}>
      <KivoTextHeader type="bigBody" style={styles.name}>
        {name}
      </KivoTextHeader>
      {name === FavoritesCategory && (
        <TextButton type="bigBody" text={hasEmojis ? 'Edit' : 'Add'} onPress={editFavorites} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    height: HeaderHeight,
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 8,
    paddingBottom: 4,
    paddingHorizontal: StyleConstants.ScreenPadding / 2,
  },
  // As high as the button beside it.
  name: { lineHeight: 28 },
});
