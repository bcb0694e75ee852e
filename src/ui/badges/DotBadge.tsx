import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { readAsOne } from '@/platform/input/readingOrder';
import { PrimaryColors } from '@/ui/theme/ColorPalettes';

interface DotBadgeProps {
  /** A border colour: the dot then carries a ring in the colour of what lies behind it. */
  border?: ViewStyle;
  /** For screen readers. A button with a name of its own has to say it too. */
  label?: string;
  style?: StyleProp<ViewStyle>;
}

/** Marks something unseen. */
export const DotBadge = memo(function DotBadge({ border, label = 'New', style }: DotBadgeProps) {
  return (
    <View
      {...readAsOne}
      role="img"
      aria-label={label}
      pointerEvents="none"
      style={[styles.dot, border, border && styles.ring, style]}
    />
  );
});

const styles = StyleSheet.create({
  dot: { position: 'absolute', width: 8, height: 8, borderRadius: 4, backgroundColor: PrimaryColors.Red },
  ring: { width: 12, height: 12, borderRadius: 6, borderWidth: 2 },
});
