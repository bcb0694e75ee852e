import { memo, useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MarketOutcome, MarketRecord } from '@/api/records/predictions';
import { Navigation } from '@/navigation/Navigation';
import { VirtualCurrencyAmountDisplay } from '@/shared/currency/VirtualCurrencyAmountDisplay';
import { TextButton } from '@/ui/buttons/TextButton';
import { ErrorBoundary } from '@/ui/feedback/ErrorBoundary';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { MarketFrame, type MarketFrameProps } from './MarketFrame';
import { OutcomeRow } from './OutcomeRow';
import { openOrder } from './openOrder';
import { PredictionTrendline } from './PredictionTrendline';
import { SettledLine } from './SettledLine';

interface MarketCardProps extends MarketFrameProps {
  market: MarketRecord;
  /** A press opens the market's page. */
  navigable?: boolean;
  hideTrendline?: boolean;
  onOrder?: () => void;
}

/** One market: its outcomes to buy, or how it has ended, over the course of its prices. */
export const PredictionMarketCard = memo(function PredictionMarketCard(props: MarketCardProps) {
  const { market, isEmbed, navigable = true, hideTrendline, onOrder, style } = props;
  const {
    id: marketId,
    marketName,
    outcomes,
    gameDisplay,
    volumeDisplay,
    futuresGroupId: futuresId,
  } = market;
  const { secondaryTextColor } = useContext(ThemeContext);
  const [width, setWidth] = useState(0);

  const buy = async ({ outcome }: { outcome: MarketOutcome }) => {
    if (await openOrder({ marketId, outcomeId: outcome.id })) onOrder?.();
  };

  const aside = (
    <>
      {gameDisplay?.display ? (
        <TextButton
          text={gameDisplay.display}
          size="xs"
          type={isEmbed ? 'label' : 'flair'}
          onPress={() => Navigation.NavigateToPath(gameDisplay.path)}
        />
      ) : null}
      {volumeDisplay ? (
        <VirtualCurrencyAmountDisplay
          amountDisplay={volumeDisplay}
          label="vol"
          color="secondary"
          type={isEmbed ? 'timestamp' : 'label'}
          size={isEmbed ? 9 : 10}
        />
      ) : null}
    </>
  );

  return (
    <MarketFrame
      title={market.label}
      titleLines={2}
      {...{ aside, isEmbed, style }}
      onPress={navigable ? () => Navigation.PredictionMarket.Push({ marketId }) : undefined}
      onViewMore={futuresId ? () => Navigation.PredictionFutures.Push({ futuresId }) : undefined}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {market.isSettled ? (
        <SettledLine {...market} textType={isEmbed ? 'default' : 'heading4'} />
      ) : (
        <>
          {marketName ? (
            <KivoText type={isEmbed ? 'label' : 'defaultPlus'} bold style={styles.name}>
              {marketName}
            </KivoText>
          ) : null}
          <OutcomeRow outcomes={outcomes} onPress={buy} isDisabled={market.isLocked} isEmbed={isEmbed} />
        </>
      )}
      {!hideTrendline && (
        <ErrorBoundary>
          <PredictionTrendline
            width={width}
            probabilityHistory={market.probabilityHistory}
            outcomes={outcomes}
          />
        </ErrorBoundary>
      )}
      {market.isLocked && !market.isSettled && (
        <View style={styles.lock}>
          <Icon name="lock" size={11} fill={secondaryTextColor} />
          <KivoText type="label" color="secondary">
            Market Locked
          </KivoText>
        </View>
      )}
    </MarketFrame>
  );
});

const styles = StyleSheet.create({
  name: { marginBottom: 8 },
  lock: { ...StyleConstants.Row, justifyContent: 'center', gap: 4, marginTop: 8 },
});
