import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { StatValueRecord } from '@/api/records/content';
import { ChartStatValue } from './ChartStatValue';

interface ChartStatsProps {
  stats: readonly StatValueRecord[];
  isPressable?: boolean;
  onPress?: (stat: StatValueRecord, stats: readonly StatValueRecord[]) => unknown;
  style?: StyleProp<ViewStyle>;
  /** Stands above the values. */
  children?: ReactNode;
}

/** Stat values in as many lines as they take. */
export const ChartStats = memo(function ChartStats({
  stats,
  isPressable,
  onPress,
  style,
  children,
}: ChartStatsProps) {
  return (
    <View style={style}>
      {children}
      <View style={styles.values}>
        {stats.map((stat) => (
          <ChartStatValue
            key={stat.type}
            stat={stat}
            statValues={stats}
            value={stat.value}
            size={stat.size}
            type="heading4"
            isVerticallySpaced
            isDynamic
            isPressable={isPressable}
            onPress={() => onPress?.(stat, stats)}
          />
        ))}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({ values: { flexDirection: 'row', flexWrap: 'wrap', paddingBottom: 8 } });
