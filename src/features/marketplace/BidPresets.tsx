/*
 * Offers ready-made bid amounts as buttons, in up to two sections, and reports the pressed amount
 * to the parent. It keeps no state of its own, so showing the chosen amount is up to the parent.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { BidInfo } from '@/api/records/marketplace';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { KivoText } from '@/ui/text/KivoText';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';

interface BidPresetsProps {
  info: BidInfo;
  /**
   * Receives the number behind the button, not its display text.
   */
  onChoose: (amount: number) => void;
  /** Of each section. */
  style?: StyleProp<ViewStyle>;
}

/**
 * The sides match the row's gap of 6: 3 to the right of one button and 3 to the left of the next
 * meet in the middle without overlapping. A change to the gap should change these too.
 */
const HitSlop = { top: 4, bottom: 4, left: 3, right: 3 };

/** The quick bids and the seller's target. A press chooses the amount, and sends nothing. */
export function BidPresets({ info, onChoose, style }: BidPresetsProps) {
  // A target price that is missing or 0 hides the whole target section. Amounts serve as keys of
  // the quick bids, so they must differ from one another.
  const { quickBidOptions, buyNowPrice, buyNowDescription } = info;
  return (
    <>
      {quickBidOptions.length > 0 && (
        <View style={style}>
          <KivoTextHeader>Quick bids</KivoTextHeader>
          <View style={styles.row}>
            {quickBidOptions.map(({ display, amount }) => (
              <PrimaryButton
                key={amount}
                text={display}
                isTertiary
                isNarrow
                hitSlop={HitSlop}
                onPress={() => onChoose(amount)}
                style={styles.quick}
              />
            ))}
          </View>
        </View>
      )}
      {buyNowPrice ? (
        <View style={style}>
          <KivoTextHeader>Target</KivoTextHeader>
          {buyNowDescription ? (
            <KivoText color="secondary" numberOfLines={null}>
              {buyNowDescription}
            </KivoText>
          ) : null}
          <PrimaryButton text={info.buyNowLabel} isTertiary onPress={() => onChoose(buyNowPrice)} />
        </View>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 6 }, quick: { flex: 1 } });
