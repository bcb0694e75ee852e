/*
 * Draws a gallery's layout as a grid of equally sized slots, in a horizontal scroll view nested in
 * a vertical one. The layout comes in through the props and nothing here changes it: presses,
 * sales and new lines go up through callbacks, and the next layout comes back down. The slot size
 * follows from the window width, the column count and whether the gallery is being edited. The
 * grid sits in a captured view, whose measured size goes to the parent for sharing.
 */
import { observer } from 'mobx-react';
import { useEffect, useRef } from 'react';
import { type LayoutChangeEvent, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { CardHeight, CardWidth } from '@/constants/LayoutSizes';
import { AppConfig } from '@/core/AppConfig';
import { WindowStore } from '@/core/stores/WindowStore';
import { placesOf } from '@/core/tools/placesOf';
import { ScrollView } from '@/platform/scrolling/ScrollView';
import { CompactEntityCardDisplay } from '@/shared/cards/CompactEntityCardDisplay';
import { CapturedView } from '@/shared/sharing/CapturedView';
import type { ScreenshotTaker } from '@/shared/sharing/ScreenshotTaker';
import { AnimationTools } from '@/ui/AnimationTools';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { PlusIcon } from '@/ui/buttons/PlusIcon';
import { Icon } from '@/ui/icons/Icon';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { type Axis, cardAt, type GalleryLayout, isPass, type Place, roomFor, slotKey } from './galleryLayout';

interface UserCardAlbumProps {
  layout: GalleryLayout;
  isEditing: boolean;
  /** Waits to be swapped. */
  selected: Place | null;
  /**
   * Undefined until the parent has been measured; the grid then has no minimum height.
   */
  containerHeight?: number;
  taker: ScreenshotTaker;
  onPressSlot: (place: Place) => unknown;
  /** The card there was sold. */
  onSold: (place: Place) => void;
  onAddLine: (axis: Axis) => void;
  /** Of what a share captures. */
  onContentsLayout: (event: LayoutChangeEvent) => void;
}

/**
 * Shared by cardSize and the styles below, so that the computed width matches the space the slots
 * really take.
 */
const Padding = 8;
const Margin = 5;
const AddColumnWidth = 60;
const MostLines = 50;

/** Three columns fill the window; more of them scroll. */
function cardSize(numColumns: number, isEditing: boolean) {
  // Past three columns the size stops shrinking, so five columns get the same cards as three and
  // the grid grows wider than the window. The count must be at least 1, because it divides the
  // room.
  const across = Math.min(3, numColumns);
  // In a window 390 wide, three columns leave 390 - 16 - 30 = 344, about 115 a card. Editing takes
  // another 60 for the add button and leaves about 95. CardWidth caps the result when there are
  // few columns.
  const room = WindowStore.Width - 2 * Padding - 2 * Margin * across - (isEditing ? AddColumnWidth : 0);
  const width = Math.min(CardWidth, room / across);
  return { width, height: (width * CardHeight) / CardWidth };
}

/** A gallery's grid. It only tells of presses. */
export const UserCardAlbum = observer(function UserCardAlbum(props: UserCardAlbumProps) {
  const { layout, isEditing, selected, taker, onPressSlot, onAddLine } = props;
  const { numRows, numColumns } = layout;
  const size = cardSize(numColumns, isEditing);
  // The minimum height is dropped during a screenshot, so that the picture is as tall as the grid
  // and not as the screen.
  const fillsScreen = !isEditing && !taker.isScreenshotting && !AppConfig.IsWeb;

  const scrollView = useRef<ScrollViewInstance>(null);
  const shownColumns = useRef(numColumns);
  // A new column count during editing scrolls to the right end, where an appended column appears.
  // The wait lets the column be laid out first, and the optional call covers a view that is gone
  // by then.
  useEffect(() => {
    if (isEditing && numColumns !== shownColumns.current)
      AnimationTools.WaitForFrames().then(() => scrollView.current?.scrollToEnd());
    // Recorded outside editing too. Otherwise a load that turned 2 columns into 3 would pass for a
    // change once editing starts.
    shownColumns.current = numColumns;
  }, [numColumns, isEditing]);

  function renderSlot(place: Place) {
    const card = cardAt(layout, place);
    const onPress = isEditing ? () => void onPressSlot(place) : undefined;
    // Both ways of selling report the slot and not the card, so the parent knows which place to
    // empty.
    const handleSold = () => props.onSold(place);
    // The key keeps a pass and a card with the same id apart. When another card lands in the slot
    // the key changes, and the component is built anew without state from the previous card.
    if (card)
      return (
        <CompactEntityCardDisplay
          key={`${isPass(card)}_${card.id}`}
          {...size}
          card={card}
          user={card.user}
          isUserPass={isPass(card)}
          canToggleUntouchable={false}
          isSelected={selected !== null && slotKey(selected) === slotKey(place)}
          onPress={onPress}
          onCardQuickSold={handleSold}
          onResold={handleSold}
        />
      );
    // A gap draws nothing here, but the View around it keeps its size, so the cards after it stay
    // in their columns.
    if (!isEditing) return null;
    return (
      <KivoTouchable
        aria-label="Add card"
        hitSlop={null}
        onPress={onPress}
        style={[styles.empty, ThemeStore.Borders.Primary]}
      >
        <Icon name="plus" size={24} fill={ThemeStore.PrimaryColor} />
      </KivoTouchable>
    );
  }

  // Yields false outside editing, which React draws as nothing. The axis also picks the style, so
  // styles must keep the keys row and col.
  const renderAdd = (axis: Axis, label: string) =>
    isEditing && (
      <PlusIcon
        aria-label={label}
        size={24}
        isDisabled={roomFor(layout, axis) <= 0}
        onPress={() => onAddLine(axis)}
        style={styles[axis]}
      />
    );

  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={!AppConfig.IsWeb && styles.end}>
      <ScrollView
        ref={scrollView}
        horizontal
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.across}
      >
        <CapturedView
          taker={taker}
          onLayout={props.onContentsLayout}
          style={[styles.contents, fillsScreen && { minHeight: props.containerHeight }]}
        >
          {placesOf(numRows, MostLines).map((row) => (
            <View key={row} style={StyleConstants.Row}>
              {placesOf(numColumns, MostLines).map((col) => (
                <View key={col} testID={`slot-${slotKey({ row, col })}`} style={[styles.slot, size]}>
                  {renderSlot({ row, col })}
                </View>
              ))}
            </View>
          ))}
          {renderAdd('row', 'Add row')}
        </CapturedView>
        {renderAdd('col', 'Add column')}
      </ScrollView>
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  end: { paddingBottom: 60 },
  across: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  contents: { alignItems: 'center', padding: Padding },
  slot: { margin: Margin },
  empty: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: StyleConstants.BorderRadius,
  },
  row: { marginTop: 8 },
  col: { marginHorizontal: 8, marginBottom: 36 },
});
