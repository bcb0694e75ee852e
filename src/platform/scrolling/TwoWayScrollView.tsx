/*
 * Shows content that scrolls along both axes and tells its offset in two ways: through
 * `animatedOffset`, driven natively, and through a plain copy that `getOffset` reads. One scroll
 * view reports both axes, except on Android, where a horizontal one holds a vertical one and each
 * reports its own.
 */
import { useImperativeHandle, useMemo, useRef } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  type ScrollViewInstance,
} from 'react-native';
import { AnimatedScrollView } from './ScrollView';
import type { TwoWayScrollProps } from './twoWayScroll';

const plain = {
  showsHorizontalScrollIndicator: false,
  showsVerticalScrollIndicator: false,
  scrollEventThrottle: 16,
  scrollsToTop: false,
  nestedScrollEnabled: true,
};

/** Scrolls both ways. Android's scroll views know one direction each, so there one lies in another. */
export function TwoWayScrollView(props: TwoWayScrollProps) {
  const { ref, contentWidth: width, contentHeight: height, animatedOffset, children, ...passed } = props;
  const scrollViewH = useRef<ScrollViewInstance>(null);
  const scrollViewV = useRef<ScrollViewInstance>(null);
  const offset = useRef({ x: 0, y: 0 });

  useImperativeHandle(
    ref,
    () => ({
      getOffset: () => ({ ...offset.current }),
      scrollTo(to) {
        // On Android each view takes its own axis of `to`. Elsewhere the horizontal ref stays null
        // and is skipped.
        for (const view of [scrollViewH, scrollViewV]) view.current?.scrollTo({ ...to, animated: false });
      },
    }),
    [],
  );

  const follow = useMemo(() => {
    // Each event writes just the axes it is made for: a horizontal view reports a y as well, which
    // would overwrite that of the vertical one.
    const along = (...axes: ('x' | 'y')[]) => {
      const contentOffset = Object.fromEntries(axes.map((axis) => [axis, animatedOffset[axis]]));
      return Animated.event([{ nativeEvent: { contentOffset } }], {
        useNativeDriver: true,
        listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
          for (const axis of axes) offset.current[axis] = nativeEvent.contentOffset[axis];
        },
      });
    };
    return { x: along('x'), y: along('y'), both: along('x', 'y') };
  }, [animatedOffset]);

  const content = { ...plain, ref: scrollViewV, contentContainerStyle: { width, height }, children };
  if (Platform.OS !== 'android')
    return <AnimatedScrollView {...content} {...passed} onScroll={follow.both} />;
  // The inner view is as wide as the content, which gives the outer one something to scroll. Both
  // get `onScrollBeginDrag`, as a drag may begin in either.
  return (
    <AnimatedScrollView {...plain} {...passed} ref={scrollViewH} horizontal onScroll={follow.x}>
      <AnimatedScrollView
        {...content}
        style={{ width }}
        onScroll={follow.y}
        onScrollBeginDrag={passed.onScrollBeginDrag}
      />
    </AnimatedScrollView>
  );
}
