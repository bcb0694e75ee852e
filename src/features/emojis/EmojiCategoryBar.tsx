/*
 * Draws a strip of category buttons under the emoji grid and keeps it in step with the grid's
 * scrolling. The first visible row of the list decides which category is marked, and a change of
 * that mark scrolls the strip to bring its button towards the middle. A press goes the other way
 * and scrolls the list to the category's header row.
 */
import { computed } from 'mobx';
import { observer } from 'mobx-react';
import { useEffect, useMemo, useRef } from 'react';
import { type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { WindowStore } from '@/core/stores/WindowStore';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import type { EmojiGridRow } from '@/models/fans/EmojiTools';
import { EmojiSelectorButton } from '@/shared/emojis/EmojiSelectorButton';
import { HorizontalScrollView } from '@/ui/lists/HorizontalScrollView';
import type { ListHandle } from '@/ui/lists/listProps';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';

interface EmojiCategoryBarProps {
  rows: readonly EmojiGridRow[];
  /** The list that draws them, once it is mounted. */
  list: ListHandle | null;
}

/**
 * The styles and the scroll sum below both use these two numbers, so a button's place can be
 * worked out without measuring.
 */
const CellWidth = 32;
const Gap = 4;

/** A button for each category, which jumps there. The one in view is marked. */
export const EmojiCategoryBar = observer(function EmojiCategoryBar({ rows, list }: EmojiCategoryBarProps) {
  const bar = useRef<ScrollViewInstance>(null);
  // `index` is the place among all rows, as the list counts them, not among the categories. With
  // headers at rows 0, 5 and 12 and row 7 on top, the second category is marked. Before the list
  // is mounted the comparison is with -1, so none is.
  const categories = useMemo(
    () => rows.flatMap((row, index) => (row.type === 'Category' ? { ...row, index } : [])),
    [rows],
  );
  // Computed: scrolling within a category draws nothing here.
  const selected = useMemo(
    () =>
      computed(() => categories.findLastIndex(({ index }) => index <= (list?.visibleItemIndices[0] ?? -1))),
    [categories, list],
  ).get();

  // A phone has no room for all the buttons.
  useEffect(() => {
    // Button 5 has its middle at 5 * 36 + 16 = 196; in a window 360 wide the strip scrolls to 16.
    // With nothing marked, -1 gives -20, which is held at 0.
    const middle = selected * (CellWidth + Gap) + CellWidth / 2;
    bar.current?.scrollTo({ x: Math.max(0, middle - WindowStore.Width / 2), animated: true });
  }, [selected]);

  const jumpTo = (index: number) => {
    HapticFeedbackTools.LightImpact();
    list?.scrollToIndex(index, false);
  };

  return (
    <View style={[styles.bar, ThemeStore.Borders.Gray0]}>
      <HorizontalScrollView
        ref={bar}
        contentContainerStyle={[styles.buttons, { paddingBottom: WindowStore.insets.bottom + 8 }]}
      >
        {categories.map(({ name, categoryEmojiId, index }, place) => (
          <EmojiSelectorButton
            key={name}
            emojiId={categoryEmojiId}
            label={name}
            size={20}
            isFlexed={false}
            isSelected={place === selected}
            hitSlop={null}
            style={[styles.button, place === selected && ThemeStore.Backgrounds.Primary]}
            onPress={() => jumpTo(index)}
          />
        ))}
      </HorizontalScrollView>
    </View>
  );
});

const styles = StyleSheet.create({
  bar: { borderTopWidth: 1 },
  buttons: { gap: Gap, paddingTop: 8, paddingHorizontal: StyleConstants.ScreenPadding / 2 },
  button: { width: CellWidth, borderRadius: StyleConstants.BorderRadius },
});
