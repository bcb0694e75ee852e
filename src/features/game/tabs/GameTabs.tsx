import { mapValues } from 'es-toolkit';
import { action, actionBound, computedStruct, observable, observableRef } from 'mobx';
import type { Id, OptionRecord } from '@/api/records/common';
import type { SocketProps } from '@/core/screens/SocketEnabled';
import { GameFeed, type GameFeedProps } from '@/features/game/feed/GameFeed';
import type { GameFacts } from '@/features/game/GamePageProps';
import { GamePredictions } from '@/features/game/markets/GamePredictions';
import { GamePlayerLeaderboard } from '@/features/game/stats/GamePlayerLeaderboard';
import { GameStats } from '@/features/game/stats/GameStats';
import { GameStatsManager } from '@/features/game/stats/GameStatsManager';
import { GameTeamStats } from '@/features/game/stats/GameTeamStats';
import { PositionGraph } from '@/features/game/tracker/PositionGraph';
import { TabbedComponent } from '@/ui/tabs/TabbedComponent';
import { TabsEnabled } from '@/ui/tabs/TabsEnabled';
import { type GameTabIds, gameTabList } from './gameTabList';
import { NoSpoilers } from './NoSpoilers';

interface GameTabsProps extends GameFacts, GameFeedProps, Pick<SocketProps, 'isOffStage'> {
  hasMarket?: boolean;
  boxScoreCategoryTabs?: readonly OptionRecord[];
  /** The feed's tab was pressed while it was selected. */
  onSelectGameFeedView: () => unknown;
}

const needsStats = (id?: GameTabIds) =>
  id === 'Stats' || id === 'Away' || id === 'Home' || id === 'Leaderboard';

/** They follow slow mode by themselves. */
const DelayedPages = { Default: GameFeed, Predictions: GamePredictions };

const Figures = {
  Leaderboard: GamePlayerLeaderboard,
  PositionGraph,
  Stats: GameStats,
  Away: GameTeamStats,
  Home: GameTeamStats,
};

/** The tabs of a game. Who stays on the feed costs no traffic for statistics. */
@TabsEnabled
export class GameTabs extends TabbedComponent<GameTabsProps, GameTabIds> {
  @observable override accessor showAuxComponent = needsStats(this.props.defaultTab);
  @observableRef private accessor gameStatsManager: GameStatsManager | null = null;
  /** For the tracker to add once it is there. */
  @observable private accessor pendingTrackerPlayerId: Id | null = null;
  /** The user has asked for them in slow mode, which does not delay them. */
  @observable private accessor wantsLiveFigures = false;

  override readonly WaitUntilLoaded = true;
  override readonly AuxComponent = GameStatsManager;
  override readonly AuxComponentProps = {
    ref: this.HandleSocketManagerRef,
    gameId: this.props.gameId,
    sport: this.props.sport,
    navigation: this.props.navigation,
    isOffStage: this.props.isOffStage,
  };

  override readonly SharedTabComponent = NoSpoilers;

  get TabToComponent() {
    if (this.props.replay?.isOver === false) return { Default: GameFeed };
    return this.hidesFigures ? DelayedPages : { ...DelayedPages, ...Figures };
  }

  private get hidesFigures() {
    return Boolean(this.props.game?.isSlowmode) && !this.wantsLiveFigures;
  }

  @computedStruct get Tabs() {
    const { game, sport, hasMarket, content, replay } = this.observedProps;
    const isReplaying = Boolean(replay?.playIds.length);
    return gameTabList({ game, sport, hasMarket, isReplaying, feedView: content.view.view });
  }

  get TabProps() {
    if (this.hidesFigures) return mapValues(Figures, () => ({ onShow: this.showLiveFigures }));
    const { game, boxScoreCategoryTabs: categoryTabs } = this.props;
    const { gameStatsManager, pendingTrackerPlayerId } = this;
    return {
      Leaderboard: { gameStatsManager, onViewInTracker: this.viewPlayerInTracker },
      PositionGraph: { pendingTrackerPlayerId, onClearPendingTrackerPlayer: this._clearPendingTrackerPlayer },
      Stats: { gameStatsManager },
      Away: { gameStatsManager, categoryTabs, teamId: game?.awayTeamId ?? null },
      Home: { gameStatsManager, categoryTabs, teamId: game?.homeTeamId ?? null },
    };
  }

  @action override HandleTabWillChange(id: GameTabIds) {
    this.showAuxComponent ||= needsStats(id);
  }

  override OnTabChange(id: GameTabIds, previousId: GameTabIds) {
    this.HandleTabWillChange(id);
    if (id === 'Default' && previousId === 'Default') this.props.onSelectGameFeedView();
  }

  @actionBound private HandleSocketManagerRef(manager: GameStatsManager | null) {
    this.gameStatsManager = manager;
  }

  @actionBound private viewPlayerInTracker(playerId: Id) {
    const tracker = this.TabRefs.PositionGraph as PositionGraph | null | undefined;
    tracker?.addFilteredPlayer(playerId);
    this.pendingTrackerPlayerId = tracker ? null : playerId;
    this.tabsRef?.onSelectorChange('PositionGraph');
  }

  @actionBound private showLiveFigures() {
    this.wantsLiveFigures = true;
  }

  @actionBound private _clearPendingTrackerPlayer() {
    this.pendingTrackerPlayerId = null;
  }
}
