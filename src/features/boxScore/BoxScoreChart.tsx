import { StyleSheet } from 'react-native';
import type { BarPage } from '@/api/records/stats';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { BarChart } from '@/ui/charts/BarChart';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';

interface BoxScoreChartProps {
  data?: readonly BarPage[] | null;
  handleKivoValuePress: () => unknown;
}

/** How the rating was earned. */
export function BoxScoreChart({ data, handleKivoValuePress }: BoxScoreChartProps) {
  if (!data?.length) return null;
  return (
    // No button by role: it holds the chart's own.
    <KivoTouchable role="group" hitSlop={null} onPress={handleKivoValuePress} style={styles.block}>
      <KivoTextHeader style={styles.header}>Rating breakdown</KivoTextHeader>
      {/* The chart keeps the values that it began with. */}
      <BarChart key={JSON.stringify(data)} data={data} style={styles.chart} />
    </KivoTouchable>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: 12, paddingHorizontal: 12 },
  header: { paddingHorizontal: 4, marginBottom: 8 },
  chart: { height: 120 },
});
