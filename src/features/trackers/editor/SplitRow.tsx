/*
 * Draws one row of the splits table from a single record: a percentage with its count at either
 * end, and the kind of game with its average in the middle. It keeps no state and computes
 * nothing; the numbers and their labels are shown as they come. Only the border colour is taken
 * from the theme.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BoxScoreSplit } from '@/api/records/boxScores';
import { Icon, type IconProps } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

/**
 * Looked up by the type of the split. A type that is not listed here gets no icon, and the row
 * still shows its text.
 */
const icons: Partial<Record<string, IconProps>> = {
  Away: { name: 'planeFilled', fill: 'tomato' },
  Overall: { name: 'barChart', fill: 'cornflowerblue' },
  Home: { name: 'home', fill: 'lawngreen' },
  Playoff: { name: 'trophy', fill: 'orange' },
};

/**
 * A plain function and not a component, called once for each end so that both look alike.
 */
const side = (percent: number, times: number, label: string) => (
  <View style={styles.side}>
    <KivoText type="heading4" bold>{`${percent}%`}</KivoText>
    <KivoText type="timestamp" color="secondary">{`${times} ${label}`}</KivoText>
  </View>
);

/** One kind of game: under the value on the left, over it on the right. */
export function SplitRow({ split, valueLabel = '' }: { split: BoxScoreSplit; valueLabel?: string }) {
  const { gray0Border } = useContext(ThemeContext);
  const icon = icons[split.type];
  return (
    <View style={[styles.row, gray0Border]}>
      {side(split.pctTimesUnder, split.timesUnder, split.underLabel)}
      <View style={styles.middle}>
        <View style={styles.kind}>
          <KivoText type="label" bold>
            {split.type}
          </KivoText>
          {icon && <Icon {...icon} size={12} />}
          <KivoText type="label" color="secondary" style={styles.label}>
            {split.label}
          </KivoText>
        </View>
        <KivoText type="label">{`${split.avg} ${valueLabel}`}</KivoText>
      </View>
      {side(split.pctTimesOver, split.timesOver, split.overLabel)}
    </View>
  );
}

/**
 * The two sides share what the fixed middle leaves, so the columns line up from row to row. In the
 * middle only the label may shrink, which keeps a long one from pushing out the type and the icon.
 */
const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, height: 54, borderBottomWidth: 1 },
  side: { flex: 1, alignItems: 'center' },
  middle: { width: 180, alignItems: 'center', gap: 2 },
  kind: { ...StyleConstants.Row, maxWidth: '100%', gap: 5 },
  label: { flexShrink: 1 },
});
