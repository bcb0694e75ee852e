import { type ReactNode, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { MovingView } from '@/platform/motion/MovingView';
import { useNativeDriver } from '@/ui/AnimationTools';
import { usePlayedOnce } from '@/ui/usePlayedOnce';

export interface FloatingPath {
  /** How far it travels: upwards, or to the left if `isHorizontal`; the other way if `isReversed`. */
  distance?: number;
  isHorizontal?: boolean;
  isReversed?: boolean;
  /** The width of the band that it may stray within: half-way, and at the end. */
  skewPrimary?: number;
  skewSecondary?: number;
}

interface FunFloaterProps extends FloatingPath {
  style?: StyleProp<ViewStyle>;
  onComplete?: () => void;
  children: ReactNode;
}

const float = (progress: Animated.Value) =>
  Animated.timing(progress, { toValue: 1, duration: 2800, useNativeDriver });

const strayWithin = (band: number) => (Math.random() - 0.5) * band;

function motionOf(progress: Animated.Value, path: FloatingPath) {
  const along = (inputRange: number[], outputRange: (number | string)[]) =>
    progress.interpolate({ inputRange, outputRange });
  const main = along([0, 1], [0, (path.distance || 48) * (path.isReversed ? 1 : -1)]);
  const side = along(
    [0, 0.5, 1],
    [0, strayWithin(path.skewPrimary || 30), strayWithin(path.skewSecondary || 20)],
  );
  return {
    opacity: along([0, 0.8, 1], [1, 1, 0]),
    transform: [
      { translateX: path.isHorizontal ? main : side },
      { translateY: path.isHorizontal ? side : main },
      { scale: along([0, 0.15, 0.5, 1], [0, 1.2, 1, 1]) },
      { rotate: along([0, 0.25, 0.33, 0.5, 1], ['0deg', '-2deg', '0deg', '2deg', '0deg']) },
    ],
  };
}

/** Its child pops up, drifts away with a wobble of its own, and fades. */
export function FunFloater({ style, onComplete, children, ...path }: FunFloaterProps) {
  const progress = usePlayedOnce(float, onComplete);
  const [motion] = useState(() => motionOf(progress, path));
  return (
    <MovingView motion={motion} style={[styles.floater, style]}>
      {children}
    </MovingView>
  );
}

const styles = StyleSheet.create({ floater: { position: 'absolute', top: 0, left: 0 } });
