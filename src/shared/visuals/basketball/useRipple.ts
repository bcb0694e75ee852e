import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { useNativeDriver } from '@/ui/AnimationTools';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/** A style that grows from nothing to five times the size while it fades, for as long as the view stands. */
export function useRipple() {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const run = { toValue: 1, duration: 2000, easing: StyleConstants.Easing2 };
    const loop = Animated.loop(Animated.timing(progress, { ...run, useNativeDriver }));
    loop.start();
    return () => loop.stop();
  }, [progress]);
  return {
    opacity: progress.interpolate({ inputRange: [0, 0.8, 1], outputRange: [1, 0.5, 0] }),
    transform: [{ scale: progress.interpolate({ inputRange: [0, 1], outputRange: [0, 5] }) }],
  };
}
