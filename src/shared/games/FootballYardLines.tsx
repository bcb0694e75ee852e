import { range } from 'es-toolkit';
import { memo, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { KivoText } from '@/ui/text/KivoText';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface FootballYardLinesProps {
  numHashes?: number;
  showHashes?: boolean;
  /** Of every marker. */
  hashWidth?: number;
  hashWidthStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

const labels: Partial<Record<number, string>> = { 0: 'G', 2: '20', 5: '50', 8: '20', 10: 'G' };

/** The markers under a football field, one every ten yards from goal line to goal line. */
export const FootballYardLines = memo(function FootballYardLines(props: FootballYardLinesProps) {
  const { numHashes = 11, showHashes = true, hashWidth, hashWidthStyle, style } = props;
  const { gray2Background } = useContext(ThemeContext);
  return (
    <View style={[styles.strip, style]}>
      {range(numHashes).map((marker) => (
        <View key={marker} style={[styles.marker, { width: hashWidth }, hashWidthStyle]}>
          {showHashes && <View style={[styles.tick, gray2Background]} />}
          <View style={styles.label}>
            <KivoText type="timestamp" color="secondary" bold centered>
              {labels[marker]}
            </KivoText>
          </View>
        </View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', justifyContent: 'space-between' },
  // As wide as its tick: a label stands over at both sides, and leaves the gaps equal.
  marker: { minWidth: 2, alignItems: 'center' },
  tick: { width: 2, height: 14, borderRadius: 1, marginBottom: 2 },
  label: { width: 24, marginHorizontal: -11 },
});
