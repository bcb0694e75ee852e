/*
 * Builds a game's tabs in display order from the game, the sport, the user's prediction settings
 * and the state of the feed. The feed always comes first, and the other tabs are entries that turn
 * falsy when they don't apply and are then dropped.
 */
import { compact } from 'es-toolkit';
import { GameFeedViews, SportTypes } from '@/constants/SharedConstants';
import type { SportTable } from '@/constants/Table';
import { AuthStore } from '@/core/accounts/AuthStore';
import { StatsStore } from '@/core/stores/StatsStore';
import type { GameModel } from '@/models/sports/GameModel';
import type { TabRecord } from '@/ui/tabs/Tab';

export type GameTabIds =
  'Default' | 'Predictions' | 'Leaderboard' | 'PositionGraph' | 'Stats' | 'Away' | 'Home';

interface TabFacts {
  game: GameModel | null;
  sport: SportTypes;
  feedView: GameFeedViews;
  hasMarket?: boolean;
  isReplaying: boolean;
}

/**
 * Sports not listed here fall back to 'Game'.
 */
const StatsLabels: SportTable<string> = { [SportTypes.UFC]: 'Fight', [SportTypes.Golf]: 'Tourney' };

/** The tabs that a game has for this user. */
export function gameTabList(facts: TabFacts): TabRecord<GameTabIds>[] {
  const { game, sport, feedView, hasMarket, isReplaying } = facts;
  // Governs the caret and the view's name together. A final game on 'Top' shows both; during a
  // replay, or before the start, neither appears.
  const hasOptions = Boolean(game?.isInProgressOrFinal) && !isReplaying;
  const feed: TabRecord<GameTabIds> = {
    id: 'Default',
    label: 'Feed',
    detail: hasOptions && feedView !== GameFeedViews.Recent ? feedView : undefined,
    hasOptions,
    secondaryIcon: hasOptions ? 'caretDown' : undefined,
  };
  // Leaves before the statistics tab is added, which any other game gets, even one that is still
  // null.
  if (game?.isManaged) return [feed];

  // Both stores must allow predictions, and the game needs a market as well.
  const mayPredict = AuthStore.PredictionsEnabled && StatsStore.PredictionsEnabled;
  const hasTeams = game && !game.teamTabsDisabled;
  return compact<TabRecord<GameTabIds> | false | null | undefined>([
    feed,
    hasMarket && mayPredict && { id: 'Predictions', label: 'Markets' },
    game?.hasLeaderboard && { id: 'Leaderboard', label: 'Scores' },
    game?.hasLeaderboard && { id: 'PositionGraph', label: 'Tracker' },
    { id: 'Stats', label: StatsLabels[sport] ?? 'Game' },
    hasTeams && { id: 'Away', label: game.awayTeam?.key || '-' },
    hasTeams && { id: 'Home', label: game.homeTeam?.key || '-' },
  ]);
}
