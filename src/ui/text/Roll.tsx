/*
 * Drives one animated value from 0 to 1 when the component mounts, and derives both the vertical
 * offset and the opacity from it.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { useNativeDriver } from '@/ui/AnimationTools';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { RollMs, type RollProps } from './rolling';

/** Moves its content in from the next line, or out to the one before, as it mounts. */
export function Roll({ isLeaving, isFalling, distance, style, children }: RollProps) {
  // Kept in state so that renders share one value; a new one would start the roll again.
  const [way] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(way, {
      toValue: 1,
      duration: RollMs,
      easing: StyleConstants.Easing1,
      useNativeDriver,
    }).start();
  }, [way]);

  const away = isLeaving === isFalling ? distance : -distance;
  const translateY = way.interpolate({ inputRange: [0, 1], outputRange: isLeaving ? [0, away] : [away, 0] });
  // At 0.25 a leaving piece has opacity 0.75, an arriving one 0.25.
  const opacity = isLeaving ? Animated.subtract(1, way) : way;
  return <Animated.View style={[style, { opacity, transform: [{ translateY }] }]}>{children}</Animated.View>;
}
