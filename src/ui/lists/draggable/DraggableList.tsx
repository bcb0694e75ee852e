/*
 * Shows its items in a Feed and turns the offset of a drag into a new place for a row. The
 * handlers reach the rows through extra; what the rows report is kept in draggingId and
 * dragOffsetY, from which the place to land and the displayed items are computed. The entities
 * stay untouched until the drop, when handleDragEnd passes a reordered copy to onUpdateEntities.
 * The owner has to hand the new order back through the props.
 */
import { clamp, mapValues } from 'es-toolkit';
import { actionBound, computed, observable } from 'mobx';
import { observer } from 'mobx-react';
import { type ComponentProps, createRef, type ReactNode } from 'react';
import { AccessibilityInfo, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Id } from '@/api/records/common';
import { ObservedComponent } from '@/core/screens/ObservedComponent';
import { ReactionEnabled } from '@/core/screens/ReactionEnabled';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { Feed } from '@/ui/lists/feed/Feed';
import type { FeedItem } from '@/ui/lists/feed/FeedItem';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { DraggableRowHeight, type DragProps } from './DragProps';

type BarProps = Pick<
  ComponentProps<typeof TextButtonBar>,
  'header' | 'onCancel' | 'cancelText' | 'cancelTextColor'
>;

interface DraggableListProps<Entity> extends BarProps {
  /** None may have the id "endcap" or "drag". */
  items: readonly FeedItem[];
  /** What is reordered, index for index with `items`. The list itself keeps no order. */
  entities: readonly Entity[];
  /**
   * Called only when a drop changes the order, with a new array.
   */
  onUpdateEntities?: (update: { newEntities: Entity[] }) => unknown;
  /** The rows have grips. */
  isConfigurable?: boolean;
  showHeader?: boolean;
  /**
   * Runs on the bar's confirm button. Each drop has been reported by then, so it is given nothing.
   */
  onClose?: () => unknown;
  /**
   * Left out, it falls back to a standard sentence; null or an empty text shows no line.
   */
  dragInstructions?: string | null;
  instructions?: string | null;
  isLoading?: boolean;
  /** A new key starts at the top. */
  feedKey?: string;
  extra?: object;
  navigation?: object;
  style?: StyleProp<ViewStyle>;
  /** Between the header and the instructions. */
  children?: ReactNode;
}

const EndCap: FeedItem = { type: 'Spacing', id: 'endcap', height: DraggableRowHeight };

/** A list that the user puts in an order of their own, by dragging its rows at their grips. */
@ReactionEnabled
@observer
export class DraggableList<Entity> extends ObservedComponent<DraggableListProps<Entity>> {
  @observable accessor draggingId: Id | null = null;
  /**
   * In points from where the drag began, negative upwards.
   */
  @observable accessor dragOffsetY = 0;
  /** Where the row has landed, for screen readers. */
  @observable accessor landing = '';

  private readonly feed = createRef<Feed>();

  /**
   * The place is watched instead of the offset, since it stays equal while the finger moves within
   * one row's height.
   */
  readonly Reactions = [
    { func: () => this.newDraggedIndex, action: () => HapticFeedbackTools.LightImpact() },
  ];

  /**
   * Is -1 when nothing is dragged, and also when the dragged row has left the items meanwhile.
   * Those who use it have to check for that.
   */
  @computed get draggingIndex() {
    return this.observedProps.items.findIndex(({ id }) => id === this.draggingId);
  }

  /** The row before which the dragged one would land; null while it would stay. */
  @computed get newDraggedIndex() {
    const { draggingIndex, dragOffsetY } = this;
    if (draggingIndex < 0) return null;
    // Rounded away from zero, because a place is the gap before a row. For the row at index 1, an
    // offset of 41 makes 2 rows and place 3, while -1 makes one row up and place 0.
    const rows = Math.sign(dragOffsetY) * Math.ceil(Math.abs(dragOffsetY) / DraggableRowHeight);
    // The length itself is allowed: it is the gap behind the last row.
    const place = clamp(draggingIndex + rows, 0, this.observedProps.items.length);
    // The gaps right before and right behind the row both leave it where it is. For index 1 these
    // are the places 1 and 2, so 40 points down change nothing yet.
    return place === draggingIndex || place === draggingIndex + 1 ? null : place;
  }

  @computed private get displayedItems() {
    // The end cap comes last, so a placeholder at the highest place still stands before it.
    const rows = [...this.observedProps.items, EndCap];
    if (this.newDraggedIndex === null) return rows;
    // The copy needs an id of its own, since the dragged row stays in the list beside it.
    const placeholder = { ...rows[this.draggingIndex], id: 'drag', isPlaceholder: true };
    rows.splice(this.newDraggedIndex, 0, placeholder);
    return rows;
  }

  @computed private get extra() {
    const { extra, navigation, isConfigurable } = this.observedProps;
    const drag: DragProps = {
      draggingId: this.draggingId,
      newDraggedIndex: this.newDraggedIndex,
      onDragStart: this.handleDragStart,
      onDrag: this.handleDrag,
      onDragEnd: this.handleDragEnd,
      onDragCancelled: this.handleDragCancelled,
    };
    // The nulls also override drag props of the same name in the caller's extra. A row without
    // onDragStart shows no grip.
    return { ...extra, navigation, ...(isConfigurable ? drag : mapValues(drag, () => null)) };
  }

  scrollToTop() {
    this.feed.current?.scrollToTop();
  }

  @actionBound handleDragStart({ id }: { id: Id }) {
    this.draggingId = id;
  }

  /**
   * A row may send its index too, but the dragged row is found by draggingId alone.
   */
  @actionBound handleDrag({ offsetY }: { offsetY: number }) {
    this.dragOffsetY = offsetY;
  }

  @actionBound handleDragEnd() {
    // Both must be read before the reset in the next line, after which they would be -1 and null.
    const { draggingIndex: from, newDraggedIndex: before } = this;
    this.handleDragCancelled();
    if (from < 0) return;
    const newEntities = [...this.props.entities];
    // Taking the row out moves all behind it up by one. From index 1 to the gap before 3 the final
    // index is therefore 2; upwards nothing shifts. A row that stays is announced too, with its
    // old place.
    const place = before === null ? from : before > from ? before - 1 : before;
    this.landing = `${place + 1} of ${newEntities.length}`;
    AccessibilityInfo.announceForAccessibility(this.landing);
    if (before === null) return;
    // The inner splice runs first and takes the entity out, so the place counts in the shortened
    // array.
    newEntities.splice(place, 0, ...newEntities.splice(from, 1));
    this.props.onUpdateEntities?.({ newEntities });
  }

  /**
   * Clears the whole state of a drag, after a drop as well as after a cancelled one.
   */
  @actionBound handleDragCancelled() {
    this.draggingId = null;
    this.dragOffsetY = 0;
  }

  private renderInstructions() {
    const { dragInstructions = 'Drag on the grip lines to re-order', instructions } = this.props;
    // The texts serve as keys below, so the two should differ.
    const lines = [dragInstructions, instructions].filter(Boolean);
    if (lines.length === 0) return null;
    return (
      <View style={styles.instructions}>
        {lines.map((line) => (
          <KivoText key={line} color="secondary" centered numberOfLines={3}>
            {line}
          </KivoText>
        ))}
      </View>
    );
  }

  override render() {
    const { header, onCancel, cancelText, cancelTextColor, onClose, showHeader = true } = this.props;
    const { isConfigurable, isLoading, feedKey = 'default', style, children } = this.props;
    return (
      <View style={[styles.list, style]}>
        {showHeader && (
          <TextButtonBar
            header={header}
            onCancel={onCancel}
            cancelText={cancelText}
            cancelTextColor={cancelTextColor}
            onConfirm={() => onClose?.()}
          />
        )}
        {children}
        {isConfigurable && this.renderInstructions()}
        {/* Phones are told, browsers read it here. */}
        {isConfigurable && Platform.OS === 'web' && (
          <View aria-live="polite" style={styles.landing}>
            <KivoText>{this.landing}</KivoText>
          </View>
        )}
        <Feed
          key={feedKey}
          ref={this.feed}
          items={this.displayedItems}
          extra={this.extra}
          neverHolds
          isLoading={isLoading}
          contentContainerStyle={styles.content}
          renderAheadOffset={isConfigurable ? 2000 : 100}
          itemBorder={null}
          alwaysAnimateChange
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  landing: { position: 'absolute', opacity: 0, pointerEvents: 'none' },
  instructions: { padding: StyleConstants.ScreenPadding, gap: 4 },
  content: { paddingTop: StyleConstants.ScreenPadding, paddingBottom: 2 * StyleConstants.ScreenPadding },
});
