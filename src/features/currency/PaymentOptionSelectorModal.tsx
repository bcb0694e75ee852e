/*
 * Shows the amount and price of a pack over one button for each way to pay. A press confirms the
 * modal with the type of that option, and what follows from it is left to whoever opened the
 * modal.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CurrencyProduct } from '@/api/records/currency';
import { VirtualCurrencyAmountDisplay } from '@/shared/currency/VirtualCurrencyAmountDisplay';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

/**
 * The answer names the route of payment, not the button: three options share two types.
 */
interface PaymentOptionSelectorModalProps
  extends ModalProps<{ type: 'inapppurchase' | 'stripe' }>,
    Pick<CurrencyProduct, 'amountLabel' | 'price'> {}

/**
 * Credit Card and Cash App both answer 'stripe', so the caller cannot tell them apart, and the
 * label has to serve as the key. `as const` keeps each type a literal, as `onConfirm` requires.
 * `ink` colours both icon and label, and has to be readable on the background beside it.
 */
const Options = [
  { label: 'Apple', icon: 'apple', type: 'inapppurchase', backgroundColor: '#000000', ink: 'white' },
  { label: 'Credit Card', icon: 'creditCard', type: 'stripe', backgroundColor: '#0483D7', ink: 'white' },
  { label: 'Cash App', icon: 'cashApp', type: 'stripe', backgroundColor: '#00D632', ink: 'black' },
] as const;

/** Asks whether a pack is paid for in the phone's store or on the web. */
export function PaymentOptionSelectorModal({
  amountLabel,
  price,
  onConfirm,
}: PaymentOptionSelectorModalProps) {
  // Comes from the theme, while the buttons' own colours are fixed. Only the 'inapppurchase'
  // button gets it, together with the width from `edged`.
  const { gray1Border } = useContext(ThemeContext);
  // The price is put behind the dollar sign as it is, without rounding: 4.99 reads $4.99.
  return (
    <View style={styles.drawer}>
      <View style={styles.header}>
        <VirtualCurrencyAmountDisplay amountDisplay={amountLabel} type="heading3" style={styles.amount} />
        <KivoText color="secondary" bold>{`$${price}`}</KivoText>
      </View>
      {Options.map(({ label, icon, type, backgroundColor, ink }) => (
        <KivoTouchable
          key={label}
          onPress={() => onConfirm({ type })}
          style={[
            styles.button,
            { backgroundColor },
            type === 'inapppurchase' && [styles.edged, gray1Border],
          ]}
        >
          <Icon name={icon} size={18} fill={ink} />
          <KivoText color={ink} bold>
            {label}
          </KivoText>
        </KivoTouchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  drawer: { padding: StyleConstants.ScreenPadding, gap: StyleConstants.ScreenPadding },
  header: { alignItems: 'center', gap: 2 },
  amount: { gap: 6 },
  button: { ...StyleConstants.Row, justifyContent: 'center', height: 48, borderRadius: 8, gap: 6 },
  edged: { borderWidth: 1 },
});
