/*
 * Loads a single auction by the listing id in the route and shows it, or an empty state when the
 * answer holds no listing. The fetched record is wrapped in a ListingModel, which later answers
 * refill and bid updates from the socket change in place. Fetch and socket therefore both write to
 * one model, and the order in which they arrive matters.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import type { SocketHandlers } from '@/api/sockets/SocketProtocol';
import { SocketTypes } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { SocketEnabled } from '@/core/screens/SocketEnabled';
import { WindowStore } from '@/core/stores/WindowStore';
import { isSameId } from '@/core/tools/isSameId';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { CardMarketplaceListing } from '@/shared/cards/marketplace/CardMarketplaceListing';
import { ListingModel } from '@/shared/cards/marketplace/ListingModel';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Loaded } from '@/ui/feedback/Loaded';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';

/** One auction, kept live. */
@SocketEnabled(SocketTypes.CardMarketplaceListing)
@FetchEnabled
@observer
export class CardMarketplaceListingScreen extends ScreenComponent<ScreenProps<'CardMarketplaceListing'>> {
  @observableRef private accessor listing: ListingModel | null = null;

  /**
   * Read once from the route when the screen is created; the fetch sends this object as its query.
   */
  readonly Params = { listingId: this.props.route.params.listingId };

  Fetch = { Default: () => Api.Collecting.GetCardMarketplaceListing(this.Params) };

  /**
   * A second answer refills the model instead of replacing it, so whoever holds the model keeps a
   * live one. An answer without a listing drops the model, and the empty state shows.
   */
  HandleFetch: FetchHandlers<CardMarketplaceListingScreen> = {
    Default: ({ listing }) => {
      // A drawer that is open over the card reports to the model that it was opened from.
      if (listing && this.listing) this.listing.Record = listing;
      else this.listing = listing ? new ListingModel(listing) : null;
    },
  };

  readonly SocketHandlers: SocketHandlers<'CardMarketplaceListing'> = {
    BidUpdate: (update) => {
      // An update for another listing, or one that comes before there is a model, changes nothing
      // here.
      if (isSameId(update.listingId, this.listing?.id)) this.listing?.Hear(update);
      // The answer that is on its way may be older than this bid.
      if (this.Fetching.Default) this.Request();
    },
  };

  override render() {
    const { listing } = this;
    return (
      <Loaded load={this.Load()}>
        {() => (
          <ScreenScrollView contentContainerStyle={[styles.page, WindowStore.BottomInsetPadding]}>
            {listing ? (
              <CardMarketplaceListing listing={listing} />
            ) : (
              <EmptyState displayIcon="gavel" displayPhrase="This auction no longer exists" />
            )}
          </ScreenScrollView>
        )}
      </Loaded>
    );
  }
}

const styles = StyleSheet.create({ page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' } });
