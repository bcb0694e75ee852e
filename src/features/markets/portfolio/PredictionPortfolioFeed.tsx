/*
 * Draws the user's portfolio: a profit summary, a pinned row of filters, and either the open or
 * the settled positions. The Default request brings the open positions and the portfolio config,
 * and with slow mode delays also a page of history; the settled list loads its own pages. A
 * position that has settled in a game the user sees late is moved by computed getters from the
 * settled side to the open one, so that its result isn't given away. Both sides use the same test,
 * isSettledAhead, and must keep doing so, or a position could show up twice or not at all.
 */
import { partition, sortBy, uniqBy } from 'es-toolkit';
import { actionBound, compareShallow, computed, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { OrderRecord, PortfolioConfig, PositionRecord } from '@/api/records/predictions';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { ReactionEnabled } from '@/core/screens/ReactionEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { NoPredictions } from '@/features/markets/NoPredictions';
import { OwnTicket, positionKey } from '@/features/markets/positions/OwnTicket';
import { SlowmodeStore } from '@/models/sports/SlowmodeStore';
import { isSpoiler } from '@/navigation/links/isSpoiler';
import { Loaded } from '@/ui/feedback/Loaded';
import { Spinner } from '@/ui/feedback/Spinner';
import { PillToggle } from '@/ui/inputs/PillToggle';
import { PageEnd } from '@/ui/lists/PageEnd';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import type { TabPageProps } from '@/ui/tabs/TabbedComponent';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { PredictionPortfolioSummary, SummaryHeight } from './PredictionPortfolioSummary';
import { SettledPositions } from './SettledPositions';

const Filters = [
  { id: 'open', label: 'Open' },
  { id: 'settled', label: 'Settled' },
] as const;

type Filter = (typeof Filters)[number]['id'];

/** To who sees its game late it is still open. */
const isSettledAhead = ({ gameDisplay, transactedAt }: PositionRecord) =>
  isSpoiler(gameDisplay?.path, transactedAt);

const OpenStep = 8;
/**
 * The index counts the children of the scroll view: 0 is the summary and 1 the row of filters. A
 * child added before that row shifts the number.
 */
const PinnedFilters = [1];

/** The user's positions under their profit. The open ones come all at once and are drawn a few at a time. */
@ReactionEnabled
@FetchEnabled
@observer
export class PredictionPortfolioFeed extends ScreenComponent<Pick<TabPageProps, 'isVisible'>> {
  @observable private accessor selectedFilter: Filter = 'open';
  @observableRef private accessor portfolioConfig: PortfolioConfig | null = null;
  @observableRef private accessor open: readonly PositionRecord[] = [];
  /**
   * History as the Default request last brought it, kept apart from the paged list and used to
   * find what has settled ahead.
   */
  @observableRef private accessor lastSettled: readonly PositionRecord[] = [];
  @observable private accessor openLimit = OpenStep;

  private readonly settled = new PagedList({
    request: ({ last }: Cursor<PositionRecord>) => Api.Prediction.GetHistory({ before: last?.transactedAt }),
    itemsOf: ({ items }) => items,
    isLast: ({ hasMore }) => !hasMore,
  });
  private readonly scrollView = createRef<ScreenScrollView>();

  Fetch = {
    Default: async () => {
      const answer = await Api.Prediction.GetOpenPositions();
      // The order matters: a position that settles between the two requests is in the first answer
      // and can be in the second as well, whereas the other way round it could be in neither. A
      // failed history becomes null, so the open positions still load.
      const settled = SlowmodeStore.HasDelays ? await Api.Prediction.GetHistory({}).catch(() => null) : null;
      return { ...answer, settled: settled?.items };
    },
  };

  HandleFetch: FetchHandlers<PredictionPortfolioFeed> = {
    Default: ({ positions, portfolioConfig, settled }) => {
      // One that has settled ahead may be missing in both: it stays until the settled ones are known.
      const late = settled ? [] : this.open.filter(({ gameDisplay }) => isSpoiler(gameDisplay?.path));
      // uniqBy keeps the first of equal keys, so a fresh record wins over one that was held back.
      // If the answer has pick 5 alone and the history failed, a delayed pick 3 from the former
      // list stays behind it.
      this.open = uniqBy([...(positions ?? []), ...late], positionKey);
      // Without a history answer the former one is kept, or positions settled ahead would drop out
      // of the open list.
      this.lastSettled = settled ?? this.lastSettled;
      this.portfolioConfig = portfolioConfig;
    },
  };

  Reactions = [
    {
      func: () => this.observedProps.isVisible,
      // Something may have been bought among the markets meanwhile.
      action: (isVisible: boolean) =>
        isVisible && this.Request('Default', { isRefresh: true, silentRefresh: true }),
    },
  ];

  @actionBound private _handleFilterChange(filter: Filter) {
    this.selectedFilter = filter;
    this.scrollView.current?.scrollToTop();
    // A list that already holds items is shown as it is; an empty one is asked for again.
    if (filter === 'settled' && this.settled.IsEmpty) this.settled.Reset();
  }

  /**
   * Each filter refreshes its own source: on the settled side the Default request isn't repeated.
   */
  private readonly _handleRefresh = () =>
    this.selectedFilter === 'open' ? this.Request('Default', { isRefresh: true }) : this.settled.Refresh();

  @actionBound private drawMoreOpen() {
    this.openLimit += OpenStep;
  }

  /**
   * The filter makes a new array on each run; the shallow comparison spares observers a redraw
   * while its elements are the same.
   */
  @computed({ equals: compareShallow }) private get settledAhead() {
    return this.lastSettled.filter(isSettledAhead);
  }

  @computed({ equals: compareShallow }) private get shownAsSettled() {
    return this.settled.Items.filter((position) => !isSettledAhead(position));
  }

  /** Those of games that are seen late come first and in an order of their own: one that settles stays in its place. */
  @computed private get shownAsOpen() {
    // The settled records go first because uniqBy keeps the first: a position still in the older
    // open list is then drawn with its settled data.
    const positions = uniqBy([...this.settledAhead, ...this.open], positionKey);
    const [late, others] = partition(positions, ({ gameDisplay }) => isSpoiler(gameDisplay?.path));
    return [...sortBy(late, [positionKey]), ...others];
  }

  /** The position stays in the list, whatever is left of it. */
  @actionBound private _handleOrder({ updatedOutcome }: OrderRecord, position: PositionRecord) {
    const key = positionKey(position);
    // A new array is needed, as the field is observed by reference. The outcome's fields are laid
    // over the held position, and the others keep their objects.
    this.open = this.open.map((held) => (positionKey(held) === key ? { ...held, ...updatedOutcome } : held));
  }

  /**
   * Draws 8 tickets, then 16, then 24 as the end is reached. The key on PageEnd changes with the
   * limit, so each step mounts a new one that can report being reached again.
   */
  private readonly renderOpen = () =>
    this.shownAsOpen.length > 0 ? (
      <>
        {this.shownAsOpen.slice(0, this.openLimit).map((position) => (
          <OwnTicket key={positionKey(position)} position={position} onCashedOut={this._handleOrder} />
        ))}
        {this.shownAsOpen.length > this.openLimit && (
          <PageEnd key={this.openLimit} onReached={this.drawMoreOpen} />
        )}
      </>
    ) : (
      <NoPredictions
        phrase="No active predictions"
        instructions="When you place trades in markets, they will appear here until the market settles."
      />
    );

  override render() {
    const { selectedFilter, portfolioConfig, settled } = this;
    const isOpen = selectedFilter === 'open';
    const load = this.Load();
    return (
      <ScreenScrollView
        ref={this.scrollView}
        stickyHeaderIndices={PinnedFilters}
        onRefresh={this._handleRefresh}
        isRefreshing={isOpen ? this.Refreshing.Default : settled.IsRefreshing}
        contentContainerStyle={styles.page}
      >
        <View style={!load.HasFailed && styles.summary}>
          {portfolioConfig ? (
            <PredictionPortfolioSummary portfolioConfig={portfolioConfig} />
          ) : (
            !load.HasFailed && <Spinner />
          )}
        </View>
        <View style={[styles.filters, ThemeStore.Backgrounds.Background]}>
          <PillToggle options={Filters} value={selectedFilter} onChange={this._handleFilterChange} />
        </View>
        <View>
          {isOpen ? (
            <Loaded load={load}>{this.renderOpen}</Loaded>
          ) : (
            <SettledPositions list={settled} positions={this.shownAsSettled} />
          )}
        </View>
      </ScreenScrollView>
    );
  }
}

const styles = StyleSheet.create({
  page: { paddingBottom: 48 },
  summary: { minHeight: SummaryHeight, justifyContent: 'center' },
  filters: { paddingVertical: 4 },
});
