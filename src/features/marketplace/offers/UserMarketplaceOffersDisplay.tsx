/*
 * Pages through the signed-in user's offers and draws each as a full offer card. The list object
 * asks for further pages by offset and takes the entries from each answer. When an action on a
 * card completes, the list is reset, as the offer may no longer belong under this status.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import type { CardOffer } from '@/api/records/marketplace';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { ActivityStore } from '@/core/stores/ActivityStore';
import { PagedScrollView } from '@/features/marketplace/PagedScrollView';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { CardMarketplaceOffer } from './CardMarketplaceOffer';

/**
 * The offset is left out because the list supplies it for each page.
 */
export type OffersFilter = Omit<Parameters<typeof Api.Collecting.GetUserMarketplaceOffers>[0], 'offset'>;

/** The signed-in user's offers of one direction and status. Key it by both. */
export function UserMarketplaceOffersDisplay({ view, status }: OffersFilter) {
  // The initializer runs on the first render alone and captures view and status then. Without a
  // new key, changed props would go on showing the old selection.
  const [offers] = useState(
    () =>
      new PagedList({
        request: ({ offset }: Cursor<CardOffer>) =>
          Api.Collecting.GetUserMarketplaceOffers({ view, status, offset }),
        // Offers are marked as seen here, once an answer has arrived, so a failed request leaves
        // them unseen.
        itemsOf: (answer) => {
          ActivityStore.SetCardOffersSeen();
          return answer.offers;
        },
      }),
  );
  return (
    <PagedScrollView
      list={offers}
      empty={<EmptyState displayIcon="certificate" displayPhrase="No offers" isNearTop />}
      renderItem={(offer) => <CardMarketplaceOffer key={offer.id} offer={offer} onComplete={offers.Reset} />}
      contentStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({ content: { gap: 24, paddingTop: StyleConstants.ScreenPadding } });
