/*
 * Lists the trades of one card as shop feed items, page by page. The pager lives in state, so it
 * survives re-renders, and it keeps the cardId of the first render; another card needs a new
 * mount.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import type { ShopFeedItem } from '@/api/records/cards';
import type { Id } from '@/api/records/common';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { PagedScrollView } from '@/features/marketplace/PagedScrollView';
import { EntityCollectionShopFeedItem } from '@/shared/cards/packs/EntityCollectionShopFeedItem';
import { EmptyState } from '@/ui/feedback/EmptyState';

export function CardTradeHistoryDisplay({ cardId }: { cardId: Id }) {
  const [trades] = useState(
    () =>
      new PagedList({
        // Pages are cut by creation time: the last trade held gives the bound, and the first
        // request goes without one.
        request: ({ last }: Cursor<ShopFeedItem>) =>
          Api.Collecting.GetCardTradeHistory({ cardId, before: last?.createdAt }),
        itemsOf: ({ history }) => history,
      }),
  );
  return (
    <PagedScrollView
      list={trades}
      empty={<EmptyState displayIcon="cards" displayPhrase="This card has not been traded" />}
      renderItem={(item) => <EntityCollectionShopFeedItem key={item.id} item={item} />}
      contentStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({ content: { paddingTop: 16, paddingBottom: 32 } });
