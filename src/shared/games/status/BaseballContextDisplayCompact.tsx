/*
 * Draws a baseball situation from plain data: three stacks of dots for the count, then three
 * turned squares for the bases. The number of marks is fixed, and the data decides just which of
 * them are lit, so the display keeps its size through a whole inning.
 */
import { range } from 'es-toolkit';
import { memo, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { GameContextInfo } from '@/api/records/content';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface BaseballContextDisplayCompactProps {
  contextInfo?: GameContextInfo | null;
  style?: StyleProp<ViewStyle>;
}

/** Balls, strikes and outs as dots, and the bases that are taken. */
export const BaseballContextDisplayCompact = memo(function BaseballContextDisplayCompact({
  contextInfo,
  style,
}: BaseballContextDisplayCompactProps) {
  const { greenBackground, redBackground, primaryBackground, gray1Background } = useContext(ThemeContext);
  // Without context info these are all undefined, which leaves the dots and the bases gray.
  const { balls, strikes, outs, runners } = contextInfo ?? {};

  // Lights the first `count` of `total` dots: two balls of three fill dots 0 and 1 and leave dot 2
  // gray. A missing count lights none.
  const renderDots = (total: number, count: number | undefined, fill: ViewStyle) => (
    <View style={styles.dots}>
      {range(total).map((dot) => (
        <View key={dot} style={[styles.dot, dot < (count ?? 0) ? fill : gray1Background]} />
      ))}
    </View>
  );

  return (
    <View style={[styles.row, style]}>
      <View style={styles.count}>
        {renderDots(3, balls, greenBackground)}
        {renderDots(2, strikes, redBackground)}
        {renderDots(2, outs, primaryBackground)}
      </View>
      {[3, 2, 1].map((base) => (
        <View
          key={base}
          style={[
            styles.base,
            base !== 2 && styles.corner,
            runners?.[base] ? primaryBackground : gray1Background,
          ]}
        />
      ))}
    </View>
  );
});

/**
 * `corner` follows `base` in the style list, so its 14 replaces the 2 and sets first and third 12
 * below second.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  count: { flexDirection: 'row', gap: 3, marginRight: 7 },
  dots: { gap: 2 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  base: { width: 12, height: 12, marginTop: 2, transform: [{ rotate: '45deg' }] },
  corner: { marginTop: 14 },
});
