import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { Emoji } from '@/constants/Emojis';
import { EmojiStore } from '@/models/fans/EmojiStore';
import { type ChosenEmoji, EmojiSelectorButton } from '@/shared/emojis/EmojiSelectorButton';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface EmojiSelectorRowProps {
  emojis: readonly Emoji[];
  onEmojiPress: (chosen: ChosenEmoji) => void;
}

/** One line of the grid. A short one keeps to the columns of the others. */
export const EmojiSelectorRow = observer(function EmojiSelectorRow(props: EmojiSelectorRowProps) {
  const { emojis, onEmojiPress } = props;
  const blanks = EmojiStore.EmojisPerRow - emojis.length;
  return (
    <View style={styles.line}>
      {emojis.map((emoji, column) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a line that the list uses again keeps its buttons.
        <EmojiSelectorButton key={column} emoji={emoji} hitSlop={null} onPress={onEmojiPress} />
      ))}
      {blanks > 0 && <View style={{ flex: blanks }} />}
    </View>
  );
});

const styles = StyleSheet.create({
  line: { flexDirection: 'row', height: 32, marginHorizontal: StyleConstants.ScreenPadding / 2 },
});
