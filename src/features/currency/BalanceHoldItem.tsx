/*
 * Draws one hold on the balance as a row with its kind, its time and its amount. A press leads to
 * the listing or the offer that the hold belongs to.
 */
import { StyleSheet } from 'react-native';
import type { BalanceHold } from '@/api/records/currency';
import { VirtualCurrencyBalanceHoldDisplay } from '@/constants/EntityDisplay';
import { VirtualCurrencyBalanceHoldTypes } from '@/constants/SharedConstants';
import { Navigation } from '@/navigation/Navigation';
import { VirtualCurrencyAmountDisplay } from '@/shared/currency/VirtualCurrencyAmountDisplay';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoText } from '@/ui/text/KivoText';
import { Timestamp } from '@/ui/text/Timestamp';
import { StyleConstants } from '@/ui/theme/StyleConstants';

const { ListingBid, CardOffer } = VirtualCurrencyBalanceHoldTypes;

/**
 * What `holdId` refers to depends on the type: a listing for a bid, an offer for a card offer.
 * With another type neither line applies and the press does nothing.
 */
function open({ type, holdId }: BalanceHold) {
  if (type === ListingBid) Navigation.CardMarketplaceListing.Push({ listingId: holdId });
  if (type === CardOffer) Navigation.CardMarketplaceOffer.Push({ offerId: holdId });
}

export function BalanceHoldItem({ hold }: { hold: BalanceHold }) {
  // A type that has no display name is shown by its raw value, so the row is never without a
  // label.
  return (
    <KivoTouchable onPress={() => open(hold)} hitSlop={null} style={styles.row}>
      <KivoText color="primary" bold>
        {VirtualCurrencyBalanceHoldDisplay[hold.type] ?? hold.type}
      </KivoText>
      <Timestamp timestamp={hold.updatedAt} type="label" shorthand style={styles.time} />
      <VirtualCurrencyAmountDisplay amountDisplay={hold.value} size={12} />
    </KivoTouchable>
  );
}

/**
 * The time takes up the free width, which pushes the amount to the right edge.
 */
const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, gap: 8, paddingHorizontal: StyleConstants.ScreenPadding, paddingVertical: 6 },
  time: { flex: 1 },
});
