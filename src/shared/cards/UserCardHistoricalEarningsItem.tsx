/*
 * Shows a pass with the amount it earned, a button to the performances behind it, and the state of
 * its claim. `isCompact` changes the card, the text sizes and also how the amount is worked out.
 * The component keeps no state: presses and claims go to the parent with the whole record, and
 * progress comes back through the props.
 */
import { round } from 'es-toolkit';
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PassEarning } from '@/api/records/cards';
import { CardWidth } from '@/constants/LayoutSizes';
import { VirtualCurrencyAmountDisplay } from '@/shared/currency/VirtualCurrencyAmountDisplay';
import { DotBadge } from '@/ui/badges/DotBadge';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { CompactEntityCardDisplay } from './CompactEntityCardDisplay';
import { openPerformances } from './openPerformances';
import { UserPassCard } from './UserPassCard';

interface EarningsItemProps {
  /**
   * Serves as the pass as well: the same record is handed to the card's face.
   */
  passEarning: PassEarning;
  showLabel?: boolean;
  /** A small tile over the total. */
  isCompact?: boolean;
  /** On the total of the compact form. */
  multiplier?: number;
  /** In place of the card's menu. */
  onCardPress?: (passEarning: PassEarning) => unknown;
  /**
   * Marked on the compact tile only; the full card is not told of it.
   */
  isSelected?: boolean;
  isBadged?: boolean;
  /**
   * True unless given. False hides both the claim button and the text that replaces it, but not
   * the record's `disabledMessage`.
   */
  isClaimable?: boolean;
  isProcessing?: boolean;
  /**
   * Disables the button but leaves it in place, whereas `isDisabled` on the record itself replaces
   * the button with text.
   */
  isDisabled?: boolean;
  onClaim?: (passEarning: PassEarning) => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * The compact form multiplies the total and rounds up: 41 times 1.1 is 45.1 and shows 46. For 50
 * times 1.1 the product is first rounded to six places, giving 55, where rounding up directly
 * would show 56. The full form ignores the `multiplier` prop.
 */
function amountOf({ passEarning, isCompact, multiplier = 1 }: EarningsItemProps) {
  const { earnings, totalEarnings, boostInfo } = passEarning;
  // In binary fractions 50 times 1.1 is a little more than 55.
  if (isCompact) return Math.ceil(round(totalEarnings * multiplier, 6));
  // The boost is only written beside the earnings, not multiplied into them: 40 with a boost of
  // 1.5 reads 40, a bullet and "1.5 multi". A boost that is missing or 0 leaves the plain
  // earnings.
  return boostInfo?.multiplier
    ? `${earnings}${StyleConstants.BulletSpaced}${boostInfo.multiplier} multi`
    : earnings;
}

/** A pass over what it has earned on one day. */
export const UserCardHistoricalEarningsItem = memo(function UserCardHistoricalEarningsItem(
  props: EarningsItemProps,
) {
  const { passEarning, showLabel = true, isCompact, isClaimable = true, isSelected, onCardPress } = props;
  const { label, sport, performances, disabledMessage } = passEarning;
  // Stays undefined without `onCardPress`. A wrapper made in every case would take the place of
  // the card's own press and then do nothing.
  const onPress = onCardPress && (() => onCardPress(passEarning));
  // At most one of the claim text and the claim button is drawn, depending on the record's
  // `isDisabled`.
  return (
    <View testID="pass-earning" style={[styles.item, !isCompact && styles.full, props.style]}>
      {showLabel && (
        <KivoText type="heading4" bold>
          {label}
        </KivoText>
      )}
      {isCompact ? (
        <CompactEntityCardDisplay
          card={passEarning}
          isUserPass
          isUltraCompact
          isSelected={isSelected}
          onPress={onPress}
        />
      ) : (
        <UserPassCard pass={passEarning} onPress={onPress} />
      )}
      <View style={styles.amount}>
        <VirtualCurrencyAmountDisplay
          amountDisplay={amountOf(props)}
          type={isCompact ? 'flair' : 'bigBody'}
          size={isCompact ? 10 : 12}
        />
        {props.isBadged && <DotBadge style={styles.dot} />}
      </View>
      {performances?.length ? (
        <TextButton
          text={performances.length === 1 ? 'Performance' : 'Performances'}
          {...(isCompact && { size: 'xs', type: 'label' })}
          onPress={() => openPerformances(performances, sport, 'Performance')}
        />
      ) : null}
      {disabledMessage ? (
        <KivoText
          type={isCompact ? 'label' : 'default'}
          color="red"
          centered
          numberOfLines={null}
          style={isCompact && styles.compactMessage}
        >
          {disabledMessage}
        </KivoText>
      ) : null}
      {isClaimable && passEarning.isDisabled && (
        <KivoText color="secondary" bold style={!isCompact && styles.claimed}>
          {passEarning.claimDisplay}
        </KivoText>
      )}
      {isClaimable && !passEarning.isDisabled && (
        <PrimaryButton
          text={passEarning.claimDisplay}
          icon="virtualCurrency"
          size={isCompact ? 'sm' : 'md'}
          isLoading={props.isProcessing}
          isDisabled={props.isDisabled}
          onPress={() => props.onClaim?.(passEarning)}
          style={!isCompact && styles.claim}
        />
      )}
    </View>
  );
});

/**
 * `full` is applied after `item`, so its gap of 8 replaces the 4. `compactMessage` limits the
 * width so that a long message wraps instead of widening the small tile, and `claim` makes the
 * button as wide as a full-size card.
 */
const styles = StyleSheet.create({
  item: { alignItems: 'center', gap: 4 },
  full: { gap: 8, paddingHorizontal: StyleConstants.ScreenPadding },
  amount: { ...StyleConstants.Row, gap: 4 },
  dot: { position: 'relative', top: 0, right: 0, width: 6, height: 6 },
  compactMessage: { maxWidth: 96 },
  claim: { width: CardWidth },
  // As high as the button.
  claimed: { lineHeight: 32 },
});
