import { useEffect, useState } from 'react';
import type { Animated } from 'react-native';

/** Whether the card above, with that displacement, lies wholly over the screen. */
export function useIsCovered(nextCardGesture: Animated.Value | undefined) {
  const [inPlace, setInPlace] = useState<Animated.Value | null>(null);
  useEffect(() => {
    if (!nextCardGesture) return;
    const listener = nextCardGesture.addListener(({ value }) =>
      setInPlace(value > 0 ? null : nextCardGesture),
    );
    return () => nextCardGesture.removeListener(listener);
  }, [nextCardGesture]);
  return inPlace === nextCardGesture;
}
