/*
 * Works out one scale, minimum and count for a page of records and hands them to each bar, so that
 * heights and text sizes can be compared across the page. The row starts transparent and fades in
 * once after mounting.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import type { BarRecord } from '@/api/records/stats';
import { useNativeDriver } from '@/ui/AnimationTools';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { Bar } from './Bar';
import { getLinearScale } from './barGeometry';

interface BarChartBarsProps {
  data: readonly BarRecord[];
  chartAreaHeight: number;
}

/** The bars of one page, which fade in. */
export function BarChartBars({ data, chartAreaHeight }: BarChartBarsProps) {
  // Made once per mount. `BarChart` keys this component by page title, so choosing another page
  // mounts it anew and the fade starts from 0 again.
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const easing = StyleConstants.Easing2;
    const fade = Animated.timing(opacity, { toValue: 1, duration: 360, easing, useNativeDriver });
    fade.start();
    // Ends a fade that is still running when the page is left.
    return () => fade.stop();
  }, [opacity]);

  const values = data.map(({ value }) => value);
  // Spread into each bar after its record, so these win over fields of the same name. Without data
  // the minimum is Infinity, but then there is no bar to receive it.
  const page = {
    height: chartAreaHeight,
    linearScale: getLinearScale(values, chartAreaHeight),
    minValue: Math.min(...values),
    numberOfValues: data.length,
  };
  return (
    <Animated.View style={[styles.bars, { opacity }]}>
      {data.map((bar, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a bar has nothing but its place.
        <Bar key={index} {...bar} {...page} />
      ))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bars: { flex: 1, flexDirection: 'row' },
});
