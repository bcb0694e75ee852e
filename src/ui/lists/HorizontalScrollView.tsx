import { type Ref, useMemo } from 'react';
import { Animated, type ScrollViewInstance, type ScrollViewProps } from 'react-native';
import { AnimatedScrollView } from '@/platform/scrolling/ScrollView';
import { useNativeDriver } from '@/ui/AnimationTools';

interface HorizontalScrollViewProps extends Omit<ScrollViewProps, 'horizontal'> {
  ref?: Ref<ScrollViewInstance>;
  /** Kept equal to the offset; on phones by the native driver, so it can move and fade but not size. */
  animatedScrollValue?: Animated.Value;
  /** For a tall row: a drag that began sideways is not locked to that direction. */
  enableVerticalScroll?: boolean;
}

/** A row that scrolls sideways. A mouse drags it, in the web edition too. */
export function HorizontalScrollView(props: HorizontalScrollViewProps) {
  const { animatedScrollValue: x, enableVerticalScroll, onScroll, ...passed } = props;
  const handleScroll = useMemo(
    () =>
      x
        ? Animated.event([{ nativeEvent: { contentOffset: { x } } }], { useNativeDriver, listener: onScroll })
        : onScroll,
    [x, onScroll],
  );
  return (
    <AnimatedScrollView
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      // A tap on the status bar reaches the page only if no other scroll view asks for it.
      scrollsToTop={false}
      directionalLockEnabled={!enableVerticalScroll}
      {...passed}
      horizontal
      onScroll={handleScroll}
    />
  );
}
