import { Animated, Easing, LayoutAnimation } from 'react-native';
import { AppConfig } from '@/core/AppConfig';

/** Browsers have no native animation driver. */
export const useNativeDriver = !AppConfig.IsWeb;

export class AnimationTools {
  /** Swings between 0 and 1 for as long as the app runs: whatever pulses, pulses in step. */
  static readonly SharedValue = new Animated.Value(0);

  static Initialize() {
    const swing = (toValue: number) =>
      Animated.timing(AnimationTools.SharedValue, {
        toValue,
        duration: 900,
        easing: Easing.inOut(Easing.quad),
        useNativeDriver,
        isInteraction: false,
      });
    Animated.loop(Animated.sequence([swing(1), swing(0)])).start();
  }

  static SpringToValue(
    value: Animated.Value,
    { toValue = 0, callback }: { toValue?: number; callback?: (end: { finished: boolean }) => void } = {},
  ) {
    Animated.spring(value, { toValue, speed: 22, bounciness: 4, useNativeDriver }).start(callback);
  }

  /** Animates the next change of layout. */
  static LayoutDefault() {
    LayoutAnimation.configureNext({
      duration: 200,
      create: { type: 'easeInEaseOut', property: 'opacity' },
      update: { type: 'easeInEaseOut' },
      delete: { type: 'easeInEaseOut', property: 'opacity' },
    });
  }
}
