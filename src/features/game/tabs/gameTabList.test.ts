import { SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { aGame } from '@/features/game/testing';
import { GameModel } from '@/models/sports/GameModel';
import { gameTabList } from './gameTabList';

jest.mock('@/core/accounts/AuthStore', () => ({ AuthStore: { PredictionsEnabled: false } }));

const { NBA, UFC, Golf } = SportTypes;

test.each([
  [NBA, null, true, 'Feed Markets Game'],
  [NBA, { awayTeam: undefined }, false, 'Feed Game - HOM'],
  [NBA, { awayTeamId: 2 }, true, 'Feed'],
  [UFC, { teamTabsDisabled: true }, false, 'Feed Fight'],
  [Golf, { teamTabsDisabled: true, hasLeaderboard: true }, true, 'Feed Markets Scores Tracker Tourney'],
])('%s with %j, predictions %s: %s', (sport, fields, PredictionsEnabled, labels) => {
  Object.assign(AuthStore, { PredictionsEnabled });
  const game = fields && new GameModel(aGame(fields));
  const tabs = gameTabList({ game, sport, hasMarket: true, feedView: 'Recent', isReplaying: false });
  expect(tabs.map(({ label }) => label).join(' ')).toBe(labels);
});
