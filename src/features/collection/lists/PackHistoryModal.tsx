/*
 * Lists pack openings for one sport and season, page by page, under a header detail that comes
 * with the answers. Each page is asked for by the creation time of the last pack already held.
 */
import { observable } from 'mobx';
import { observer } from 'mobx-react';
import { Component } from 'react';
import { Api } from '@/api/Api';
import type { ShopFeedItem } from '@/api/records/cards';
import type { Season } from '@/api/records/common';
import { FeedItemTypes } from '@/constants/FeedItemTypes';
import type { SportTypes } from '@/constants/SharedConstants';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { Feed } from '@/ui/lists/feed/Feed';
import { PagedListView } from '@/ui/lists/PagedListView';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';

interface PackHistoryModalProps extends ModalProps {
  sport: SportTypes;
  season: Season;
}

/**
 * Gives each pack the row type by which the feed picks its component, along with the pack's own
 * id.
 */
const toRow = (item: ShopFeedItem) => ({ type: FeedItemTypes.PlayCollectionShopFeedItem, id: item.id, item });

/** The packs of a season that the signed-in user has opened. */
@observer
export class PackHistoryModal extends Component<PackHistoryModalProps> {
  @observable private accessor detailDisplay = '';

  private readonly packs = new PagedList({
    // On the first page there is no last pack, so before is undefined and sets no limit.
    request: ({ last }: Cursor<ShopFeedItem>) => {
      const { sport, season } = this.props;
      return Api.Collecting.GetUserCardPackHistory({ sport, season, before: last?.createdAt });
    },
    itemsOf: ({ packs, detailDisplay }, { isFirst }) => {
      // The first page sets the detail even if that empties it. A later page fills it only while
      // it is still empty, so a text once shown is not replaced during paging.
      if (isFirst || !this.detailDisplay) this.detailDisplay = detailDisplay ?? '';
      return packs;
    },
  });

  override render() {
    return (
      <>
        <TextButtonBar
          header="Pack History"
          headerDetail={this.detailDisplay}
          confirmText="Close"
          onConfirm={this.props.onConfirm}
        />
        <PagedListView list={this.packs} canRefresh={false}>
          {(packs, options) => <Feed {...options} items={packs.map(toRow)} itemBorder={null} />}
        </PagedListView>
      </>
    );
  }
}
