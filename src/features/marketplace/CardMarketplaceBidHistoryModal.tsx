/*
 * Lists the bids placed on one listing, or an empty state when there are none. The fetch names the
 * listing through the props, the handler stores the bids, and render maps each to a row.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { BidHistoryEntry } from '@/api/records/marketplace';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { WindowStore } from '@/core/stores/WindowStore';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Loaded } from '@/ui/feedback/Loaded';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { BidHistoryRow } from './BidHistoryRow';

@FetchEnabled
@observer
export class CardMarketplaceBidHistoryModal extends ScreenComponent<ModalProps & { listingId: Id }> {
  /**
   * Replaced as a whole on each answer; changes inside the array would not be noticed.
   */
  @observableRef private accessor bidHistory: readonly BidHistoryEntry[] = [];

  Fetch = { Default: () => Api.Collecting.GetCardMarketplaceListingBidHistory(this.props) };

  /**
   * An answer without a list becomes an empty one, so render can read its length.
   */
  HandleFetch: FetchHandlers<CardMarketplaceBidHistoryModal> = {
    Default: ({ bidHistory }) => {
      this.bidHistory = bidHistory ?? [];
    },
  };

  /**
   * The list is read here, and not first inside the callback, so this component's own render
   * tracks it and runs again when the handler stores the answer. "Done" runs the cancel callback,
   * since nothing is chosen here that could be confirmed.
   */
  override render() {
    const { bidHistory } = this;
    return (
      <>
        <TextButtonBar header="Bids" confirmText="Done" onConfirm={this.props.onCancel} />
        <ScreenScrollView contentContainerStyle={WindowStore.BottomInsetPaddingWithBuffer}>
          <Loaded load={this.Load()}>
            {() =>
              bidHistory.length > 0 ? (
                bidHistory.map((bid) => <BidHistoryRow key={bid.id} bid={bid} />)
              ) : (
                <EmptyState displayIcon="gavel" displayPhrase="No bids yet" />
              )
            }
          </Loaded>
        </ScreenScrollView>
      </>
    );
  }
}
