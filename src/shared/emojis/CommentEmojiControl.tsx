import { observer } from 'mobx-react';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppConfig } from '@/core/AppConfig';
import { EmojiStore } from '@/models/fans/EmojiStore';
import { HorizontalScrollView } from '@/ui/lists/HorizontalScrollView';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { AddEmojiButton } from './AddEmojiButton';
import { type ChosenEmoji, EmojiSelectorButton } from './EmojiSelectorButton';

interface CommentEmojiControlProps {
  isSpacedLeft?: boolean;
  style?: StyleProp<ViewStyle>;
  onAddEmoji: (chosen: ChosenEmoji) => void;
}

/** Most bars are never scrolled: a phone builds these few as the keyboard comes up, and the rest on demand. */
const FirstEmojis = 10;
const CellWidth = 36;
const hitSlop = { top: 4, bottom: 4 };

/** The user's frequent emojis and the way to all others, beside a composer. */
export const CommentEmojiControl = observer(function CommentEmojiControl(props: CommentEmojiControlProps) {
  const { isSpacedLeft, style, onAddEmoji } = props;
  const [isCapped, setIsCapped] = useState(!AppConfig.IsWeb);
  const frequent = EmojiStore.FrequentEmojis;
  if (frequent.length === 0) return null;

  const emojis = isCapped ? frequent.slice(0, FirstEmojis) : frequent;
  return (
    <View style={[StyleConstants.Row, style]}>
      <HorizontalScrollView
        style={styles.line}
        contentContainerStyle={[styles.emojis, isSpacedLeft && styles.spaced]}
        scrollEventThrottle={200}
        onScroll={() => setIsCapped(false)}
        // A bar with room for all of the first few could never be scrolled.
        onLayout={({ nativeEvent }) =>
          nativeEvent.layout.width >= FirstEmojis * CellWidth && setIsCapped(false)
        }
      >
        {emojis.map((emoji, place) => (
          <EmojiSelectorButton
            // biome-ignore lint/suspicious/noArrayIndexKey: a meme that is also a favourite stands twice.
            key={`${place} ${emoji.id}`}
            emoji={emoji}
            size={24}
            isFlexed={false}
            hitSlop={hitSlop}
            style={styles.emoji}
            onPress={onAddEmoji}
          />
        ))}
      </HorizontalScrollView>
      <AddEmojiButton rows="Rows" hitSlop={null} style={styles.add} onAddEmoji={onAddEmoji} />
    </View>
  );
});

const styles = StyleSheet.create({
  line: { flex: 1 },
  emojis: { alignItems: 'center', paddingVertical: hitSlop.top, paddingRight: StyleConstants.ScreenPadding },
  spaced: { paddingLeft: StyleConstants.ScreenPadding - 6 },
  emoji: { width: CellWidth, height: 24 },
  add: { width: 56, height: 30, alignItems: 'flex-end', paddingRight: StyleConstants.ScreenPadding },
});
