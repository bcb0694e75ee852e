/*
 * Draws a horizontal strip of emojis with their counts and marks the one whose id equals
 * `activeEmojiId`. A press hands the chosen emoji straight to `onAddEmoji`, for the marked one
 * too; the strip itself keeps no state.
 */
import { compact } from 'es-toolkit';
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { EmojiCountRecord } from '@/api/records/content';
import { EmojiStore } from '@/models/fans/EmojiStore';
import { type ChosenEmoji, EmojiSelectorButton } from '@/shared/emojis/EmojiSelectorButton';
import { HorizontalScrollView } from '@/ui/lists/HorizontalScrollView';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface EmojiSelectorSelectedEmojisProps {
  /**
   * The ids serve as React keys, so each may come only once.
   */
  emojis: readonly EmojiCountRecord[];
  activeEmojiId?: string | null;
  style?: StyleProp<ViewStyle>;
  onAddEmoji: (chosen: ChosenEmoji) => void;
}

/** What people have reacted with, the user's own marked. */
export const EmojiSelectorSelectedEmojis = observer(function EmojiSelectorSelectedEmojis(
  props: EmojiSelectorSelectedEmojisProps,
) {
  const { emojis, activeEmojiId, style, onAddEmoji } = props;
  const { primaryBackground, primaryBorder, gray0Border } = useContext(ThemeContext);
  return (
    <HorizontalScrollView style={[styles.strip, style]} contentContainerStyle={styles.emojis}>
      {emojis.map(({ emojiId, count }) => {
        const isSelected = emojiId === activeEmojiId;
        // For the label, `compact` drops a missing name or a count of 0 before the join: "Fire"
        // and 3 give "Fire, 3", and a count alone gives "3" with no stray comma.
        return (
          <EmojiSelectorButton
            key={emojiId}
            emojiId={emojiId}
            amount={count}
            label={compact([EmojiStore.NameOf(emojiId), count]).join(', ')}
            size={24}
            isFlexed={false}
            isSelected={isSelected}
            style={[styles.emoji, isSelected ? [primaryBackground, primaryBorder] : gray0Border]}
            onPress={onAddEmoji}
          />
        );
      })}
    </HorizontalScrollView>
  );
});

/**
 * A React Native scroll view grows and shrinks by default; both are turned off, so that the strip
 * stays 48 high beside the grid in a column.
 */
const styles = StyleSheet.create({
  strip: { height: 48, flexGrow: 0, flexShrink: 0 },
  emojis: { alignItems: 'center', gap: 8, paddingHorizontal: 8 },
  emoji: { paddingHorizontal: 8, borderWidth: 1, borderRadius: StyleConstants.BorderRadius },
});
