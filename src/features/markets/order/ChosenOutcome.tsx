/*
 * Sums up a pending purchase: market name, outcome and price on one line, then the resolution
 * summary and the traded volume. It holds no state and observes nothing, so a new price shows when
 * the parent passes a new outcome. Name, summary and volume may each be missing, and their part is
 * then left out.
 */
import { StyleSheet, View } from 'react-native';
import type { MarketOutcome, MarketRecord } from '@/api/records/predictions';
import { MarketRulesSection } from '@/features/markets/MarketRulesSection';
import { VirtualCurrencyAmountDisplay } from '@/shared/currency/VirtualCurrencyAmountDisplay';
import { KivoText } from '@/ui/text/KivoText';
import { RotatingText } from '@/ui/text/RotatingText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/**
 * One element made at load and used in both places, which works because it has no props that vary.
 */
const bullet = <KivoText type="header">{StyleConstants.BulletAtEdge}</KivoText>;

/** What is about to be bought, at its live price. */
export function ChosenOutcome({ market, outcome }: { market: MarketRecord; outcome: MarketOutcome }) {
  const { marketName, resolutionSummary, volumeDisplay } = market;
  // The first bullet goes with the name, so a market without one starts at the outcome's label and
  // not at a stray separator.
  return (
    <View style={styles.outcome}>
      <View style={styles.line}>
        {marketName ? (
          <>
            <KivoText type="header" bold style={styles.name}>
              {marketName}
            </KivoText>
            {bullet}
          </>
        ) : null}
        <KivoText type="header" bold>
          {outcome.label}
        </KivoText>
        {bullet}
        <RotatingText type="header" text={outcome.priceLabel} />
      </View>
      <MarketRulesSection variant="modal" resolutionSummary={resolutionSummary} />
      {volumeDisplay ? (
        <VirtualCurrencyAmountDisplay
          amountDisplay={volumeDisplay}
          label="vol"
          size={10}
          type="label"
          color="secondary"
          isDynamic
        />
      ) : null}
    </View>
  );
}

/**
 * On a narrow screen the name alone gives way, as flexShrink is set on it and on neither the
 * outcome nor the price; the line's maxWidth is what makes it shrink.
 */
const styles = StyleSheet.create({
  outcome: { alignItems: 'center', gap: 6, paddingTop: StyleConstants.VerticalItemPadding },
  line: { ...StyleConstants.Row, maxWidth: '100%', paddingHorizontal: StyleConstants.ScreenPadding },
  name: { flexShrink: 1 },
});
