/*
 * Draws a rounded touchable with an icon and a label, filled when chosen and outlined otherwise.
 * It keeps no state: the caller passes `isChosen` and changes it in answer to `onPress`.
 */
import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { KivoTouchable, type KivoTouchableProps } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

/**
 * These four go to the touchable; `style` is taken out first so that it can be merged.
 */
interface ZibPillProps extends Pick<KivoTouchableProps, 'onPress' | 'isDisabled' | 'hitSlop' | 'style'> {
  label: string | number;
  isChosen: boolean;
  /**
   * Changes the icon alone. A pill that must not react to a press needs `isDisabled` too.
   */
  isLocked?: boolean;
}

/** A pool, or a wager on one. */
export function ZibPill({ label, isChosen, isLocked, style, ...touchable }: ZibPillProps) {
  const { primaryBorder, primaryBackground, primaryColor, textOnPrimaryColor } = useContext(ThemeContext);
  // Shown while the pill is not chosen; the checkmark replaces even the lock.
  const icon = isLocked ? 'lock' : 'virtualCurrency';
  return (
    <KivoTouchable
      {...touchable}
      aria-selected={isChosen}
      style={[styles.pill, primaryBorder, isChosen && primaryBackground, style]}
    >
      <Icon
        name={isChosen ? 'checkmark' : icon}
        size={14}
        fill={isChosen ? textOnPrimaryColor : primaryColor}
      />
      <KivoText bold color={isChosen ? 'onPrimary' : 'primary'} style={styles.label}>
        {label}
      </KivoText>
    </KivoTouchable>
  );
}

/**
 * A radius of 18 is half the height of 36, which makes the ends round; change both together. The
 * label may shrink, so a long one stays beside its icon.
 */
const styles = StyleSheet.create({
  pill: {
    ...StyleConstants.Row,
    justifyContent: 'center',
    height: 36,
    gap: 6,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 18,
  },
  label: { flexShrink: 1 },
});
