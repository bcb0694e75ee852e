/*
 * Stacks an optional heading, the fee, optional details and the user's current balance. The fee is
 * fixed text from the caller, while the balance line follows the account by itself and celebrates
 * its changes, as it is given no props here.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { KivoText } from '@/ui/text/KivoText';
import { CurrencyControlBalanceDisplay } from './CurrencyControlBalanceDisplay';
import { VirtualCurrencyAmountDisplay } from './VirtualCurrencyAmountDisplay';

interface VirtualCurrencyEntryFeeDisplayProps {
  zibEntry: string;
  /** "Entry fee" when left out; null for none. */
  zibEntryHeader?: string | null;
  zibEntryDetails?: string | null;
  style?: StyleProp<ViewStyle>;
}

/** What taking part costs, over what the user has. */
export function VirtualCurrencyEntryFeeDisplay(props: VirtualCurrencyEntryFeeDisplayProps) {
  // A default in destructuring replaces undefined but lets null through, which is what hides the
  // heading. Using ?? instead would bring "Entry fee" back for null.
  const { zibEntry, zibEntryHeader = 'Entry fee', zibEntryDetails, style } = props;
  return (
    <View style={style}>
      {zibEntryHeader ? (
        <KivoText type="heading4" bold style={styles.header}>
          {zibEntryHeader}
        </KivoText>
      ) : null}
      <View style={styles.fee}>
        <VirtualCurrencyAmountDisplay amountDisplay={zibEntry} type="heading3" />
        {zibEntryDetails ? (
          <KivoText type="label" color="secondary" centered numberOfLines={null}>
            {zibEntryDetails}
          </KivoText>
        ) : null}
        <CurrencyControlBalanceDisplay />
      </View>
    </View>
  );
}

/**
 * The gap spaces only the children that are present, so missing details leave no hole above the
 * balance.
 */
const styles = StyleSheet.create({
  header: { marginBottom: 8 },
  fee: { alignItems: 'center', gap: 4 },
});
