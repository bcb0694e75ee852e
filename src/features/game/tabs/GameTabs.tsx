import { action, actionBound, computedStruct, observable, observableRef } from 'mobx';
import type { Id, OptionRecord } from '@/api/records/common';
import type { SocketProps } from '@/core/screens/SocketEnabled';
import { GameFeed, type GameFeedProps } from '@/features/game/feed/GameFeed';
import type { GameFacts } from '@/features/game/GamePageProps';
import { GamePredictions } from '@/features/game/markets/GamePredictions';
import { AfterReplay } from '@/features/game/replay/AfterReplay';
import { GamePlayerLeaderboard } from '@/features/game/stats/GamePlayerLeaderboard';
import { GameStats } from '@/features/game/stats/GameStats';
import { GameStatsManager } from '@/features/game/stats/GameStatsManager';
import { GameTeamStats } from '@/features/game/stats/GameTeamStats';
import { PositionGraph } from '@/features/game/tracker/PositionGraph';
import { TabbedComponent } from '@/ui/tabs/TabbedComponent';
import { TabsEnabled } from '@/ui/tabs/TabsEnabled';
import { type GameTabIds, gameTabList } from './gameTabList';

interface GameTabsProps extends GameFacts, GameFeedProps, Pick<SocketProps, 'isOffStage'> {
  hasMarket?: boolean;
  boxScoreCategoryTabs?: readonly OptionRecord[];
  /** The feed's tab was pressed while it was selected. */
  onSelectGameFeedView: () => unknown;
}

const needsStats = (id?: GameTabIds) =>
  id === 'Stats' || id === 'Away' || id === 'Home' || id === 'Leaderboard';

const Pages = {
  Default: GameFeed,
  Predictions: GamePredictions,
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

  override readonly WaitUntilLoaded = true;
  override readonly AuxComponent = GameStatsManager;
  override readonly AuxComponentProps = {
    ref: this.HandleSocketManagerRef,
    gameId: this.props.gameId,
    sport: this.props.sport,
    navigation: this.props.navigation,
    isOffStage: this.props.isOffStage,
  };

  override readonly SharedTabComponent = AfterReplay;

  get TabToComponent() {
    return this.props.replay?.isOver === false ? { Default: GameFeed } : Pages;
  }

  @computedStruct get Tabs() {
    const { game, sport, hasMarket, content, replay } = this.observedProps;
    const isReplaying = Boolean(replay?.playIds.length);
    return gameTabList({ game, sport, hasMarket, isReplaying, feedView: content.view.view });
  }

  get TabProps() {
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

  @actionBound private _clearPendingTrackerPlayer() {
    this.pendingTrackerPlayerId = null;
  }
}
