/*
 * Turns a scroll view into a wheel whose centred row is the chosen one. Scrolling drives `offset`,
 * which is shared with the rows, and gives a haptic tick as each new row is noted in the centre.
 * When the scroll rests, or at once when a row is pressed, `settle` records the row and reports
 * its value. The wheel keeps its own position after mounting, so a later `selectedValue` does not
 * move it.
 */
import { clamp } from 'es-toolkit';
import { useCallback, useContext, useMemo, useRef, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewInstance,
  StyleSheet,
  View,
} from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { AnimatedScrollView } from '@/platform/scrolling/ScrollView';
import { useNativeDriver } from '@/ui/AnimationTools';
import { keyOf, type MenuOption, reportedBy } from '@/ui/menus/MenuOption';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { WheelPickerItem, WheelRowHeight } from './WheelPickerItem';

interface WheelPickerProps<Value> {
  options: readonly MenuOption<Value>[];
  /** Where it starts. */
  selectedValue?: unknown;
  /** It has come to rest on another row. */
  onChange: (value: Value) => void;
}

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/**
 * Rounds to the nearest row and stays within the list. With four rows, 2.6 row heights give row 3,
 * a bounce to 4.2 still gives 3, and a pull to -0.7 gives 0. The inner `Math.max` keeps the upper
 * bound at 0 for an empty list.
 */
const rowInCentre = ({ nativeEvent }: ScrollEvent, rowCount: number) =>
  clamp(Math.round(nativeEvent.contentOffset.y / WheelRowHeight), 0, Math.max(0, rowCount - 1));

/** Options on a wheel that snaps to the row in its centre. */
export function WheelPicker<Value>({ options, selectedValue, onChange }: WheelPickerProps<Value>) {
  const { gray1Border } = useContext(ThemeContext);
  // A value that no option reports gives -1, which becomes the first row. `onChange` is not called
  // for it.
  const [settledIndex, setSettledIndex] = useState(() =>
    Math.max(
      0,
      options.findIndex((option) => reportedBy(option) === selectedValue),
    ),
  );
  // Held in state so that it stays the same object: `settledIndex` changes later, and a fresh
  // `contentOffset` on a redraw could move the scroll view.
  const [start] = useState({ x: 0, y: settledIndex * WheelRowHeight });
  const [offset] = useState(() => new Animated.Value(start.y));
  // Keeps a drag from the drawer around, also where the wheel is at its end.
  const [ownDrags] = useState(() => Gesture.Native().disallowInterruption(true));
  const scrollView = useRef<ScrollViewInstance>(null);
  // The last row that was ticked. A ref, because it changes during scrolling and needs no redraw;
  // it begins at the starting row, so that placing the wheel there gives no tick.
  const tickIndex = useRef(settledIndex);
  const isPlaced = useRef(false);

  const handleScroll = useMemo(() => {
    const listener = (event: ScrollEvent) => {
      const index = rowInCentre(event, options.length);
      if (index !== tickIndex.current) HapticFeedbackTools.LightImpact();
      tickIndex.current = index;
    };
    // One event does two jobs: it maps the scroll position onto `offset` and calls the listener
    // for the ticks. It is rebuilt when the number of rows changes, as the listener clamps to that
    // number.
    return Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], { useNativeDriver, listener });
  }, [offset, options.length]);

  const settle = (index: number) => {
    // The end of a drag and the end of its momentum can both arrive for one turn, and a press
    // settles before its scroll is over. This check makes the repeats harmless, so `onChange` is
    // called once for the row.
    if (index === settledIndex) return;
    setSettledIndex(index);
    onChange(reportedBy(options[index]));
  };
  const handleRest = (event: ScrollEvent) => settle(rowInCentre(event, options.length));
  // `handlePress` is created once and would otherwise keep the first render's `settle`, with its
  // outdated `settledIndex` and `onChange`. The ref is renewed on each render.
  const latestSettle = useRef(settle);
  latestSettle.current = settle;

  // Has no dependencies, so the rows get the same `onPress` on each render.
  const handlePress = useCallback((index: number) => {
    scrollView.current?.scrollTo({ y: index * WheelRowHeight, animated: true });
    // At once: Android does not tell when such a scroll has ended.
    latestSettle.current(index);
  }, []);

  /** Not every platform heeds `contentOffset` before the rows have their size. */
  const handleLayout = () => {
    // Runs for the first layout alone; a later one, such as after a change of size, must not throw
    // the wheel back to its start. At row 0 there is nothing to scroll.
    if (!isPlaced.current && start.y > 0) scrollView.current?.scrollTo({ ...start, animated: false });
    isPlaced.current = true;
  };

  return (
    <View role="radiogroup" style={styles.wheel}>
      <GestureDetector gesture={ownDrags}>
        <AnimatedScrollView
          ref={scrollView}
          contentOffset={start}
          contentContainerStyle={styles.rows}
          snapToInterval={WheelRowHeight}
          decelerationRate="fast"
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onLayout={handleLayout}
          onScroll={handleScroll}
          onScrollEndDrag={handleRest}
          onMomentumScrollEnd={handleRest}
        >
          {options.map((option, index) => (
            <WheelPickerItem
              key={keyOf(option, index)}
              index={index}
              label={option.label}
              imageSource={option.imageSource}
              isSelected={index === settledIndex}
              offset={offset}
              onPress={handlePress}
            />
          ))}
        </AnimatedScrollView>
      </GestureDetector>
      <View pointerEvents="none" style={[styles.band, gray1Border]} />
    </View>
  );
}

/**
 * Five rows are in view and the band covers the third. With two rows of padding on top, row 3
 * scrolled by 3 row heights lies 2 + 3 - 3 = 2 row heights down, just where the band begins. The
 * height, the padding and the band's `top` must change together.
 */
const styles = StyleSheet.create({
  wheel: { height: 5 * WheelRowHeight },
  // So that the first and the last row can reach the centre.
  rows: { paddingVertical: 2 * WheelRowHeight },
  band: {
    position: 'absolute',
    top: 2 * WheelRowHeight,
    left: 0,
    right: 0,
    height: WheelRowHeight,
    borderTopWidth: 1,
    borderBottomWidth: 1,
  },
});
