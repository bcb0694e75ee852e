/*
 * Starts one looped scale animation on mount and stops it on unmount. The animated value is kept
 * in state, so that further renders go on with the same pulse.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { AnimationTools } from '@/ui/AnimationTools';
import { Swelling, type SwellProps } from './swelling';

/** Grows and shrinks for as long as it is mounted. */
export function Swell({ style, children }: SwellProps) {
  const [scale] = useState(() => new Animated.Value(Swelling.end));
  useEffect(() => {
    const pulse = AnimationTools.LoopedPulse(scale, Swelling);
    pulse.start();
    return () => pulse.stop();
  }, [scale]);
  return <Animated.View style={[style, { transform: [{ scale }] }]}>{children}</Animated.View>;
}
