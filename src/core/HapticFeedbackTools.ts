import { playTap } from '@/platform/haptics';
import { PlatformInfo } from './PlatformInfo';

/** The user's own switch, which alone decides: on until the signed-in user's settings exist to ask. */
const AuthStore: { readonly HasHapticFeedback: boolean } = { HasHapticFeedback: true };

export class HapticFeedbackTools {
  static LightImpact() {
    if (AuthStore.HasHapticFeedback) playTap('light');
  }

  /** A medium tap feels like a knock on Android. */
  static MediumImpact() {
    if (AuthStore.HasHapticFeedback) playTap(PlatformInfo.IsIOS ? 'medium' : 'light');
  }
}
