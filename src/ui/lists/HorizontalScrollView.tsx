import { type Ref, useMemo } from 'react';
import { Animated, type ScrollViewProps } from 'react-native';
import { AnimatedScrollView, type ScrollView } from '@/platform/scrolling/ScrollView';
import { useNativeDriver } from '@/ui/AnimationTools';

/** What a reference to it offers. */
export type HorizontalScrollView = ScrollView;

interface HorizontalScrollViewProps extends Omit<ScrollViewProps, 'horizontal'> {
  ref?: Ref<HorizontalScrollView>;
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
