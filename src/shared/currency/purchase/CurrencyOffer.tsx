import { StyleSheet } from 'react-native';
import type { CurrencyInfo } from '@/api/records/currency';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { VirtualCurrencyPurchaseProducts } from './VirtualCurrencyPurchaseProducts';

interface CurrencyOfferProps {
  info: CurrencyInfo;
  /** The most that the reason may take; null for as many as it needs. */
  messageLines: number | null;
}

/** The packs for sale, or the reason why there are none. */
export function CurrencyOffer({ info, messageLines }: CurrencyOfferProps) {
  if (info.purchaseDisabledMessage) {
    return (
      <KivoText bold centered numberOfLines={messageLines} style={styles.message}>
        {info.purchaseDisabledMessage}
      </KivoText>
    );
  }
  const hasBadge = info.products?.some(({ bestLabel }) => bestLabel);
  return <VirtualCurrencyPurchaseProducts {...info} style={hasBadge && styles.underBadge} />;
}

const styles = StyleSheet.create({
  message: { marginHorizontal: StyleConstants.ScreenPadding },
  underBadge: { marginTop: 18 },
});
