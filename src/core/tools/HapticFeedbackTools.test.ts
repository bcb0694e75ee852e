/*
 * Checks that the user's switch silences both strengths of tap. The first call proves that taps
 * play beforehand, so the count staying at 1 shows the switch at work.
 */
import { AuthStore } from '@/core/accounts/AuthStore';
import { playTap } from '@/platform/input/haptics';
import { HapticFeedbackTools } from './HapticFeedbackTools';

jest.mock('@/platform/input/haptics');

test('no tap is played once the user has switched them off', () => {
  HapticFeedbackTools.LightImpact();
  expect(playTap).toHaveBeenCalledTimes(1);
  AuthStore.SetHasHapticFeedback(false);
  HapticFeedbackTools.LightImpact();
  HapticFeedbackTools.MediumImpact();
  expect(playTap).toHaveBeenCalledTimes(1);
});
