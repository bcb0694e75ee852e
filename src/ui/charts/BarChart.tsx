import { memo, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { BarPage } from '@/api/records/stats';
import { ErrorBoundary } from '@/ui/feedback/ErrorBoundary';
import { PillToggle } from '@/ui/inputs/PillToggle';
import { BarChartBars } from './BarChartBars';

interface BarChartProps {
  /** The page in view keeps its values until another is chosen: key the chart by what it is about. */
  data: readonly BarPage[];
  /** Gives the chart its height. */
  style?: StyleProp<ViewStyle>;
}

/** A column chart of one page of values at a time. One that cannot be drawn is left out. */
export const BarChart = memo(function BarChart(props: BarChartProps) {
  return <ErrorBoundary>{props.data.length > 0 && <Pages {...props} />}</ErrorBoundary>;
});

function Pages({ data: pages, style }: BarChartProps) {
  const [page, setPage] = useState(pages[0]);
  const [chartAreaHeight, setChartAreaHeight] = useState(0);
  return (
    <View style={style}>
      <View
        style={[styles.area, Boolean(page.data[0]?.subLabel) && styles.aboveTwoLines]}
        onLayout={({ nativeEvent }) => setChartAreaHeight(nativeEvent.layout.height)}
      >
        {chartAreaHeight > 0 && (
          <BarChartBars key={page.title} data={page.data} chartAreaHeight={chartAreaHeight} />
        )}
      </View>
      {pages.length > 1 && (
        <PillToggle
          tabs={pages.map(({ title }) => ({ id: title, label: title }))}
          value={page.title}
          type="label"
          onChange={(chosen) => setPage(pages.find(({ title }) => title === chosen) ?? page)}
          style={styles.toggle}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, marginTop: 18, marginBottom: 16 },
  aboveTwoLines: { marginBottom: 26 },
  toggle: { flexShrink: 0 },
});
