/*
 * Draws each chart of a market data answer under its own heading. The header serves as the React
 * key, so it has to be unique within one answer; the icon name goes through serverIcon, and the
 * other fields reach the chart unchanged.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { FmvData } from '@/api/records/marketplace';
import { serverIcon } from '@/constants/IconName';
import { BarLineChart } from '@/ui/charts/barLine/BarLineChart';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/** A chart that keeps its header in the next answer keeps its selection too. */
export function FmvChartsDisplay({ fmvData, style }: { fmvData: FmvData; style?: StyleProp<ViewStyle> }) {
  // Missing and empty charts both draw nothing, so the caller's margin leaves no gap.
  if (!fmvData.charts?.length) return null;
  return (
    <View style={[styles.charts, style]}>
      {fmvData.charts.map(({ header, leftAxisIcon, ...chart }) => (
        <View key={header}>
          <KivoText type="heading5" bold>
            {header}
          </KivoText>
          <BarLineChart {...chart} leftAxisIcon={serverIcon(leftAxisIcon)} style={styles.chart} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  charts: { gap: 12 },
  chart: { height: 220, marginHorizontal: -StyleConstants.ScreenPadding / 2 },
});
