/*
 * A small help button that gives a light haptic tap and then calls its owner, which holds the
 * tip's state.
 */
import { useContext } from 'react';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { ThemeContext } from '@/ui/theme/ThemeContext';

/**
 * Widens the touch area of the 11-point icon to 27 points each way (8 + 11 + 8) without changing
 * the layout.
 */
const HitSlop = { top: 8, bottom: 8, left: 8, right: 8 };

/** The question mark that opens the tip on a subject. */
export function InfoIcon({ subject, onPress }: { subject: string; onPress: () => void }) {
  const { primaryColor } = useContext(ThemeContext);
  const handlePress = () => {
    HapticFeedbackTools.LightImpact();
    onPress();
  };
  return (
    <KivoTouchable aria-label={`About ${subject}`} hitSlop={HitSlop} onPress={handlePress}>
      <Icon name="question" size={11} fill={primaryColor} />
    </KivoTouchable>
  );
}
