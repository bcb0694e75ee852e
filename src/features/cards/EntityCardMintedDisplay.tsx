/*
 * Lists an entity's minted cards page by page, with a selector for the view. The selector sets an
 * observable, which the list reads for its filter and its requests. Rows report a quick sale back
 * here, and the card is then taken out of the list by its id.
 */
import { actionBound, observable } from 'mobx';
import { observer } from 'mobx-react';
import { Component } from 'react';
import { Api } from '@/api/Api';
import type { EntityCard } from '@/api/records/cards';
import type { Id } from '@/api/records/common';
import type { ActivityEntities } from '@/constants/SharedConstants';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { UntouchableStore } from '@/models/cards/UntouchableStore';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Selector } from '@/ui/inputs/Selector';
import { PagedListView } from '@/ui/lists/PagedListView';
import { MintedCardRows } from './MintedCardRows';

interface EntityCardMintedDisplayProps {
  entityType: ActivityEntities;
  entityId: Id;
}

const Views = [
  { value: 'latest', label: 'Latest' },
  { value: 'oldest', label: 'Oldest' },
  { value: 'owned', label: 'Owned' },
];

/** Every card that was minted of a play or a performance, with its owner. */
@observer
export class EntityCardMintedDisplay extends Component<EntityCardMintedDisplayProps> {
  @observable private accessor view = 'latest';

  /**
   * Taken from the props once, at construction. Another entity needs a new instance, for example
   * through a different key.
   */
  private readonly entity = { entityType: this.props.entityType, entityId: this.props.entityId };

  private readonly cards = new PagedList({
    // The view is read at the time of each request. The first page has no last card, so before is
    // undefined; later pages send both the offset and the last card's creation time.
    request: ({ last, offset }: Cursor<EntityCard>) =>
      Api.Collecting.GetEntityCardList({ ...this.entity, view: this.view, offset, before: last?.createdAt }),
    itemsOf: ({ cards }) => UntouchableStore.Process(cards),
    filter: () => this.view,
  });

  /**
   * An arrow function keeps this bound when the rows call it on its own.
   */
  private readonly handleCardQuickSold = (cardId: Id) => this.cards.Remove(cardId);

  /**
   * Bound, because the selector receives the bare method as its callback.
   */
  @actionBound private setView({ value }: { value: string }) {
    this.view = value;
  }

  override render() {
    const empty = <EmptyState displayIcon="cards" displayPhrase="No cards yet" />;
    return (
      <>
        <Selector options={Views} selectedValue={this.view} onChange={this.setView} />
        <PagedListView list={this.cards} empty={empty} canRefresh={false}>
          {(cards, options) => (
            <MintedCardRows {...options} cards={cards} onCardQuickSold={this.handleCardQuickSold} />
          )}
        </PagedListView>
      </>
    );
  }
}
