/*
 * Shows the hits of a search in a recycling list. The hits become typed rows through rowsOf, a
 * data provider holds them, and both the layout and renderRow go by the type of the row. When the
 * items change, a reaction puts the new rows into the same provider, where rowHasChanged compares
 * them with the old ones, so the list need not be built anew for another page.
 */
import { actionBound } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { GameItemHeight } from '@/constants/LayoutSizes';
import { ObservedComponent } from '@/core/screens/ObservedComponent';
import { ReactionEnabled } from '@/core/screens/ReactionEnabled';
import type { ExploreSearchOption } from '@/core/stores/HomeStore';
import { UserItem } from '@/shared/people/UserItem';
import { FeedTools } from '@/ui/lists/feed/FeedTools';
import { renderFeedRow } from '@/ui/lists/feed/renderFeedRow';
import { ListDataProvider } from '@/ui/lists/ListDataProvider';
import { ListLayoutProvider } from '@/ui/lists/ListLayoutProvider';
import type { RowInfo } from '@/ui/lists/listProps';
import { type ListOptions, RecyclerListView } from '@/ui/lists/RecyclerListView';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { EntityRowHeight, ExploreSearchEntity } from './ExploreSearchEntity';
import { type Hit, rowsOf, type SearchRow } from './searchRows';

interface ExploreSearchFeedProps extends ListOptions {
  items: readonly Hit[];
  sport: ExploreSearchOption;
}

/**
 * Heights by row type. Play is missing because its height is worked out from the row itself: an
 * Entity row gets 40, a PlayerBoxScore 136, a Play whatever FeedTools returns for it.
 */
const Heights = {
  Entity: EntityRowHeight,
  User: 40,
  Empty: 40,
  Timing: 40,
  PlayerBoxScore: 136,
  Game: GameItemHeight + 1,
};
/**
 * Passed to the list as the types whose height may differ from the one given above. The others,
 * such as Entity, rely on their entry in Heights, so a change to their styles must be matched
 * there.
 */
const Measured = { Play: true, PlayerBoxScore: true, Game: true };
/**
 * Kept outside the component so that the list gets the same object at each render.
 */
const Extra = { isVisible: true };

/** What a search has found. Key it by query and scope, so that each begins at the top. */
@ReactionEnabled
@observer
export class ExploreSearchFeed extends ObservedComponent<ExploreSearchFeedProps> {
  /**
   * Read once, which holds only because a new scope mounts a new feed through its key.
   */
  private readonly sport = this.props.sport;
  private readonly dataProvider = new ListDataProvider<SearchRow>({
    data: rowsOf(this.props.items),
    // A performance carries all the others for its switcher, and a new page brings more.
    rowHasChanged: (old, next) =>
      old.type !== next.type || old.id !== next.id || next.type === 'PlayerBoxScore',
  });

  private readonly layoutProvider = new ListLayoutProvider({
    getLayoutTypeForIndex: (index) => this.dataProvider.getDataForIndex(index).type,
    setLayoutForType: ({ dimension, index }) => {
      const row = this.dataProvider.getDataForIndex(index);
      dimension.height = row.type === 'Play' ? FeedTools.GetFeedPlayHeight(row) : Heights[row.type];
    },
  });

  /**
   * The first items are already in the provider from its construction, so the reaction has only
   * later ones to bring in.
   */
  readonly Reactions = [{ func: () => this.observedProps.items, action: this.handleItemsChange }];

  @actionBound private handleItemsChange(items: readonly Hit[]) {
    this.dataProvider.SetData(rowsOf(items));
  }

  /**
   * A field and not a method, so that its identity stays the same between renders and `this` is
   * bound. Types not handled here, such as plays and games, go to the shared feed renderer.
   */
  private readonly renderRow = (_: string, row: SearchRow, info: RowInfo<typeof Extra>) => {
    if (row.type === 'Entity') return <ExploreSearchEntity {...row} sport={this.sport} />;
    if (row.type === 'User') return <UserItem user={row.user} size="sm" isPadded />;
    if (row.type === 'Empty') return <KivoText style={styles.empty}>No results</KivoText>;
    return renderFeedRow(row, info, {});
  };

  override render() {
    // The items reach the list through the provider and the sport through the field, so neither is
    // passed on. The remaining options are spread first, and the props set here win over them.
    const { items: _items, sport: _sport, ...options } = this.props;
    return (
      <RecyclerListView
        {...options}
        dataProvider={this.dataProvider}
        layoutProvider={this.layoutProvider}
        rowRenderer={this.renderRow}
        extra={Extra}
        nonDeterministicTypes={Measured}
        style={styles.list}
      />
    );
  }
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  empty: { paddingVertical: 10, paddingHorizontal: StyleConstants.ScreenPadding },
});
