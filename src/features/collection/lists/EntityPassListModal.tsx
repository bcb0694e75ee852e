/*
 * Lists the top entities of one collection page by page, in an order the user can choose. The
 * server supplies the sort options along with the entities, so the selector appears only after the
 * first answer. A new choice just changes the observed sort, which the paged list reads both for
 * its requests and as its filter.
 */
import { pick } from 'es-toolkit';
import { actionBound, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { Component } from 'react';
import { Api } from '@/api/Api';
import type { CollectionEntity } from '@/api/records/cards';
import type { Id, OptionRecord } from '@/api/records/common';
import { FeedItemTypes } from '@/constants/FeedItemTypes';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import type { CollectionKey } from '@/features/collection/CollectionKey';
import { choicesOf } from '@/shared/cards/viewer/filterMenu';
import { Selector } from '@/ui/inputs/Selector';
import { Feed } from '@/ui/lists/feed/Feed';
import { PagedListView } from '@/ui/lists/PagedListView';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';

interface EntityPassListModalProps extends ModalProps, CollectionKey {
  header?: string;
}

/** The players or teams of a collection, ranked. */
@observer
export class EntityPassListModal extends Component<EntityPassListModalProps> {
  @observable private accessor currentSort = 'boostvalue';
  @observableRef private accessor sortOptions: readonly OptionRecord[] | undefined;

  /**
   * Picked once at creation, so the collection stays the same for as long as the modal is open.
   */
  private readonly collection = pick(this.props, ['userId', 'sport', 'season', 'entityType']);
  private readonly entities = new PagedList({
    // The sort is read at each request, so a page asked for after a change already uses the new
    // one.
    request: ({ offset }: Cursor<CollectionEntity>) =>
      Api.Collecting.GetTopEntities({ ...this.collection, before: offset, sort: this.currentSort }),
    // Every answer replaces the sort options, not only the first.
    itemsOf: ({ entities, sortOptions }) => {
      this.sortOptions = sortOptions;
      return entities;
    },
    filter: () => this.currentSort,
  });

  /**
   * The selector hands back an Id, whereas the sort is kept as a string for the request and the
   * comparison with the options.
   */
  @actionBound private setSort({ value }: { value: Id }) {
    this.currentSort = String(value);
  }

  private readonly toRow = (item: CollectionEntity) => {
    const { sport, season } = this.collection;
    return { type: FeedItemTypes.EntityPassListItem, id: item.id, item, sport, season };
  };

  override render() {
    // Close is disabled until the first load has succeeded or failed, and again while a further
    // page is loading. Counting a failure as an end keeps the user from being held in the modal
    // when the load fails.
    const { HasLoaded, HasFailed, IsLoadingMore } = this.entities;
    return (
      <>
        <TextButtonBar
          header={this.props.header}
          confirmText="Close"
          isDisabled={IsLoadingMore || !(HasLoaded || HasFailed)}
          onConfirm={this.props.onConfirm}
        />
        {this.sortOptions && (
          <Selector<Id>
            {...choicesOf(this.sortOptions, this.currentSort)}
            menuHeader="Sort by"
            onChange={this.setSort}
          />
        )}
        <PagedListView list={this.entities} canRefresh={false}>
          {(entities, options) => <Feed {...options} items={entities.map(this.toRow)} itemBorder={null} />}
        </PagedListView>
      </>
    );
  }
}
