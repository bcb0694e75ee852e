import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { StatTotal } from '@/api/records/boxScores';
import type { TextType } from '@/ui/text/KivoText';
import { AdvancedStatTotal, type StatScope } from './AdvancedStatTotal';

interface AdvancedStatTotalsProps extends StatScope {
  totals: readonly StatTotal[];
  /** Of the values. */
  type?: TextType;
  style?: StyleProp<ViewStyle>;
}

/** Figures with their ranks, each of which opens its leaderboard. */
export const AdvancedStatTotals = memo(function AdvancedStatTotals(props: AdvancedStatTotalsProps) {
  const { totals, type = 'heading4', style, ...scope } = props;
  return (
    <View style={[styles.grid, style]}>
      {totals.map((stat) => (
        <AdvancedStatTotal key={stat.id} stat={stat} type={type} {...scope} />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({ grid: { flexDirection: 'row', flexWrap: 'wrap' } });
