/*
 * Shows the cards of one fixed query, either in a list that scrolls and recycles its rows or in
 * plain rows inside the host's scroll view. A paged list fetches and holds the cards; next to it
 * an observable count tells the total, which the host reads through a ref. A quick sale passes
 * through the grid first, so that list and count are right before the host hears of it.
 */
import { chunk, pick } from 'es-toolkit';
import { actionBound, observable } from 'mobx';
import { observer } from 'mobx-react';
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { EntityCard } from '@/api/records/cards';
import type { Id } from '@/api/records/common';
import { CollectingCardSources } from '@/constants/SharedConstants';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { UntouchableStore } from '@/models/cards/UntouchableStore';
import { TextButton } from '@/ui/buttons/TextButton';
import { Loaded } from '@/ui/feedback/Loaded';
import { NextPages } from '@/ui/lists/NextPages';
import { PagedListView } from '@/ui/lists/PagedListView';
import type { ScrollEvent } from '@/ui/lists/ScrollProgress';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { CardGap, CardRow, CardsPerRow, type TileOptions } from './CardRow';
import { RecycledCardRows } from './RecycledCardRows';

type OwnedQuery = Parameters<typeof Api.Collecting.GetCollectingCategoryCardList>[0];

/** Without a user it asks for everybody's cards. */
export type CardQuery = Omit<OwnedQuery, 'userId' | 'offset'> & { userId?: Id };

interface CollectingCategoryCardListProps extends TileOptions {
  /** Fixed for the life of the grid: key it by this. */
  query: CardQuery;
  /** From a card's id to the trait that it fills, in place of the card's own `indexTagId`. */
  cardIndexMap?: Readonly<Record<string, Id>>;
  emptyText?: string;
  /** Offered by the empty grid. */
  onClearFilters?: () => void;
  /** The grid scrolls by itself and recycles its rows. Otherwise they stand in the host's scroll view. */
  isScrollContainer?: boolean;
  onRefresh?: () => unknown;
  onScroll?: (event: ScrollEvent) => void;
}

/**
 * Whether there is a `userId` picks the endpoint. It is taken out of the rest so that the global
 * request does not carry the key at all.
 */
function requestPage({ userId, ...query }: CardQuery, offset?: number) {
  return userId === undefined
    ? Api.Collecting.GetGlobalCollectingCategoryCardList({ ...query, offset })
    : Api.Collecting.GetCollectingCategoryCardList({ ...query, userId, offset });
}

/** The cards that answer one query, page by page and two to a row. */
@observer
export class CollectingCategoryCardList extends Component<CollectingCategoryCardListProps> {
  /** Of all pages together. */
  @observable accessor cardCount = 0;

  /**
   * Read once, when the grid is made. A later `query` prop has no effect on it, which is why the
   * host must give the grid a new key instead.
   */
  private readonly query = this.props.query;
  private readonly cards = new PagedList({
    // The first page has offset 0 and is asked for without an offset.
    request: ({ offset }: Cursor<EntityCard>) => requestPage(this.query, offset || undefined),
    // Only a first page sets the total, and a missing total counts as 0. Further pages leave it
    // alone, so they do not overwrite what sales have taken off since.
    itemsOf: ({ cards, cardCount }, { isFirst }) => {
      if (isFirst) this.cardCount = cardCount ?? 0;
      return UntouchableStore.Process(cards);
    },
  });
  private stopFollowing?: () => void;

  /**
   * Needed only for the inline rows. What `Follow` returns is kept, and called on unmount to end
   * it.
   */
  override componentDidMount() {
    // `PagedListView` does this for the recycled grid.
    if (!this.props.isScrollContainer) this.stopFollowing = this.cards.Follow();
  }

  override componentWillUnmount() {
    this.stopFollowing?.();
  }

  Refresh() {
    return this.cards.Refresh();
  }

  /**
   * Comparing the lengths before and after the removal tells whether the card was held here: a
   * total of 5 becomes 4 for a held card and stays 5 for an unknown one. The total never drops
   * below 0. Being bound, the handler can be handed to the tiles as it is.
   */
  @actionBound private handleCardQuickSold(cardId: Id) {
    const held = this.cards.Items.length;
    this.cards.Remove(cardId);
    if (this.cards.Items.length < held) this.cardCount = Math.max(0, this.cardCount - 1);
    this.props.onCardQuickSold?.(cardId);
  }

  /**
   * What both layouts hand to their tiles. The sale handler is the grid's own, not the host's:
   * with the host's, a sold card would stay on show.
   */
  private get tiles() {
    return {
      ...pick(this.props, ['onCardPress', 'onToggleCard', 'onSetCard', 'selectedCardMap']),
      viewingIndexTagId: this.query.tagId ?? undefined,
      showEnergy: this.query.source === CollectingCardSources.Crafting,
      onCardQuickSold: this.handleCardQuickSold,
    };
  }

  private renderEmpty() {
    const { emptyText = 'No cards yet', onClearFilters } = this.props;
    return (
      <View style={styles.empty}>
        <KivoText color="secondary" centered numberOfLines={null}>
          {emptyText}
        </KivoText>
        {onClearFilters && <TextButton text="Clear filters" onPress={onClearFilters} />}
      </View>
    );
  }

  private renderRecycled() {
    const { onRefresh, onScroll } = this.props;
    // Read here, so that the props are taken in this component's own render and not later, when
    // the list calls its child function.
    const { tiles } = this;
    return (
      <PagedListView list={this.cards} empty={this.renderEmpty()} onScroll={onScroll} testID="card-grid">
        {(cards, options) => (
          <RecycledCardRows {...options} cards={cards} tiles={tiles} onRefresh={onRefresh} />
        )}
      </PagedListView>
    );
  }

  private renderInline() {
    const { cardIndexMap } = this.props;
    const { cards, tiles } = this;
    const empty = this.renderEmpty();
    // A given map decides alone: a card that it lacks gets no trait, and its own `indexTagId` is
    // not used instead.
    const indexTagIdOf = (card: EntityCard) => (cardIndexMap ? cardIndexMap[card.id] : card.indexTagId);
    return (
      <Loaded load={cards}>
        {() => (
          <View testID="card-grid" style={styles.rows}>
            {cards.IsEmpty && empty}
            {chunk(cards.Items, CardsPerRow).map((row, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a row is a place; its tiles are keyed by their cards.
              <CardRow key={index} {...tiles} cards={row} indexTagIdOf={indexTagIdOf} />
            ))}
            <NextPages list={cards} />
          </View>
        )}
      </Loaded>
    );
  }

  override render() {
    return this.props.isScrollContainer ? this.renderRecycled() : this.renderInline();
  }
}

const styles = StyleSheet.create({
  rows: { paddingTop: CardGap / 2 },
  empty: {
    alignItems: 'center',
    gap: 8,
    paddingVertical: 32,
    paddingHorizontal: StyleConstants.ScreenPadding,
  },
});
