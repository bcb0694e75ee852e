/*
 * Draws one icon button for the game's bar in the theme's primary color, and leaves the press, the
 * touch area and the spoken label to the caller.
 */
import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import type { IconName } from '@/constants/IconName';
import { KivoTouchable, type KivoTouchableProps } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface BarButtonProps extends Pick<KivoTouchableProps, 'onPress' | 'hitSlop' | 'aria-label'> {
  icon: IconName;
  /** Leaves the width to others. */
  isRound?: boolean;
}

export function BarButton({ icon, isRound, ...touchable }: BarButtonProps) {
  const { primaryColor, primary33Background } = useContext(ThemeContext);
  return (
    <KivoTouchable
      {...touchable}
      style={[styles.button, isRound ? [styles.round, primary33Background] : styles.wide]}
    >
      <Icon name={icon} size={21} fill={primaryColor} />
    </KivoTouchable>
  );
}

/**
 * A width and height of 40 with a radius of 20 make a circle; a wide button instead shares the
 * free width of its row.
 */
const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', height: 40 },
  round: { width: 40, borderRadius: 20 },
  wide: { flex: 1 },
});
