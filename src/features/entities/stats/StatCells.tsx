/*
 * Lays out stats as wrapping, centred cells of SeasonStatDetail, passing the same sizes, games and
 * press handler to each.
 */
import { StyleSheet, View } from 'react-native';
import type { StatEntry } from '@/api/records/stats';
import { SeasonStatDetail, type SeasonStatDetailProps } from './SeasonStatDetail';

interface StatCellsProps extends Omit<SeasonStatDetailProps, 'stat' | 'style'> {
  stats: readonly StatEntry[];
}

const MostInLine = 6;

/** Figures in lines of about equal length, so that none stands alone in the last. */
export function StatCells({ stats, ...cell }: StatCellsProps) {
  // 7 stats need 2 lines, hence 4 columns: 4 and 3 rather than 6 and 1.
  const columns = Math.ceil(stats.length / Math.ceil(stats.length / MostInLine));
  // Counts at least 4 columns, so 2 stats take 25% each. Rounding down keeps a line within 100%: 6
  // columns get 16%.
  const style = { minWidth: `${Math.floor(100 / Math.max(columns, 4))}%` } as const;
  return (
    <View style={styles.cells}>
      {stats.map((stat) => (
        <SeasonStatDetail key={stat.statType} {...cell} stat={stat} style={style} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  cells: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    rowGap: 12,
    paddingHorizontal: 8,
    paddingBottom: 12,
  },
});
