import { observer } from 'mobx-react';
import { type ReactNode, useMemo } from 'react';
import type { Animated } from 'react-native';
import { CardHeight, CardWidth } from '@/constants/LayoutSizes';
import { WindowStore } from '@/core/stores/WindowStore';
import { MovingView } from '@/platform/motion/MovingView';

/** A tile's place in a `DynamicCardScrollView`. Read once: a tile that moves to another needs a new key. */
export interface CarouselPlace {
  /** The carousel's offset. */
  animatedValue: Animated.Value;
  index: number;
  scaleFactor?: number;
}

function lookAt({ animatedValue, index, scaleFactor }: CarouselPlace, windowWidth: number) {
  const factor = scaleFactor || 1;
  const width = CardWidth * factor;
  const shift = factor < 0.9 ? 10 : 20;
  const inputRange = [-1, 0, 1].map((side) => index * width + (side * windowWidth) / 2);
  const follow = (...outputRange: number[]) =>
    animatedValue.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
  return {
    style: { width, height: CardHeight * factor },
    motion: {
      opacity: follow(0.9, 1, 0.9),
      transform: [{ scale: follow(0.8, 1, 0.8) }, { translateX: follow(-shift, 0, shift) }],
    },
  };
}

/** A card-sized tile of a carousel: whole in the middle, smaller and leaning towards it at the sides. */
export const DynamicCardWrapper = observer(function DynamicCardWrapper(
  props: CarouselPlace & { children?: ReactNode },
) {
  const { Width } = WindowStore;
  // biome-ignore lint/correctness/useExhaustiveDependencies: its place is read once.
  const look = useMemo(() => lookAt(props, Width), [Width]);
  return <MovingView {...look}>{props.children}</MovingView>;
});
