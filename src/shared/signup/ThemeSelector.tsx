import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ThemeColors } from '@/constants/SharedConstants';
import { WindowStore } from '@/core/stores/WindowStore';
import { ThemeColorToPrimaryColor } from '@/ui/theme/ColorPalettes';
import { type ThemeChoice, ThemeOption, ThemeOptionMargin } from './ThemeOption';

interface ThemeSelectorProps {
  value: ThemeColors;
  onChange: (choice: ThemeChoice) => void;
  style?: StyleProp<ViewStyle>;
}

const options = Object.entries(ThemeColorToPrimaryColor) as [ThemeColors, string][];

/** The base colours, as one row of circles. */
export const ThemeSelector = observer(function ThemeSelector({ value, onChange, style }: ThemeSelectorProps) {
  const size = Math.min(Math.floor((WindowStore.Width - 64) / options.length) - 2 * ThemeOptionMargin, 48);
  return (
    <View role="radiogroup" style={[styles.row, style]}>
      {options.map(([themeColor, color]) => (
        <ThemeOption
          key={themeColor}
          color={color}
          themeColor={themeColor}
          size={size}
          isSelected={themeColor === value}
          onChoose={onChange}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'center', flexShrink: 0 } });
