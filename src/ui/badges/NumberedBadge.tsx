/*
 * Draws a count in a red, ringed disc that is placed absolutely over its parent and lets touches
 * through.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { KivoText } from '@/ui/text/KivoText';
import { PrimaryColors } from '@/ui/theme/ColorPalettes';

interface NumberedBadgeProps {
  /**
   * Zero is drawn like any other count, so a caller that wants no badge must leave it out.
   */
  count: number | string;
  /** The colour of its ring. */
  border?: ViewStyle;
  style?: StyleProp<ViewStyle>;
}

export const NumberedBadge = memo(function NumberedBadge({ count, border, style }: NumberedBadgeProps) {
  return (
    <View pointerEvents="none" style={[styles.badge, border, style]}>
      <KivoText type="label" color="white" bold>
        {count}
      </KivoText>
    </View>
  );
});

/**
 * Ring and padding take 12 of the 22 points of width; text wider than the remaining 10 stretches
 * the disc.
 */
const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    minWidth: 22,
    height: 22,
    paddingHorizontal: 4,
    borderRadius: 11,
    borderWidth: 2,
    backgroundColor: PrimaryColors.Red,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
