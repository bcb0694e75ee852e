/*
 * Draws one section of a pass shop as a feed that grows page by page. The paged list asks the
 * server with the route's parameters and its cursor, and an item it holds becomes a feed row that
 * also carries the season.
 */
import { pick } from 'es-toolkit';
import { useState } from 'react';
import { Api } from '@/api/Api';
import type { PassShopItem } from '@/api/records/passes';
import { FeedItemTypes } from '@/constants/FeedItemTypes';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { Feed } from '@/ui/lists/feed/Feed';
import { PagedListView } from '@/ui/lists/PagedListView';

export function PassCollectionShopSectionListScreen({
  route: { params },
}: ScreenProps<'PassCollectionShopSectionList'>) {
  // The initializer runs on the first render alone, so the pages already loaded outlive later
  // renders, and the request keeps the route parameters of that first render.
  const [entries] = useState(
    () =>
      new PagedList({
        request: ({ offset }: Cursor<PassShopItem>) =>
          Api.UserPass.GetPassCollectionShopSectionList({
            ...pick(params, ['sectionId', 'sport', 'season', 'entityType']),
            before: offset,
          }),
        itemsOf: ({ items }) => items,
      }),
  );
  const { season } = params;
  const toRow = (item: PassShopItem) => ({
    type: FeedItemTypes.PassCollectionShopEntity,
    id: item.id,
    item,
    season,
  });
  return (
    <PagedListView list={entries} canRefresh={false}>
      {(items, options) => <Feed {...options} items={items.map(toRow)} />}
    </PagedListView>
  );
}
