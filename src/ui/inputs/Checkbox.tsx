/*
 * Draws a round mark from its props and the theme: filled with a checkmark when selected, a bare
 * outline otherwise.
 */
import { memo, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface CheckboxProps {
  isSelected?: boolean;
  isDisabled?: boolean;
  size?: 'sm';
  /**
   * Applied last, so it wins over the size, the fill and the dimming.
   */
  style?: StyleProp<ViewStyle>;
}

/** Shows a choice; the row that holds it takes the press and tells assistive technology. */
export const Checkbox = memo(function Checkbox({ isSelected, isDisabled, size, style }: CheckboxProps) {
  const { primaryBackground, primaryBorder, textOnPrimaryColor } = useContext(ThemeContext);
  const isSmall = size === 'sm';
  return (
    <View
      style={[
        isSmall ? styles.small : styles.normal,
        isSelected ? primaryBackground : [styles.empty, primaryBorder],
        isDisabled && styles.disabled,
        style,
      ]}
    >
      {isSelected && <Icon name="checkmark" size={isSmall ? 12 : 14} fill={textOnPrimaryColor} />}
    </View>
  );
});

/**
 * Shared by both sizes, to put the checkmark in the middle. Without `as const` the values would
 * widen to `string`, which the style types refuse.
 */
const centered = { alignItems: 'center', justifyContent: 'center' } as const;

/**
 * Each radius is half its side, 12 of 24 and 10 of 20, which makes a circle: change them together.
 */
const styles = StyleSheet.create({
  normal: { ...centered, width: 24, height: 24, borderRadius: 12 },
  small: { ...centered, width: 20, height: 20, borderRadius: 10 },
  empty: { borderWidth: 1 },
  disabled: { opacity: StyleConstants.DisabledOpacity },
});
