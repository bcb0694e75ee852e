/*
 * Draws one bid of a listing's history: the amount, an optional label with a gavel, and the time
 * below. The row holds no state and takes its colours from the theme.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BidHistoryEntry } from '@/api/records/marketplace';
import { MomentTools } from '@/core/tools/MomentTools';
import { VirtualCurrencyAmountDisplay } from '@/shared/currency/VirtualCurrencyAmountDisplay';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

export function BidHistoryRow({ bid }: { bid: BidHistoryEntry }) {
  // The border entry is a style laid over the row, which itself sets just the border's width.
  const { green, secondaryTextColor, gray0Border } = useContext(ThemeContext);
  // Without a label both the gavel and the text are left out, even for the top bid. The colour is
  // chosen twice because the icon takes a colour value and the text a colour name.
  return (
    <View style={[styles.row, gray0Border]}>
      <View style={styles.line}>
        <VirtualCurrencyAmountDisplay
          amountDisplay={bid.bidAmountDisplay}
          type="heading4"
          style={styles.amount}
        />
        {bid.bidLabel ? (
          <>
            <Icon name="gavel" size={10} fill={bid.isTopBid ? green : secondaryTextColor} />
            <KivoText type="label" bold color={bid.isTopBid ? 'green' : 'secondary'}>
              {bid.bidLabel}
            </KivoText>
          </>
        ) : null}
      </View>
      <KivoText type="timestamp" color="secondary">
        {MomentTools.GetReadableTimestamp(bid.createdAt)}
      </KivoText>
    </View>
  );
}

/**
 * The shared styles are spread first, so the values written after them win.
 */
const styles = StyleSheet.create({
  row: { ...StyleConstants.ItemPadding, gap: 2, borderBottomWidth: 1 },
  line: { ...StyleConstants.Row, gap: 4 },
  amount: { marginRight: 6 },
});
