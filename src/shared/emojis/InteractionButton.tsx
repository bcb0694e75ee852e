/*
 * Draws a pressable icon with an optional number beside it, the common form of the controls in the
 * interaction row. The props are split in stages: the touchable and the icon take theirs, and what
 * remains goes to `InteractionCount`.
 */
import { useContext } from 'react';
import { type Insets, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { IconName } from '@/constants/IconName';
import { InteractionButtonSize } from '@/constants/LayoutSizes';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { type CountLook, InteractionCount } from './InteractionCount';

export interface InteractionButtonProps extends CountLook {
  icon: IconName;
  /** For screen readers. */
  label: string;
  size: number;
  /**
   * Null, undefined and 0 all leave the icon without a number.
   */
  count?: number | null;
  isPrimary?: boolean;
  hitSlop?: Insets | null;
  style?: StyleProp<ViewStyle>;
  onPress: () => unknown;
}

/** An icon of the interaction row, with its count. */
export function InteractionButton(props: InteractionButtonProps) {
  const { icon, label, size, isPrimary, style, onPress, ...rest } = props;
  // The default applies only where `hitSlop` is undefined; an explicit null is passed on. What is
  // left in `count` is the number and its look.
  const { hitSlop = StyleConstants.DefaultVerticalHitSlop, ...count } = rest;
  const { primaryColor, secondaryTextColor } = useContext(ThemeContext);
  // The label speaks the full count, as in "Comments, 1234", even where the visible text is
  // abbreviated.
  return (
    <KivoTouchable
      aria-label={count.count ? `${label}, ${count.count}` : label}
      hitSlop={hitSlop}
      style={[styles.button, style]}
      onPress={() => onPress()}
    >
      <Icon name={icon} size={size} fill={isPrimary ? primaryColor : secondaryTextColor} />
      <InteractionCount {...count} />
    </KivoTouchable>
  );
}

/**
 * The minimum width equals the height, so an icon without a count still has a square to press.
 */
const styles = StyleSheet.create({
  button: {
    ...StyleConstants.Row,
    justifyContent: 'center',
    gap: 4,
    height: InteractionButtonSize,
    minWidth: InteractionButtonSize,
  },
});
