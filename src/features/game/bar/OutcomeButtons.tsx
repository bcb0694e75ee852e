/*
 * Draws a buy button for each outcome of a market, and redraws only those whose outcome, lock or
 * style has changed.
 */
import { isEqual } from 'es-toolkit';
import { observer } from 'mobx-react';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import type { Changes, MarketOutcome, MarketRecord } from '@/api/records/predictions';
import { openOrder } from '@/shared/markets/openOrder';
import { PredictionMarketOutcomeDisplayButton } from '@/shared/markets/PredictionMarketOutcomeDisplayButton';

/**
 * Kept outside the component so that it stays one function, which the deep comparison needs to
 * find the props equal. An outcome without a market id opens no order.
 */
const buy = ({ outcome: { id, marketId } }: { outcome: MarketOutcome }) =>
  marketId && openOrder({ marketId, outcomeId: id });

// A push brings every outcome anew, changed or not.
const OutcomeButton = memo(PredictionMarketOutcomeDisplayButton, isEqual);

/** A market's outcomes, side by side in the row around them. */
export const OutcomeButtons = observer(function OutcomeButtons(props: {
  getMarket: () => Changes<MarketRecord> | null;
}) {
  // Read here and not in the parent, so a push redraws this component alone.
  const market = props.getMarket();
  return market?.outcomes?.map((outcome) => (
    <OutcomeButton
      key={outcome.id}
      outcome={outcome}
      onPress={buy}
      isDisabled={market.isLocked}
      style={[styles.outcome, market.isLocked && styles.locked]}
    />
  ));
});

const styles = StyleSheet.create({
  outcome: { flex: 1 },
  locked: { opacity: 0.5 },
});
