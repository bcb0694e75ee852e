import { ImpactFeedbackStyle, impactAsync } from 'expo-haptics';

/** Plays whatever the system's own setting for touch feedback says; a phone without the means stays still. */
export function playTap(strength: 'light' | 'medium') {
  impactAsync(strength === 'light' ? ImpactFeedbackStyle.Light : ImpactFeedbackStyle.Medium).catch(() => {});
}
