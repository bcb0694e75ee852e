/*
 * Runs the follower against a stubbed game request and real stores, from no delay at all to a
 * delayed game that has ended.
 */
import { when } from 'mobx';
import { Api } from '@/api/Api';
import type { GameRecord } from '@/api/records/content';
import { GameStatuses, SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { HomeStore } from '@/core/stores/HomeStore';
import { TimeStore } from '@/core/stores/TimeStore';
import { GameStore } from '@/models/sports/GameStore';
import { SlowmodeStore } from '@/models/sports/SlowmodeStore';
import { followDelayedGames } from './followDelayedGames';

it('hears of the end of a game that is seen late, though no page is open that would tell', async () => {
  const game = { id: 7, sport: SportTypes.NHL, status: GameStatuses.InProgress } as GameRecord;
  // Copies the game at each request, so a later change to it reaches the store only through a new
  // answer.
  const ask = jest.spyOn(Api.Game, 'GetGameLight').mockImplementation(async () => ({ game: { ...game } }));
  await when(() => AuthStore.Initialized && SlowmodeStore.Initialized);
  const stop = followDelayedGames();
  expect(ask).not.toHaveBeenCalled();

  SlowmodeStore.SetSlowmode({ day: '2999-01-01', gameId: 7, sport: SportTypes.NHL, seconds: 5 });
  await when(() => GameStore.GetGame({ gameId: 7, sport: SportTypes.NHL }) !== null);
  game.status = GameStatuses.Final;
  // The end lies 6 seconds back and the delay is 5, so even the delayed view has passed it.
  game.gameEndDateTime = TimeStore.NowSeconds.subtract(6, 'second').toISOString();
  // A new object makes the reaction run now instead of at the next minute.
  HomeStore.SetLiveGameInfo({});
  await when(() => GameStore.GetDelayed().length === 0);
  stop();
});
