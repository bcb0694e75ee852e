import type { ReactNode, Ref } from 'react';
import type { Animated, StyleProp, ViewProps, ViewStyle } from 'react-native';

export interface Offset {
  x: number;
  y: number;
}

/** What a reference to a `TwoWayScrollView` offers. */
export interface TwoWayScroller {
  getOffset(): Offset;
  /** At once. */
  scrollTo(offset: Offset): void;
}

export interface TwoWayScrollProps extends Pick<ViewProps, 'onLayout' | 'testID'> {
  ref?: Ref<TwoWayScroller>;
  contentWidth: number;
  contentHeight: number;
  /** Kept equal to the offset; on phones by the native driver. */
  animatedOffset: Animated.ValueXY;
  /** The user takes hold of the content. */
  onScrollBeginDrag?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}
