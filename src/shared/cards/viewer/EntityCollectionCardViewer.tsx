/*
 * Joins the sort and filter bar to a grid of cards. The options are fetched first, and bar and
 * grid appear once they are there. A choice in the bar changes `CardListChoices`; the query is
 * derived from it anew, and a changed query replaces the grid with a fresh one. The grid reports
 * back through its ref, from which the bar takes the count and a refresh finds the list to reload.
 */
import { pick } from 'es-toolkit';
import { actionBound, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { Api } from '@/api/Api';
import type { Id, Season } from '@/api/records/common';
import { ActivityEntities } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { Loaded } from '@/ui/feedback/Loaded';
import type { ScrollEvent } from '@/ui/lists/ScrollProgress';
import { CardListChoices, type CardListDefaults } from './CardListChoices';
import type { TileOptions } from './CardRow';
import { type CardQuery, CollectingCategoryCardList } from './CollectingCategoryCardList';
import { All, type OverallView } from './CollectionFilter';
import { EntityCollectionControls } from './EntityCollectionControls';
import type { FilterMenu } from './filterMenu';

/** Whose collection, of which sport, season and type, is fixed for the life of a viewer: key it by them. */
export interface EntityCollectionCardViewerProps extends CardListDefaults, TileOptions {
  season: Season;
  entityType?: ActivityEntities;
  /** Where the viewer stands. With the listing or the offer, it tells the server which cards may be used there. */
  source?: string;
  listingId?: Id;
  offerId?: Id;
  /** Only the cards that can fill this trait; there is no choice of category or rarity then. */
  tagId?: Id;
  /** From a card's id to the trait that it fills. */
  cardIndexMap?: Readonly<Record<string, Id>>;
  onOverallViewChange?: (overallView: OverallView) => void;
  disableFilterControls?: boolean;
  hideFilter?: boolean;
  extraControlOptions?: FilterMenu['extraOptions'];
  emptyText?: string;
  /** The cog, shown while there are cards. */
  onSettingsPress?: (() => unknown) | null;
  /** The grid scrolls by itself. Otherwise it stands in the host's scroll view. */
  isScrollContainer?: boolean;
  onCardListScroll?: (event: ScrollEvent) => void;
}

/** A collection's cards under their sort and filter bar: to look through, or to pick from. */
@FetchEnabled
@observer
export class EntityCollectionCardViewer extends ScreenComponent<EntityCollectionCardViewerProps> {
  /**
   * Made once, from the first props. Defaults that change later are not picked up.
   */
  private readonly choices = new CardListChoices(this.props);
  /**
   * Observable because the bar is drawn before the grid is mounted: setting the ref is what brings
   * the count into the bar.
   */
  @observableRef private accessor cardList: CollectingCategoryCardList | null = null;

  Fetch = {
    Default: () => Api.Collecting.GetCollectionCardInfo(this.collection),
  };

  HandleFetch: FetchHandlers<EntityCollectionCardViewer> = {
    Default: ({ info }) => this.choices.SetInfo(info),
  };

  /**
   * Reloads the options and the cards side by side. The result follows only the cards, and is
   * undefined while no grid is mounted.
   */
  readonly onRefresh = () => {
    void this.Request();
    return this.cardList?.Refresh();
  };

  private get collection() {
    const { userId, sport, season, entityType = ActivityEntities.Play } = this.props;
    return { userId, sport, season, entityType };
  }

  /**
   * Turns the choices into the server's terms. The global view leaves `userId` undefined, which
   * makes the grid ask for everybody's cards. "All" is left out for the category but sent as 'all'
   * for the rarity.
   */
  private get query(): CardQuery {
    const { view, overallView, collectingCategoryId, rarity, filter } = this.choices;
    return {
      ...this.collection,
      ...pick(this.props, ['source', 'listingId', 'offerId', 'tagId']),
      userId: overallView === 'owned' ? this.props.userId : undefined,
      view: view?.toString(),
      collectingCategoryId: collectingCategoryId === All ? undefined : collectingCategoryId,
      rarity,
      filterEntityType: filter?.entityType,
      filterEntityId: filter?.entityId,
      filterCustomType: filter?.customType,
      filterTagIds: filter?.tagIds,
      filterRatingBounds: filter?.ratingBounds,
      filterUserId: filter?.userId,
    };
  }

  /**
   * Clearing is offered only for what the person can see and change: a hidden filter does not
   * count, nor does a category while `tagId` takes the choice of it away, and disabled controls
   * rule it out altogether.
   */
  private get canClearFilters() {
    const { disableFilterControls, hideFilter, tagId } = this.props;
    const { filter, collectingCategoryId } = this.choices;
    return !disableFilterControls && ((filter && !hideFilter) || (!tagId && collectingCategoryId !== All));
  }

  /**
   * Bound once, so that React sees the same ref at each render. A new function each time would be
   * called with null and then with the grid again, and those writes would set off further renders.
   */
  @actionBound private handleCardListRef(cardList: CollectingCategoryCardList | null) {
    this.cardList = cardList;
  }

  private readonly handleOverallViewChange = ({ value }: { value: OverallView }) => {
    this.choices.SetOverallView(value);
    this.props.onOverallViewChange?.(value);
  };

  private renderControls() {
    const { sport, tagId, hideFilter, disableOverallViewChange, onSettingsPress } = this.props;
    const { info, view, overallView, collectingCategoryId, rarity, filter } = this.choices;
    // Undefined until the grid is mounted, and 0 until its first page is in; both keep the cog
    // away.
    const count = this.cardList?.cardCount;
    return (
      <EntityCollectionControls
        sport={sport}
        view={view}
        overallView={overallView}
        collectingCategoryId={collectingCategoryId}
        rarity={rarity}
        filter={filter}
        count={count}
        hideFilter={hideFilter}
        viewOptions={info?.viewOptions}
        categoryOptions={tagId ? null : info?.categoryOptions}
        rarityOptions={tagId ? null : info?.rarityOptions}
        isTeamBasedCollectingSport={info?.isTeamBasedCollectingSport}
        teamDisplay={info?.teamDisplay}
        extraOptions={this.props.extraControlOptions}
        isDisabled={this.props.disableFilterControls}
        onViewChange={this.choices.SetView}
        onOverallViewChange={disableOverallViewChange ? undefined : this.handleOverallViewChange}
        onFilterChange={this.choices.ChangeFilter}
        onSettingsPress={count ? onSettingsPress : null}
      />
    );
  }

  private renderGrid() {
    const { query } = this;
    // Filling a card and the map of traits apply to the person's own cards only. In the global
    // view the spread of `false` adds nothing.
    const isOwned = this.choices.overallView === 'owned';
    // The key is the whole query as text, so any change in it unmounts the old grid along with its
    // pages and its count. Undefined fields drop out of the text: a filter that is cleared gives
    // the same key as one never set.
    return (
      <CollectingCategoryCardList
        key={JSON.stringify(query)}
        ref={this.handleCardListRef}
        query={query}
        {...pick(this.props, [
          'onCardPress',
          'onToggleCard',
          'onCardQuickSold',
          'selectedCardMap',
          'emptyText',
          'isScrollContainer',
        ])}
        {...(isOwned && pick(this.props, ['onSetCard', 'cardIndexMap']))}
        onClearFilters={this.canClearFilters ? this.choices.ClearFilters : undefined}
        onRefresh={this.onRefresh}
        onScroll={this.props.onCardListScroll}
      />
    );
  }

  override render() {
    // Built here and not inside the function below, so that the choices and the count are read
    // during this component's render and it redraws when they change. The grid is still mounted
    // only when `Loaded` shows the content, by which time `SetInfo` can have chosen the first
    // view.
    const content = (
      <>
        {this.renderControls()}
        {this.renderGrid()}
      </>
    );
    return <Loaded load={this.Load()}>{() => content}</Loaded>;
  }
}
