import { Animated, Easing, LayoutAnimation, Platform } from 'react-native';

/** Browsers have no native animation driver. */
export const useNativeDriver = Platform.OS !== 'web';

interface SpringOptions {
  toValue?: number | { x: number; y: number };
  /** In milliseconds. */
  delay?: number;
  callback?: (end: { finished: boolean }) => void;
}

const move = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, {
    toValue,
    duration,
    easing: Easing.inOut(Easing.quad),
    useNativeDriver,
  });

function animateNextLayout(duration: number) {
  // Browsers lay out at once.
  if (Platform.OS === 'web') return;
  AnimationTools.LayoutEndsAt = performance.now() + duration;
  LayoutAnimation.configureNext({
    duration,
    create: { type: 'easeInEaseOut', property: 'opacity' },
    update: { type: 'easeInEaseOut' },
    delete: { type: 'easeInEaseOut', property: 'opacity' },
  });
}

export class AnimationTools {
  /** On phones it swings between 0 and 1 for as long as the app runs: whatever pulses, pulses in step. */
  static readonly SharedValue = new Animated.Value(0);

  static readonly Bounce = Easing.bounce;

  /** Until then, what has moved is still on its way. */
  static LayoutEndsAt = 0;

  static Initialize() {
    // Browsers pulse by themselves, and would have to work on every frame for this value.
    if (Platform.OS === 'web') return;
    const { SharedValue } = AnimationTools;
    // It is stopped as the last view that it moves goes: it starts again, or the next one would stand still.
    Animated.loop(Animated.sequence([move(SharedValue, 1, 900), move(SharedValue, 0, 900)])).start(() =>
      setTimeout(AnimationTools.Initialize),
    );
  }

  /** The callback also follows an interruption; `finished` tells. */
  static SpringToValue(value: Animated.Value | Animated.ValueXY, options: SpringOptions = {}) {
    // The spring of a point chokes on an undefined option.
    const { toValue = 0, delay = 0, callback } = options;
    Animated.spring(value, { toValue, delay, speed: 22, bounciness: 4, useNativeDriver }).start(callback);
  }

  /** For a scale that is 1 at rest. */
  static Pulse(value: Animated.Value) {
    Animated.sequence([move(value, 1.15, 120), move(value, 1, 180)]).start();
  }

  /** Pulses without end once it is started, until it is stopped. */
  static LoopedPulse(
    value: Animated.Value,
    { to, end, duration }: { to: number; end: number; duration: number },
  ): Animated.CompositeAnimation {
    return Animated.loop(Animated.sequence([move(value, to, duration / 2), move(value, end, duration / 2)]));
  }

  /** Animates the next change of layout. */
  static LayoutDefault() {
    animateNextLayout(200);
  }

  static LayoutSlow() {
    animateNextLayout(500);
  }

  /** Until a change made just before is on the screen. */
  static async WaitForFrames() {
    for (let frame = 0; frame < 2; frame++) await new Promise(requestAnimationFrame);
  }
}
