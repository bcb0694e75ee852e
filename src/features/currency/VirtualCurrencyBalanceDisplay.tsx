/*
 * Shows a balance in large figures, with commas, through the shared amount display.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { StringTools } from '@/core/tools/StringTools';
import { VirtualCurrencyAmountDisplay } from '@/shared/currency/VirtualCurrencyAmountDisplay';

interface VirtualCurrencyBalanceDisplayProps {
  balance: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * `memo` compares the props shallowly, so a parent that is drawn again with the same balance and
 * style costs nothing here. A style built anew on each render would undo that.
 */
export const VirtualCurrencyBalanceDisplay = memo(function VirtualCurrencyBalanceDisplay({
  balance,
  style,
}: VirtualCurrencyBalanceDisplayProps) {
  // The caller's style comes last and can override the row's gap.
  return (
    <VirtualCurrencyAmountDisplay
      amountDisplay={StringTools.AddCommaToInteger(balance)}
      isDynamic
      size={20}
      textStyle={styles.figure}
      style={[styles.row, style]}
    />
  );
});

const styles = StyleSheet.create({
  row: { gap: 6 },
  figure: { fontSize: 46, lineHeight: 50 },
});
