import { useEffect, useEffectEvent, useState } from 'react';
import { Animated } from 'react-native';
import { useNativeDriver } from '@/ui/AnimationTools';

function createFlip(duration: number) {
  const progress = new Animated.Value(0);
  const transform = [
    { scale: progress },
    { rotateY: progress.interpolate({ inputRange: [0, 1], outputRange: ['-180deg', '0deg'] }) },
    { rotateX: progress.interpolate({ inputRange: [0, 0.5, 1], outputRange: ['0deg', '30deg', '0deg'] }) },
  ];
  return {
    style: { transform },
    animation: Animated.timing(progress, { toValue: 1, duration, useNativeDriver }),
  };
}

/** The style of a card that grows out of nothing as it turns to the front; null for one made without `onComplete`. */
export function useFlipIn(onComplete: (() => unknown) | undefined, isQuick = false) {
  const [flip] = useState(() => (onComplete ? createFlip(isQuick ? 1600 : 3100) : null));
  const complete = useEffectEvent(() => onComplete?.());
  useEffect(() => {
    flip?.animation.start(({ finished }) => finished && complete());
    return () => flip?.animation.stop();
  }, [flip]);
  return flip?.style ?? null;
}
