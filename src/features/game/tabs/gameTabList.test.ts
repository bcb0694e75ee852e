/*
 * Checks the tab list through its visible results: the detail on the feed tab, and the labels
 * joined in order.
 */
import { GameStatuses, SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { aGame } from '@/features/game/testing';
import { GameModel } from '@/models/sports/GameModel';
import { gameTabList } from './gameTabList';

// A plain object, so that a test can switch the flag in place.
jest.mock('@/core/accounts/AuthStore', () => ({ AuthStore: { PredictionsEnabled: false } }));

const { NBA, UFC, Golf } = SportTypes;

test('only a game with plays names the view of its feed', () => {
  // Both calls ask for 'Top'; the status alone decides whether it is shown.
  const details = [GameStatuses.Scheduled, GameStatuses.InProgress].map((status) => {
    const game = new GameModel(aGame({ status }));
    return gameTabList({ game, sport: NBA, feedView: 'Top', isReplaying: false })[0].detail;
  });
  expect(details).toEqual([undefined, 'Top']);
});

// A missing away team gives '-'. Equal team ids, here 2 and 2, leave nothing but the feed.
test.each([
  [NBA, null, true, 'Feed Markets Game'],
  [NBA, { awayTeam: undefined }, false, 'Feed Game - HOM'],
  [NBA, { awayTeamId: 2 }, true, 'Feed'],
  [UFC, { teamTabsDisabled: true }, false, 'Feed Fight'],
  [Golf, { teamTabsDisabled: true, hasLeaderboard: true }, true, 'Feed Markets Scores Tracker Tourney'],
])('%s with %j, predictions %s: %s', (sport, fields, PredictionsEnabled, labels) => {
  // Set anew for each row, since the mocked object keeps its value between tests.
  Object.assign(AuthStore, { PredictionsEnabled });
  const game = fields && new GameModel(aGame(fields));
  const tabs = gameTabList({ game, sport, hasMarket: true, feedView: 'Recent', isReplaying: false });
  expect(tabs.map(({ label }) => label).join(' ')).toBe(labels);
});
