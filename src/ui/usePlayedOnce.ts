import { useEffect, useEffectEvent, useState } from 'react';
import { Animated } from 'react-native';

/** A value that `animate` moves once, from the mount on. A view that goes before the end does not complete. */
export function usePlayedOnce(
  animate: (progress: Animated.Value) => Animated.CompositeAnimation,
  onComplete?: () => void,
) {
  const [progress] = useState(() => new Animated.Value(0));
  const complete = useEffectEvent(() => onComplete?.());
  useEffect(() => {
    const animation = animate(progress);
    animation.start(({ finished }) => finished && complete());
    return () => animation.stop();
  }, [animate, progress]);
  return progress;
}
