/*
 * Shows one user's bids or listings as a paged list. The pager is built from the query, fetches
 * records page by page and wraps each in a ListingModel, which ListingRows then draws. When there
 * are none, the view and status together pick the icon and phrase.
 */
import { useState } from 'react';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { ListingModel } from '@/shared/cards/marketplace/ListingModel';
import { ListingRows } from '@/shared/cards/marketplace/ListingRows';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { PagedListView } from '@/ui/lists/PagedListView';

export interface UserListingsQuery {
  view: 'bids' | 'listings';
  status: 'open' | 'closed';
  /** Left out, the signed-in user. */
  userId?: Id;
}

const Empty = {
  bids: { icon: 'gavel', open: 'No active bids', closed: 'No bids won yet' },
  listings: { icon: 'bank', open: 'No active listings', closed: 'No listing history' },
} as const;

/** The auctions that somebody sells or bids in, as they stood when they were loaded. Key it by its props. */
export function UserMarketplaceListingsDisplay(query: UserListingsQuery) {
  // The initialiser runs once per mount, so the pager keeps the query of the first render. New
  // props under the same key would change the empty phrase but not the rows.
  const [list] = useState(
    () =>
      new PagedList({
        // Each further page asks for listings that end before the last one held; with none held,
        // beforeEndsAt is undefined.
        request: ({ last }: Cursor<ListingModel>) =>
          Api.Collecting.GetUserMarketplaceListings({ ...query, beforeEndsAt: last?.Record.endsAt }),
        itemsOf: ({ listings }) => listings?.map((listing) => new ListingModel(listing)),
      }),
  );
  const words = Empty[query.view];
  return (
    <PagedListView
      list={list}
      canRefresh={false}
      empty={<EmptyState displayIcon={words.icon} displayPhrase={words[query.status]} isNearTop />}
    >
      {(listings, options) => <ListingRows listings={listings} {...options} />}
    </PagedListView>
  );
}
