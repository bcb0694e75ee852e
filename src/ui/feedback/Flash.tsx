import { once } from 'es-toolkit';
import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useNativeDriver } from '@/ui/AnimationTools';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface FlashProps {
  /** It rises, stays and falls for half of this each. A second or less makes it faint. */
  duration?: number;
  /** Once, also when the flash is removed before its end. */
  onComplete: () => void;
}

/** Lights its parent up, once. In a row that is recycled it needs the item's id as its `key`. */
export function Flash({ duration = 2000, onComplete }: FlashProps) {
  const { isLight, primaryBackground } = useContext(ThemeContext);
  const [strength] = useState(() => new Animated.Value(0));
  const complete = useEffectEvent(onComplete);

  useEffect(() => {
    const end = once(() => complete());
    const step = {
      duration: duration / 2,
      easing: StyleConstants.Easing1,
      useNativeDriver,
      isInteraction: false,
    };
    const animation = Animated.sequence([
      Animated.timing(strength, { ...step, toValue: 1 }),
      Animated.timing(strength, { ...step, toValue: 0, delay: duration / 2 }),
    ]);
    animation.start(end);
    return () => {
      animation.stop();
      end();
    };
  }, [duration, strength]);

  const peak = (isLight ? 0.15 : 0.3) * (duration <= 1000 ? 0.35 : 1);
  const opacity = strength.interpolate({ inputRange: [0, 1], outputRange: [0, peak] });
  return <Animated.View testID="flash" style={[styles.cover, primaryBackground, { opacity }]} />;
}

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
