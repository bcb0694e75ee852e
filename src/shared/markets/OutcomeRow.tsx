import { StyleSheet, View } from 'react-native';
import type { MarketOutcome } from '@/api/records/predictions';
import { PredictionMarketOutcomeDisplayButton } from './PredictionMarketOutcomeDisplayButton';

interface OutcomeRowProps {
  outcomes: readonly MarketOutcome[];
  onPress: (pressed: { outcome: MarketOutcome }) => unknown;
  isDisabled?: boolean;
  /** All but the first are outlined. */
  stressesFirst?: boolean;
  isEmbed?: boolean;
}

const HitSlop = { top: 12, bottom: 12, left: 2, right: 2 };

/** A market's outcomes, side by side. */
export function OutcomeRow({ outcomes, stressesFirst, ...passed }: OutcomeRowProps) {
  return (
    // On a phone the touch on a disabled button would go on to the card around it.
    <View style={styles.row} onStartShouldSetResponder={() => Boolean(passed.isDisabled)}>
      {outcomes.map((outcome, index) => (
        <PredictionMarketOutcomeDisplayButton
          {...passed}
          key={outcome.id}
          outcome={outcome}
          isSecondary={stressesFirst && index > 0}
          hitSlop={HitSlop}
          style={[styles.outcome, passed.isDisabled && styles.disabled]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 4 },
  outcome: { flex: 1 },
  disabled: { opacity: 0.5 },
});
