import { reaction } from 'mobx';
import { Api } from '@/api/Api';
import type { GameKey } from '@/api/records/games';
import { mayFail } from '@/api/tools/mayFail';
import { AuthStore } from '@/core/accounts/AuthStore';
import { HomeStore } from '@/core/stores/HomeStore';
import { TimeStore } from '@/core/stores/TimeStore';
import { GameStore } from '@/models/sports/GameStore';
import { SlowmodeStore } from '@/models/sports/SlowmodeStore';

async function refresh(key: GameKey) {
  const { game } = await Api.Game.GetGameLight(key);
  GameStore.AddGames({ games: [game] });
}

function refreshAll() {
  const running = GameStore.GetDelayed().filter((key) => !GameStore.GetGame(key)?.hasHiddenEnd);
  for (const key of running) mayFail(refresh(key));
}

/**
 * What is seen late is told once its game is over, and often no page is open that would hear of that. So each delayed
 * game is asked for every minute, and when one somewhere has begun or ended. Gives the way to stop.
 */
export const followDelayedGames = () =>
  reaction(
    () => AuthStore.Initialized && SlowmodeStore.HasDelays && [TimeStore.Now, HomeStore.LiveGameInfo],
    (hasDelays) => hasDelays && refreshAll(),
    { fireImmediately: true },
  );
