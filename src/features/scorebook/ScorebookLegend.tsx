/*
 * Lists the symbols of the card with their meanings, wrapping them into as many rows as needed,
 * and adds a hint about tapping cells. It uses KivoText directly, so Paper's ink does not apply
 * here. An empty list would still draw the heading, which is why the screen checks the length
 * first.
 */
import { StyleSheet, View } from 'react-native';
import type { NotationLegendItem } from '@/api/records/scorebook';
import { KivoText } from '@/ui/text/KivoText';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/**
 * The symbols serve as keys and so have to differ from one another.
 */
export function ScorebookLegend({ legend }: { legend: readonly NotationLegendItem[] }) {
  return (
    <View style={styles.legend}>
      <KivoTextHeader style={styles.heading}>Notation</KivoTextHeader>
      <View style={styles.items}>
        {legend.map(({ sym, desc }) => (
          <View key={sym} style={styles.item}>
            <KivoText type="label" bold disableFontSizeScaling style={styles.symbol}>
              {sym}
            </KivoText>
            <KivoText type="label" disableFontSizeScaling style={styles.meaning}>
              {desc}
            </KivoText>
          </View>
        ))}
      </View>
      <KivoText type="fine" color="secondary" disableFontSizeScaling style={styles.footnote}>
        Tap any cell to dive into that at-bat.
      </KivoText>
    </View>
  );
}

/**
 * An item is at most as wide as the list and its meaning may shrink, so a long one wraps beside
 * its symbol.
 */
const styles = StyleSheet.create({
  legend: { marginTop: 20, marginHorizontal: 4 },
  heading: { marginBottom: 8 },
  items: { flexDirection: 'row', flexWrap: 'wrap' },
  item: { ...StyleConstants.Row, maxWidth: '100%', paddingRight: 16, marginBottom: 6 },
  symbol: { minWidth: 24 },
  meaning: { flexShrink: 1, marginLeft: 6 },
  footnote: { marginTop: 12, fontStyle: 'italic' },
});
