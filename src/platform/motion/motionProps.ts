import type { Ref } from 'react';
import type { Animated, ViewInstance, ViewProps } from 'react-native';

type Amount =
  number | Animated.Value | Animated.AnimatedInterpolation<number> | ReturnType<typeof Animated.add>;

/** With its unit: "12deg". */
type Angle = Animated.AnimatedInterpolation<string>;

export interface Motion {
  opacity?: Amount;
  transform?: (
    | { translateX: Amount }
    | { translateY: Amount }
    | { scale: Amount }
    | { rotate: Angle }
    | { rotateX: Angle }
    | { rotateY: Angle }
  )[];
}

export interface MovingViewProps extends ViewProps {
  ref?: Ref<ViewInstance>;
  /** Not to be set in `style` too. */
  motion: Motion;
}

export interface GrowingPathProps {
  d: string;
  stroke: string;
  strokeOpacity?: number;
  strokeWidth?: number;
  length: number;
  /** How much of its end is not drawn yet. The native driver cannot run this value. */
  hidden: Amount;
}

export interface FollowingPathProps {
  /** Asked again whenever an observable that it has read changes. */
  getPath: () => string;
  stroke: string;
  strokeWidth?: number;
  strokeLinecap?: 'round';
  strokeLinejoin?: 'round';
}
