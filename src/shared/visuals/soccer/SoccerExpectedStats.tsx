/*
 * Renders a list of expected stats as labelled horizontal bars, or nothing when the list is
 * missing or empty. Each bar shows the value as given and fills a track by that value read as a
 * share of one. Labels serve as React keys, so they must differ within a list.
 */
import { clamp } from 'es-toolkit';
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ExpectedStat } from '@/api/records/playDetails';
import { KivoText } from '@/ui/text/KivoText';
import { PrimaryColors } from '@/ui/theme/ColorPalettes';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface SoccerExpectedStatsProps {
  expectedStats?: readonly ExpectedStat[];
  style?: StyleProp<ViewStyle>;
}

/** How good a chance a shot was, as bars. */
export function SoccerExpectedStats({ expectedStats, style }: SoccerExpectedStatsProps) {
  if (!expectedStats?.length) return null;
  return (
    <View style={[styles.bars, style]}>
      {expectedStats.map((stat) => (
        <ExpectedStatBar key={stat.label} stat={stat} />
      ))}
    </View>
  );
}

function ExpectedStatBar({ stat: { label, value, color, fillFromRight } }: { stat: ExpectedStat }) {
  const { gray2 } = useContext(ThemeContext);
  // A colour name the palette lacks falls back to the theme's grey. The track appends "80" to the
  // result for about half opacity, which needs a six-digit hex colour.
  const backgroundColor = PrimaryColors[color as keyof typeof PrimaryColors] ?? gray2;
  // Null or text that is no number counts as 0, and the clamp keeps the fill inside its track:
  // "0.37" gives 37%, 1.4 gives 100%. A null value also dims the bar.
  const share = clamp(Number(value) || 0, 0, 1);
  return (
    <View style={[styles.bar, value === null && styles.unknown]}>
      <View style={styles.header}>
        <KivoText type="comment" bold>
          {value}
        </KivoText>
        <KivoText type="timestamp" color="secondary">
          {label}
        </KivoText>
      </View>
      <View style={[styles.track, { backgroundColor: `${backgroundColor}80` }]}>
        <View
          style={[styles.track, fillFromRight && styles.right, { backgroundColor, width: `${share * 100}%` }]}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bars: { alignSelf: 'stretch', paddingHorizontal: StyleConstants.ScreenPadding },
  bar: { minHeight: 32, justifyContent: 'flex-end', gap: 4, marginBottom: 4 },
  unknown: { opacity: 0.8 },
  header: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between' },
  track: { height: 6, borderRadius: 3, overflow: 'hidden' },
  right: { alignSelf: 'flex-end' },
});
