/*
 * Sums up an item's reactions as a stack of emojis with a total, and opens the picker when
 * pressed. The user's own emoji is first added to the list if it is missing; the total, the
 * ranking and the picker all work from that completed list. A choice is only reported through
 * `onAddEmoji`, and the display follows when new props or observed values arrive.
 */
import { compact, sortBy, sumBy } from 'es-toolkit';
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { EmojiCountRecord } from '@/api/records/content';
import { InteractionButtonSize, InteractionSize } from '@/constants/LayoutSizes';
import { MediaCategories } from '@/constants/SharedConstants';
import { TimeStore } from '@/core/stores/TimeStore';
import { EmojiStore } from '@/models/fans/EmojiStore';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { ImageStack } from '@/ui/images/ImageStack';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { chooseEmoji, type EmojiPickerOptions } from './chooseEmoji';
import type { ChosenEmoji } from './EmojiSelectorButton';
import { type CountLook, InteractionCount } from './InteractionCount';

interface InteractionRowEmojisProps extends CountLook, Pick<EmojiPickerOptions, 'sport'> {
  emojis: readonly EmojiCountRecord[];
  activeEmojiId: string;
  numVisible?: number;
  /** In a replay, shown in place of the sum. */
  replayCount?: number;
  size?: number;
  style?: StyleProp<ViewStyle>;
  onAddEmoji: (chosen: ChosenEmoji) => void;
}

/** The reactions to an item once the user has joined in: theirs, the most used, and the sum. */
export const InteractionRowEmojis = observer(function InteractionRowEmojis(props: InteractionRowEmojisProps) {
  const { activeEmojiId, numVisible = 3, replayCount, size = InteractionSize, style, onAddEmoji } = props;
  // An item holds its most used emojis only, and the user's may not be one of them.
  const isListed = props.emojis.some(({ emojiId }) => emojiId === activeEmojiId);
  // Builds a new array, leaving the item's own untouched. Listed counts of 5, 3, 1 and 1 with an
  // unlisted user emoji give a total of 11.
  const emojis = isListed ? props.emojis : [...props.emojis, { emojiId: activeEmojiId, count: 1 }];
  // A replay count of 0 still replaces the sum, since only null or undefined falls through.
  const total = replayCount ?? sumBy(emojis, ({ count }) => count);
  const now = TimeStore.Present;
  // The user's emoji leads whatever its count; the others follow by falling count, and equal
  // counts by earlier `createdAt`. One without a date is treated as created now. For a: 5, b: 3
  // and c: 1, with c the user's, the order is c, a, b.
  const ranked = sortBy<EmojiCountRecord>(emojis, [
    ({ emojiId }) => (emojiId === activeEmojiId ? 0 : 1),
    ({ count }) => -count,
    ({ createdAt }) => (createdAt ? Date.parse(createdAt) : now),
  ]);
  const images = ranked
    .slice(0, numVisible)
    .map(({ emojiId }) => ({ category: MediaCategories.Emoji, key: emojiId }));

  // Without a choice from the picker nothing is reported.
  const openPicker = async () => {
    const chosen = await chooseEmoji({ emojis, activeEmojiId, sport: props.sport });
    if (chosen) onAddEmoji(chosen);
  };

  // `compact` drops an unknown name or a total of 0, so the label has no empty parts. A long press
  // does the same as a tap.
  return (
    <KivoTouchable
      aria-label={compact(['Change reaction', EmojiStore.NameOf(activeEmojiId), total]).join(', ')}
      hitSlop={StyleConstants.DefaultVerticalHitSlop}
      delayLongPress={StyleConstants.FastLongPressMs}
      style={[styles.summary, style]}
      onPress={openPicker}
      onLongPress={openPicker}
    >
      <ImageStack images={images} size={size} />
      <InteractionCount
        count={total}
        color="primary"
        isDynamic={props.isDynamic}
        isCompact={props.isCompact}
        style={styles.count}
      />
    </KivoTouchable>
  );
});

const styles = StyleSheet.create({
  summary: { ...StyleConstants.Row, gap: 4 },
  count: { lineHeight: InteractionButtonSize, textAlign: 'right' },
});
