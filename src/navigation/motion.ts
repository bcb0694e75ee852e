import { PlatformInfo } from '@/core/PlatformInfo';
import { useNativeDriver } from '@/ui/AnimationTools';

/** The menu beside the tabs, and on most devices every screen. */
export const MenuSpring = {
  stiffness: 1200,
  damping: 500,
  mass: 2.3,
  overshootClamping: true,
  restDisplacementThreshold: 0.5,
  restSpeedThreshold: 1.25,
  useNativeDriver,
};

export const ScreenSpring = PlatformInfo.IsAndroid
  ? { ...MenuSpring, stiffness: 1800, damping: 800, mass: 1.5 }
  : MenuSpring;

/** What is let go travels on for this long, in seconds, before it is decided where it belongs. */
export const ReleaseSeconds = 0.3;
