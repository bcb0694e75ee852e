import { StyleSheet } from 'react-native';
import type { ThemeColors } from '@/constants/SharedConstants';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { StyleCache } from '@/ui/theme/StyleCache';

export interface ThemeChoice {
  color: string;
  themeColor: ThemeColors;
}

interface ThemeOptionProps extends ThemeChoice {
  isSelected: boolean;
  size: number;
  onChoose: (choice: ThemeChoice) => void;
}

export const ThemeOptionMargin = 8;

const HitSlop = { top: 12, bottom: 12, left: ThemeOptionMargin, right: ThemeOptionMargin };

export function ThemeOption({ color, themeColor, isSelected, size, onChoose }: ThemeOptionProps) {
  return (
    <KivoTouchable
      role="radio"
      aria-label={themeColor}
      aria-checked={isSelected}
      hitSlop={HitSlop}
      onPress={() => onChoose({ color, themeColor })}
      style={[styles.option, StyleCache.Get({ size, circle: true }), { backgroundColor: color }]}
    >
      {isSelected && <Icon name="checkmark" size={18} fill="white" />}
    </KivoTouchable>
  );
}

const styles = StyleSheet.create({
  option: { alignItems: 'center', justifyContent: 'center', marginHorizontal: ThemeOptionMargin },
});
