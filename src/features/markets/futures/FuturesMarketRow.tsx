/*
 * Draws one futures market: its label, then either buttons for its outcomes or a settled line, and
 * a chart if asked for. It keeps no market state and passes presses up together with the market,
 * leaving it to the parent to decide whether an order may be opened. The one thing it stores is
 * its measured width, which the chart needs.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Id } from '@/api/records/common';
import type { FuturesMarket } from '@/api/records/predictions';
import { OutcomeRow } from '@/shared/markets/OutcomeRow';
import { PredictionTrendline } from '@/shared/markets/PredictionTrendline';
import { ErrorBoundary } from '@/ui/feedback/ErrorBoundary';
import { KivoText } from '@/ui/text/KivoText';
import { FuturesSettledDisplay } from './FuturesSettledDisplay';

interface FuturesMarketRowProps {
  market: FuturesMarket;
  /** Also for a market that is locked. */
  onPress: (market: FuturesMarket, outcomeId: Id) => unknown;
  /**
   * Independent of settling: a settled market gets its chart as well.
   */
  showTrendline?: boolean;
  isEmbed?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** One market of a group. */
export function FuturesMarketRow({ market, onPress, showTrendline, isEmbed, style }: FuturesMarketRowProps) {
  // Zero until the first layout event, so the chart is first rendered with no width and again once
  // the row is measured.
  const [width, setWidth] = useState(0);
  // The chart sits in its own error boundary, so a history it can't draw costs the chart and not
  // the label or the outcomes.
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={style}>
      <KivoText type={isEmbed ? 'flair' : 'defaultPlus'} bold style={styles.label}>
        {market.label}
      </KivoText>
      {market.isSettled ? (
        <FuturesSettledDisplay {...market} />
      ) : (
        <OutcomeRow
          outcomes={market.outcomes}
          onPress={({ outcome }) => onPress(market, outcome.id)}
          stressesFirst
          isEmbed={isEmbed}
        />
      )}
      {showTrendline && (
        <ErrorBoundary>
          <PredictionTrendline
            width={width}
            widthPadding={0}
            probabilityHistory={market.probabilityHistory}
            forceShowOutcomeA
          />
        </ErrorBoundary>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ label: { marginBottom: 8 } });
