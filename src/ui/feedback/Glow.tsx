/*
 * Runs one opacity value from 0 to 1 and back as an `Animated` sequence, and stops it on unmount.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { useNativeDriver } from '@/ui/AnimationTools';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import type { GlowProps } from './GlowProps';

/** Lets its content rise out of nothing, stay and fade, as it mounts. */
export function Glow({ stepMs, ...view }: GlowProps) {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const step = { duration: stepMs, easing: StyleConstants.Easing1, useNativeDriver };
    // The second `delay` is the stay: with a `stepMs` of 1000 it is lit at 1000, starts to fade at
    // 2000 and is gone at 3000, when the timer in `Flash` fires.
    const animation = Animated.sequence([
      Animated.timing(opacity, { ...step, toValue: 1 }),
      Animated.timing(opacity, { ...step, toValue: 0, delay: stepMs }),
    ]);
    animation.start();
    return () => animation.stop();
  }, [stepMs, opacity]);
  return <Animated.View {...view} style={[view.style, { opacity }]} />;
}
