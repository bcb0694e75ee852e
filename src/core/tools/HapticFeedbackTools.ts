import { AuthStore } from '@/core/accounts/AuthStore';
import { PlatformInfo } from '@/core/PlatformInfo';
import { playTap } from '@/platform/input/haptics';

/** Taps under the finger. The user's own switch alone decides, not the phone's. */
export class HapticFeedbackTools {
  static LightImpact() {
    if (AuthStore.HasHapticFeedback) playTap('light');
  }

  /** A medium tap feels like a knock on Android. */
  static MediumImpact() {
    if (AuthStore.HasHapticFeedback) playTap(PlatformInfo.IsIOS ? 'medium' : 'light');
  }
}
