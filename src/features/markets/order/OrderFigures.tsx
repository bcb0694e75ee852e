/*
 * Draws the upper part of the order form from two sources: the typed text comes from the keypad's
 * handle, while the payout, its loading state and the messages come from the draft. Being an
 * observer, it follows the draft's observable fields without the parent passing them one by one.
 * It only displays and changes nothing in either source.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { OrderMode } from '@/api/records/predictions';
import { VirtualCurrencyAmountDisplay } from '@/shared/currency/VirtualCurrencyAmountDisplay';
import type { NumberEntryHandle } from '@/shared/numberEntry/NumberEntryControl';
import { Spinner } from '@/ui/feedback/Spinner';
import { KivoText } from '@/ui/text/KivoText';
import { RotatingText } from '@/ui/text/RotatingText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import type { OrderDraft } from './OrderDraft';

interface OrderFiguresProps {
  draft: OrderDraft;
  mode: OrderMode;
  /**
   * Null until the number control has mounted and handed over its ref; a spinner takes the
   * amount's place until then.
   */
  keypad: NumberEntryHandle | null;
  disclaimer?: string;
}

/** The amount that was typed, what it would pay, and what stands in its way. */
export const OrderFigures = observer(function OrderFigures({
  draft,
  mode,
  keypad,
  disclaimer,
}: OrderFiguresProps) {
  // While a quote is awaited the payout is null and is passed on as an empty string, next to the
  // loading flag. The alert text stays mounted even when it has nothing to say, and a warning
  // about the current quote takes precedence over the error of the last try.
  return (
    <View style={styles.figures}>
      {!keypad && <Spinner />}
      {keypad && mode === 'buy' && (
        <VirtualCurrencyAmountDisplay
          amountDisplay={keypad.value}
          size={24}
          isDynamic
          textStyle={styles.amount}
        />
      )}
      {keypad && mode === 'sell' && (
        <View style={StyleConstants.Row}>
          <RotatingText text={keypad.value} bold textStyle={styles.amount} />
          <KivoText bold style={styles.percent}>
            %
          </KivoText>
        </View>
      )}
      <View testID="quote" style={styles.quote}>
        <KivoText type="header" color="secondary" bold>
          to pay
        </KivoText>
        <VirtualCurrencyAmountDisplay
          amountDisplay={draft.expectedPayout ?? ''}
          loading={draft.isExpectedPayoutLoading}
          size={16}
          type="header"
          color="green"
        />
      </View>
      {disclaimer ? (
        <KivoText type="fine" color="secondary" centered numberOfLines={null}>
          {disclaimer}
        </KivoText>
      ) : null}
      <KivoText role="alert" color="red" centered numberOfLines={null} style={styles.message}>
        {draft.warningMessage || draft.errorMessage}
      </KivoText>
    </View>
  );
});

/**
 * The amount and the percent sign differ in font size but share a line height of 64, so they fill
 * rows of equal height. The quote's fixed height of 28 keeps the layout still while its content
 * changes.
 */
const styles = StyleSheet.create({
  // The message has its room below, so that nothing jumps when it comes.
  figures: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingTop: 8,
    paddingBottom: 48,
    paddingHorizontal: StyleConstants.ScreenPadding,
  },
  amount: { fontSize: 60, lineHeight: 64 },
  percent: { fontSize: 48, lineHeight: 64 },
  quote: { ...StyleConstants.Row, height: 28, gap: 6 },
  message: {
    position: 'absolute',
    bottom: 4,
    left: StyleConstants.ScreenPadding,
    right: StyleConstants.ScreenPadding,
  },
});
