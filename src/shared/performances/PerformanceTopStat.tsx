/*
 * Draws a stat's value, a percent sign if it is a percentage, and its label in a row. The value
 * goes either to a rolling text or to a plain one, and both get the same style, so `isDynamic`
 * leaves the size as it is.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { StatValueRecord } from '@/api/records/content';
import { KivoText } from '@/ui/text/KivoText';
import { RotatingText } from '@/ui/text/RotatingText';

interface PerformanceTopStatProps {
  stat: StatValueRecord;
  /** The figure rolls when it changes. */
  isDynamic?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** One large figure with its label. It ignores the system's font size, so that a card keeps its height. */
export function PerformanceTopStat({ stat, isDynamic, style }: PerformanceTopStatProps) {
  return (
    <View style={[styles.stat, style]}>
      {isDynamic ? (
        <RotatingText text={stat.value} bold disableFontSizeScaling textStyle={styles.value} />
      ) : (
        <KivoText bold disableFontSizeScaling style={styles.value}>
          {stat.value}
        </KivoText>
      )}
      {stat.isPercentage && (
        <KivoText type="heading4" disableFontSizeScaling style={styles.percent}>
          %
        </KivoText>
      )}
      <KivoText color="secondary" disableFontSizeScaling style={styles.label}>
        {stat.label}
      </KivoText>
    </View>
  );
}

/**
 * The parts stand on a common bottom edge, so the line heights of 33, 31 and 26 decide how high
 * each text sits. Change a font size and its line height has to be tuned with it.
 */
const styles = StyleSheet.create({
  stat: { flexDirection: 'row', alignItems: 'flex-end' },
  value: { fontSize: 31, lineHeight: 33 },
  percent: { lineHeight: 31 },
  label: { fontSize: 16, lineHeight: 26, marginLeft: 2 },
});
