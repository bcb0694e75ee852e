/*
 * Shows one market in a MarketFrame and picks the body from its state: a note in slow mode, the
 * result once settled, otherwise the buttons to buy. Slow mode also drops the trendline and the
 * lock note. A pressed outcome goes through openOrder, and onOrder is told only when an order
 * comes back. The frame reports its width on layout, and that width sizes the trendline.
 */
import { observer } from 'mobx-react';
import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MarketOutcome, MarketRecord } from '@/api/records/predictions';
import type { IconName } from '@/constants/IconName';
import { isSpoiler } from '@/navigation/links/isSpoiler';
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
  /**
   * Runs after the order modal has given an order, not on the press itself, and not when the user
   * leaves the modal without confirming.
   */
  onOrder?: () => void;
}

/** One market: its outcomes to buy, or how it has ended, over the course of its prices. */
export const PredictionMarketCard = observer(function PredictionMarketCard(props: MarketCardProps) {
  const { market, isEmbed, navigable = true, hideTrendline, onOrder, style } = props;
  const {
    id: marketId,
    marketName,
    outcomes,
    gameDisplay,
    volumeDisplay,
    futuresGroupId: futuresId,
  } = market;
  // Zero until the first layout. The trendline takes its padding and text column off this number,
  // so it starts below zero and holds its place with an empty row until the real width arrives.
  const [width, setWidth] = useState(0);

  // openOrder gives null for an unconfirmed order, which is why its answer is tested before
  // onOrder runs.
  const buy = async ({ outcome }: { outcome: MarketOutcome }) => {
    if (await openOrder({ marketId, outcomeId: outcome.id })) onOrder?.();
  };

  // Prices would tell who is behind in slow mode what happens next.
  const isHidden = isSpoiler(gameDisplay?.path);
  // The game button still leads to the game in slow mode, but a fixed word replaces its text. A
  // missing or empty display or volume leaves its place out.
  const aside = (
    <>
      {gameDisplay?.display ? (
        <TextButton
          text={isHidden ? 'Slowmode' : gameDisplay.display}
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

  // The order of the tests matters: isHidden comes before isSettled, because a result gives away
  // even more than prices do. A market that is locked but not settled keeps its outcome row,
  // disabled, with the lock note at the bottom. A settled one shows its result without that note,
  // even if isLocked is set too.
  return (
    <MarketFrame
      title={market.label}
      titleLines={2}
      aside={aside}
      isEmbed={isEmbed}
      style={style}
      onPress={navigable ? () => Navigation.PredictionMarket.Push({ marketId }) : undefined}
      onViewMore={futuresId ? () => Navigation.PredictionFutures.Push({ futuresId }) : undefined}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {isHidden ? (
        <Note icon="turtle" text="No prices in slowmode" />
      ) : market.isSettled ? (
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
      {!hideTrendline && !isHidden && (
        <ErrorBoundary>
          <PredictionTrendline
            width={width}
            probabilityHistory={market.probabilityHistory}
            outcomes={outcomes}
          />
        </ErrorBoundary>
      )}
      {market.isLocked && !market.isSettled && !isHidden && <Note icon="lock" text="Market Locked" />}
    </MarketFrame>
  );
});

/**
 * A centred line that says why something on the card is absent or can't be pressed.
 */
function Note({ icon, text }: { icon: IconName; text: string }) {
  const { secondaryTextColor } = useContext(ThemeContext);
  return (
    <View style={styles.note}>
      <Icon name={icon} size={11} fill={secondaryTextColor} />
      <KivoText type="label" color="secondary">
        {text}
      </KivoText>
    </View>
  );
}

const styles = StyleSheet.create({
  name: { marginBottom: 8 },
  note: { ...StyleConstants.Row, justifyContent: 'center', gap: 4, marginTop: 8 },
});
