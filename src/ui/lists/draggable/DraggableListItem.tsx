/*
 * Draws one row and turns what is done with its grip into calls of the list's drag handlers. A
 * finger moves an animated value, which shifts the row and whose listener reports each offset. Alt
 * with an arrow key and the row's actions go the same way in one step: start, a single offset,
 * end. The row does not know the order; whether it is dragged and would land elsewhere comes back
 * through its props.
 */
import { type ReactNode, useContext, useEffect, useState } from 'react';
import {
  Animated,
  type KeyDownEvent,
  Platform,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { type PanGestureHandlerStateChangeEvent, State } from 'react-native-gesture-handler';
import type { Id } from '@/api/records/common';
import { ignoreNextClick } from '@/platform/input/clicks';
import { keepPresses } from '@/platform/input/keepPresses';
import { Pan } from '@/platform/input/Pan';
import { RowActions } from '@/platform/input/rowActions';
import { elementOf } from '@/platform/views/elementOf';
import { useNativeDriver } from '@/ui/AnimationTools';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { DraggableRowHeight, type DragProps } from './DragProps';

export interface DraggableListItemProps extends DragProps {
  id: Id;
  index?: number;
  /** The copy that shows where the dragged row would land. */
  isPlaceholder?: boolean;
  onPress?: () => unknown;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** So far a row follows the hand that clicks on its grip. */
const TremblePoints = 5;

/** The frame and the grip of every row in a draggable list. */
export function DraggableListItem(props: DraggableListItemProps) {
  const { id, index, isPlaceholder, onDragStart, onDrag, onDragEnd, onDragCancelled } = props;
  const { primary77Background } = useContext(ThemeContext);
  // Kept for the row's whole life, as the gesture's event and the listener are both bound to this
  // one value.
  const [offsetY] = useState(() => new Animated.Value(0));

  const [followFinger] = useState(() =>
    Animated.event([{ nativeEvent: { translationY: offsetY } }], { useNativeDriver }),
  );
  // Of the value, not of the event: an iPhone tells a natively driven event to nobody else.
  useEffect(() => {
    if (!onDrag) return;
    const listener = offsetY.addListener(({ value }) => {
      // Past five points in either direction the touch counts as a drag, and the click that may
      // follow must not press the row.
      if (Math.abs(value) > TremblePoints) ignoreNextClick();
      onDrag({ index, offsetY: value });
    });
    // Without this, a row whose index has changed would go on reporting the old one as well.
    return () => offsetY.removeListener(listener);
  }, [offsetY, onDrag, index]);

  const handleStateChange = ({ nativeEvent: { state } }: PanGestureHandlerStateChangeEvent) => {
    if (state === State.BEGAN) onDragStart?.({ id });
    // While the finger moves, the listener above does the reporting. Any other state ends the
    // drag.
    if (state === State.BEGAN || state === State.ACTIVE) return;
    // A touch that never became a drag fails, which counts as cancelled.
    (state === State.END ? onDragEnd : onDragCancelled)?.();
    // Only after the handlers: setting the value calls the listener, and an offset of 0 reported
    // before the drop would leave the row in its old place.
    offsetY.setValue(0);
  };

  /** As if dragged by one place. */
  const move = (isUp: boolean) => {
    onDragStart?.({ id });
    // The list counts gaps, and the one right behind the row is where it already stands, so down
    // takes two heights. From index 1, 40 up gives place 0, and 80 down gives place 3, which
    // becomes index 2. At either end the place is clamped and the row stays.
    onDrag?.({ index, offsetY: isUp ? -DraggableRowHeight : 2 * DraggableRowHeight });
    onDragEnd?.();
  };
  const moves = [
    { label: 'Move up', onPress: () => move(true) },
    { label: 'Move down', onPress: () => move(false) },
  ];

  const handleKey = (event: KeyDownEvent) => {
    const { key, altKey } = event.nativeEvent;
    if (!altKey || (key !== 'ArrowUp' && key !== 'ArrowDown')) return;
    // Keeps the browser from acting on the same keys.
    event.preventDefault();
    move(key === 'ArrowUp');
    // Taken now, because the event's currentTarget holds only while the handler runs. The frame's
    // delay lets the row be drawn at its new place before it is scrolled into view.
    const row = elementOf(event.currentTarget);
    requestAnimationFrame(() => row.scrollIntoView({ block: 'nearest' }));
  };

  const isDragging = props.draggingId === id;
  // Once the placeholder shows the place to land, the row itself turns invisible, but stays
  // mounted because its grip holds the gesture. The type is checked since place 0 is valid and
  // would count as false.
  const draggedOpacity = typeof props.newDraggedIndex === 'number' ? 0 : 0.5;
  return (
    <Animated.View
      {...(Platform.OS === 'web' && onDragStart && { onKeyDown: handleKey })}
      style={{ opacity: isDragging ? draggedOpacity : 1, transform: [{ translateY: offsetY }] }}
    >
      <RowActions actions={onDragStart ? moves : []}>
        <KivoTouchable
          onPress={props.onPress}
          aria-keyshortcuts={onDragStart ? 'Alt+ArrowUp Alt+ArrowDown' : undefined}
          hitSlop={null}
          style={[
            styles.frame,
            (isDragging || isPlaceholder) && primary77Background,
            isPlaceholder && styles.placeholder,
            !onDragStart && styles.gripless,
            props.style,
          ]}
        >
          {props.children}
          {onDragStart && (
            <Pan
              // At once: a quick finger has left the grip with its first move, which the sheet around it would take.
              minDist={0}
              touchAction="none"
              onGestureEvent={followFinger}
              onHandlerStateChange={handleStateChange}
            >
              <Animated.View ref={keepPresses} testID="grip" style={styles.grip}>
                <Icon name="grip" size={24} />
              </Animated.View>
            </Pan>
          )}
        </KivoTouchable>
      </RowActions>
    </Animated.View>
  );
}

/**
 * In the frame, the height follows the spread so that it wins over any height in the shared row
 * style.
 */
const styles = StyleSheet.create({
  frame: { ...StyleConstants.Row, height: DraggableRowHeight, paddingLeft: StyleConstants.ScreenPadding },
  placeholder: { opacity: 0.5 },
  gripless: { paddingRight: StyleConstants.ScreenPadding },
  grip: {
    width: 56,
    height: DraggableRowHeight,
    marginLeft: 'auto',
    paddingRight: 16,
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
});
