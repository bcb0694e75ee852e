import { action, observableRef } from 'mobx';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { CardListing } from '@/api/records/marketplace';
import { AuthStore } from '@/core/accounts/AuthStore';
import { TimeStore } from '@/core/stores/TimeStore';
import { isSameId } from '@/core/tools/isSameId';
import { ListedCardStore } from '@/models/cards/ListedCardStore';
import { ModalStore } from '@/navigation/modals/ModalStore';

/** A listing as a list or a page holds it. A change draws its card again, and nothing else. */
export class ListingModel {
  readonly id: Id;
  @observableRef accessor Record!: CardListing;
  private ownBidsHeard = 0;

  constructor(record: CardListing) {
    this.id = record.id;
    this.change(record);
  }

  /** Takes a `BidUpdate` of the live channel. */
  Hear({ listingId: _listingId, ...fields }: { listingId: Id } & Partial<CardListing>) {
    const isOwn = isSameId(fields.latestBid?.userId, AuthStore.UserId);
    if (fields.latestBid && isOwn) this.ownBidsHeard += 1;
    this.change(fields.latestBid ? { isTopBidder: isOwn, ...fields } : fields);
  }

  readonly Bid = async () => {
    const heard = this.ownBidsHeard;
    const result = await ModalStore.Modals.CardMarketplaceBid({ listingId: this.id });
    // Once the live channel has told of this bid, it may have told of a rival's higher one as well.
    if (result.confirmed && this.ownBidsHeard === heard) this.change(result.listingInfo);
  };

  /** After its seller has withdrawn it, which holds even if the rest cannot be had. */
  readonly TakeCancellation = async () => {
    if (!this.Record.isUserPass) ListedCardStore.Remove(this.Record.card.id);
    this.change({ status: 'cancelled', canBid: false, endsAt: new Date(TimeStore.Present).toISOString() });
    const answer = await Api.Collecting.GetCardMarketplaceListing({ listingId: this.id }).catch(() => null);
    this.change(answer?.listing);
  };

  @action private change(fields?: Partial<CardListing>) {
    if (fields) this.Record = { ...this.Record, ...fields } as CardListing;
  }
}
