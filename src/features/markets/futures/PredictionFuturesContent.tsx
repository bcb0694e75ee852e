/*
 * Shows a futures group in a frame, with a row for each market that passes the limits. A press on
 * an outcome comes up from the row to buy, which opens an order if nothing is settled or locked. A
 * settled group shrinks to one line unless all markets are asked for. Being memoized, it redraws
 * when a prop changes identity, so a price update has to bring a new group object.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '@/api/records/common';
import type { FuturesGroup, FuturesMarket } from '@/api/records/predictions';
import { Navigation } from '@/navigation/Navigation';
import { VirtualCurrencyAmountDisplay } from '@/shared/currency/VirtualCurrencyAmountDisplay';
import { MarketFrame, type MarketFrameProps } from '@/shared/markets/MarketFrame';
import { openOrder } from '@/shared/markets/openOrder';
import { KivoText } from '@/ui/text/KivoText';
import { FuturesMarketRow } from './FuturesMarketRow';
import { FuturesSettledDisplay } from './FuturesSettledDisplay';

interface FuturesContentProps extends MarketFrameProps {
  futuresGroup: FuturesGroup;
  /** Each with its chart, also once the group is settled. */
  showAllMarkets?: boolean;
  /**
   * Applied last, so it also limits showAllMarkets.
   */
  maxMarkets?: number;
  /** A press opens the group's page. */
  navigable?: boolean;
  /**
   * Runs after an order went through, not when the modal was merely opened.
   */
  onOrder?: () => void;
}

/**
 * Takes the place of the group's own initial count in an embed.
 */
const EmbeddedMarkets = 3;

/** A group of futures, a row for each of its first markets. */
export const PredictionFuturesContent = memo(function PredictionFuturesContent(props: FuturesContentProps) {
  const {
    futuresGroup: group,
    showAllMarkets,
    maxMarkets,
    navigable = true,
    isEmbed,
    onOrder,
    style,
  } = props;
  // Null has to become undefined: slice(0, undefined) keeps the whole list, while slice(0, null)
  // would keep nothing.
  const count = isEmbed ? EmbeddedMarkets : (group.initialMarketsCount ?? undefined);
  // Two cuts in turn: of 8 markets with an initial count of 5 and a maxMarkets of 3, the first
  // leaves 5 and the second 3. With showAllMarkets the first cut keeps all 8, even in an embed.
  const markets = group.markets.slice(0, showAllMarkets ? undefined : count).slice(0, maxMarkets);

  const open = () => Navigation.PredictionFutures.Push({ futuresId: group.id });

  const buy = async ({ marketId, isSettled, isLocked }: FuturesMarket, outcomeId: Id) => {
    // The rows report presses on locked markets too, so this is where they stop. The group is
    // checked as well, because its markets may not be marked settled themselves.
    if (group.isSettled || isSettled || isLocked) return;
    if (await openOrder({ marketId, outcomeId })) onOrder?.();
  };

  // A settled market takes a short form without a chart, except under showAllMarkets, where the
  // full row draws its own settled line.
  const renderMarket = (market: FuturesMarket) =>
    market.isSettled && !showAllMarkets ? (
      <View key={market.marketId} style={styles.close}>
        <KivoText type={isEmbed ? 'label' : 'defaultPlus'} bold>
          {market.label}
        </KivoText>
        <FuturesSettledDisplay {...market} textType="default" />
      </View>
    ) : (
      <FuturesMarketRow
        key={market.marketId}
        market={market}
        onPress={buy}
        showTrendline={showAllMarkets}
        isEmbed={isEmbed}
      />
    );

  const volume = group.volumeDisplay ? (
    <VirtualCurrencyAmountDisplay
      amountDisplay={group.volumeDisplay}
      label="vol"
      color="secondary"
      type={isEmbed ? 'label' : 'flair'}
      size={10}
    />
  ) : null;

  // "View more" needs the group's consent and is left out of embeds and of the full list. It opens
  // the group's page even when navigable is false, which turns off just the press on the frame.
  return (
    <MarketFrame
      title={group.name}
      titleLines={1}
      aside={volume}
      isEmbed={isEmbed}
      onPress={navigable ? open : undefined}
      onViewMore={group.showViewMore && !isEmbed && !showAllMarkets ? open : undefined}
      style={style}
    >
      {group.isSettled && !showAllMarkets ? (
        <FuturesSettledDisplay {...group} />
      ) : (
        <View style={isEmbed ? styles.close : styles.apart}>{markets.map(renderMarket)}</View>
      )}
    </MarketFrame>
  );
});

const styles = StyleSheet.create({ close: { gap: 8 }, apart: { gap: 14 } });
