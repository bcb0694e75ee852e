/*
 * Lists the past auctions of one card, page by page. A PagedList kept in state asks for entries
 * older than the last one it holds, and PagedScrollView draws each through renderAuction. A card
 * without auctions gets an empty state instead.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { CardAuctionHistoryEntry } from '@/api/records/marketplace';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { MomentTools } from '@/core/tools/MomentTools';
import { PagedScrollView } from '@/features/marketplace/PagedScrollView';
import { VirtualCurrencyAmountDisplay } from '@/shared/currency/VirtualCurrencyAmountDisplay';
import { UserNameAvatarDisplay } from '@/shared/people/UserNameAvatarDisplay';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/**
 * Only an entry with a known previous owner gets the word "from" and a second avatar; otherwise
 * the line ends after the time. The styles it reads are declared further down, which works because
 * it runs only on render, after the module has loaded.
 */
const renderAuction = ({ id, user, amountDisplay, endsAt, from }: CardAuctionHistoryEntry) => (
  <View key={id} style={styles.auction}>
    <View style={styles.sale}>
      <UserNameAvatarDisplay user={user} type="default" size={20} isClickable />
      <VirtualCurrencyAmountDisplay amountDisplay={amountDisplay} />
    </View>
    <View style={styles.origin}>
      <KivoText type="timestamp" color="secondary">
        {MomentTools.GetReadableTimestamp(endsAt)}
        {from?.user && ' from'}
      </KivoText>
      {from?.user && <UserNameAvatarDisplay user={from.user} isClickable />}
    </View>
  </View>
);

export function CardAuctionHistoryDisplay({ cardId }: { cardId: Id }) {
  // Created once per mount with the cardId of that moment, so another card needs a new mount.
  const [auctions] = useState(
    () =>
      new PagedList({
        // The end time of the last entry is the cursor; the first page has none and sends
        // undefined.
        request: ({ last }: Cursor<CardAuctionHistoryEntry>) =>
          Api.Collecting.GetCardAuctionHistory({ cardId, before: last?.endsAt }),
        itemsOf: ({ auctionHistory }) => auctionHistory,
      }),
  );
  return (
    <PagedScrollView
      list={auctions}
      empty={<EmptyState displayIcon="bank" displayPhrase="This card has not been auctioned" />}
      renderItem={renderAuction}
      contentStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingVertical: 16 },
  auction: { gap: 2, paddingHorizontal: StyleConstants.ScreenPadding },
  sale: { ...StyleConstants.Row, justifyContent: 'space-between', gap: 8 },
  origin: { ...StyleConstants.Row, gap: 3 },
});
