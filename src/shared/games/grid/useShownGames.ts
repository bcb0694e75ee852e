import { compareShallow, computed } from 'mobx';
import { useMemo } from 'react';
import type { GameRecord } from '@/api/records/content';
import { GameStatuses, IsDemoing } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ArrayTools } from '@/core/tools/ArrayTools';
import { GameModel } from '@/models/sports/GameModel';
import { GameStore } from '@/models/sports/GameStore';
import { GameDisplayTools } from '@/shared/games/GameDisplayTools';

export type ListedGame = GameRecord | GameModel;

/** For an observer: the shared models of the games in their order. It is the same list until that order changes. */
export function useShownGames(games: readonly ListedGame[], isReplay?: boolean) {
  return useMemo(() => {
    const finders = (IsDemoing ? ArrayTools.GetRandomElements(games, 2) : games).map((game) => {
      // A replay is offered as it stood before the start: the shared model would give away the result.
      if (!isReplay || game.status !== GameStatuses.Scheduled) {
        return () => GameStore.GetGame({ gameId: game.id, sport: game.sport });
      }
      const unplayed = game instanceof GameModel ? game : new GameModel(game);
      return () => unplayed;
    });
    const derive = () =>
      finders
        .flatMap((find) => find() ?? [])
        .sort((a, b) => GameDisplayTools.SortGames(a, b, AuthStore.Following));
    return computed(derive, { equals: compareShallow });
  }, [games, isReplay]).get();
}
