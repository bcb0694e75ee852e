/*
 * Draws one feed row with a bar chart under an optional centred heading; header and data are
 * tested separately, so either may be missing, and without both the row is an empty View.
 */
import { StyleSheet, View } from 'react-native';
import { BarChart } from '@/ui/charts/BarChart';
import { KivoText } from '@/ui/text/KivoText';
import type { FeedItemFields } from './FeedItem';

export function BarChartItem({ header, data }: FeedItemFields['BarChartItem']) {
  return (
    <View>
      {header ? (
        <KivoText type="bigBody" bold centered style={styles.header}>
          {header}
        </KivoText>
      ) : null}
      {data && <BarChart data={data} style={styles.chart} />}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { marginTop: 8 },
  chart: { height: 160, marginTop: 8, marginBottom: 16 },
});
