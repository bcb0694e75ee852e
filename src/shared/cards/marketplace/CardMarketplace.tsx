/*
 * Shows a live feed of auctions, loaded in pages and then changed in place by socket messages. A
 * PagedList holds one ListingModel per record; a bid goes to the model it concerns, an ending
 * removes that model, and InitialData renews the list after a gap. Messages about listings that
 * are not loaded are ignored. PagedListView draws the list through ListingRows.
 */
import { pick } from 'es-toolkit';
import { observable, runInAction } from 'mobx';
import { observer } from 'mobx-react';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { SocketHandlers } from '@/api/sockets/SocketProtocol';
import { SocketTypes } from '@/constants/SharedConstants';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { SocketEnabled, type SocketProps } from '@/core/screens/SocketEnabled';
import { isSameId } from '@/core/tools/isSameId';
import { AnimationTools } from '@/ui/AnimationTools';
import { TextButton } from '@/ui/buttons/TextButton';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { PagedListView } from '@/ui/lists/PagedListView';
import { ListingModel } from './ListingModel';
import { ListingRows } from './ListingRows';

export type ListingQuery = Omit<
  Parameters<typeof Api.Collecting.GetCardMarketplaceListings>[0],
  'offset' | 'beforeEndsAt'
>;

/** A feed keeps the query that it was built with: key it by that. */
interface CardMarketplaceProps extends ListingQuery, Pick<SocketProps, 'navigation'> {
  hasFilter?: boolean;
  onClearFilters?: () => unknown;
}

/**
 * Used when the server sends no threshold of its own.
 */
const StaleAfterSeconds = 60;

/** The auctions that a query finds, with their bids and endings as they happen. */
@SocketEnabled(SocketTypes.CardMarketplace)
@observer
export class CardMarketplace extends ScreenComponent<CardMarketplaceProps> {
  /**
   * Taken from the first page alone; later pages leave it as it is.
   */
  @observable accessor listingCount: number | undefined;
  @observable private accessor isCompact = true;
  /**
   * In milliseconds, and undefined until the first InitialData.
   */
  private lastAccessedAt?: number;

  /**
   * A page continues from the end time of the last listing held, and an offset of 0 is sent as
   * null. The query is initialised further down, which works because request reads it when called,
   * not when the list is built.
   */
  private readonly listings = new PagedList({
    request: ({ last, offset }: Cursor<ListingModel>) =>
      Api.Collecting.GetCardMarketplaceListings({
        ...this.query,
        offset: offset || null,
        beforeEndsAt: last?.Record.endsAt,
      }),
    itemsOf: ({ listings, listingCount }, { isFirst }) => {
      if (isFirst) this.listingCount = listingCount;
      return listings?.map((listing) => new ListingModel(listing));
    },
  });

  /**
   * Captured once, so later props do not change what is asked for. It has to stand above Params,
   * which reads it at once.
   */
  private readonly query: ListingQuery = this.props;

  readonly Params = pick(this.query, ['sport', 'season', 'listingType', 'entityType', 'entityId']);

  readonly SocketHandlers: SocketHandlers<'CardMarketplace'> = {
    InitialData: ({ shouldRefresh, isCompact, resetSecondsThreshold }, isAfterGap) => {
      // Read before the time is overwritten below, or the gap would come out as 0. The first
      // message has no earlier time and counts as no gap.
      const before = this.lastAccessedAt ?? Date.now();
      // By default 60 * 1000 = 60,000 ms: a return after 59 seconds renews the list without
      // calling it out of date, and one after 60 seconds does.
      const staleAfterMs = (resetSecondsThreshold ?? StaleAfterSeconds) * 1000;
      this.lastAccessedAt = Date.now();
      if (isAfterGap) {
        const isOutOfDate = shouldRefresh || this.lastAccessedAt - before >= staleAfterMs;
        void this.listings.Refresh({ isSilent: true, isOutOfDate });
      }
      // Left out, it means compact. A change gives ListingRows a new key, so the rows are mounted
      // afresh.
      runInAction(() => {
        this.isCompact = isCompact ?? true;
      });
    },
    BidUpdate: (update) => this.held(update.listingId)?.Hear(update),
    ListingEnded: ({ listingId }) => {
      // Without this, the ending of an auction that is not loaded would still animate, and would
      // reset a list that is already empty.
      if (!this.held(listingId)) return;
      AnimationTools.LayoutDefault();
      runInAction(() => {
        this.listings.Remove(listingId);
        // New ones may have begun since, of which nothing is pushed.
        if (this.listings.IsEmpty) this.listings.Reset();
      });
    },
  };

  /**
   * Searches the loaded listings only, so callers must expect undefined.
   */
  private held(listingId: Id) {
    return this.listings.Items.find(({ id }) => isSameId(id, listingId));
  }

  override render() {
    const { hasFilter, onClearFilters } = this.props;
    const { isCompact } = this;
    const empty = (
      <EmptyState displayIcon="bank" displayPhrase="No listings yet" isNearTop>
        {hasFilter && <TextButton text="Clear filters" color="primary" bold onPress={onClearFilters} />}
      </EmptyState>
    );
    return (
      <PagedListView list={this.listings} empty={empty}>
        {(listings, options) => (
          <ListingRows key={String(isCompact)} listings={listings} isCompact={isCompact} {...options} />
        )}
      </PagedListView>
    );
  }
}
