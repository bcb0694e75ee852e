import { compareStructural, computed } from 'mobx';
import { useMemo } from 'react';
import { StatsStore } from '@/core/stores/StatsStore';
import type { GameModel } from '@/models/sports/GameModel';
import { GameDisplayTools } from './GameDisplayTools';

/** For an observer: the game's status texts, which stay the same record until one of them changes. */
export function useTimeDisplay(
  game: GameModel | null | undefined,
  { showDay, showChannel }: { showDay?: boolean; showChannel?: boolean } = {},
) {
  return useMemo(() => {
    const derive = () =>
      GameDisplayTools.GetTimeDisplay(game, {
        showDay,
        showChannel,
        isDefaultSpread: StatsStore.IsDefaultSpread,
      });
    return computed(derive, { equals: compareStructural });
  }, [game, showDay, showChannel]).get();
}
