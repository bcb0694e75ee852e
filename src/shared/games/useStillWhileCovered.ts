import { untracked } from 'mobx';
import { useContext, useMemo } from 'react';
import { GameModel } from '@/models/sports/GameModel';
import { CoveredContext } from '@/ui/CoveredContext';

/**
 * The game to draw in a list: the shared model, but a still of it while nobody can see the list. Otherwise every play
 * of an open game would also draw the row from which it was opened.
 */
export function useStillWhileCovered<Game extends GameModel | null>(game: Game): Game | GameModel {
  const isStill = useContext(CoveredContext) && game?.isInProgress;
  return useMemo(
    () => (game && isStill ? untracked(() => new GameModel(game.toRecord())) : game),
    [game, isStill],
  );
}
