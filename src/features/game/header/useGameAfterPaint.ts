import { reaction, untracked } from 'mobx';
import { useEffect, useMemo } from 'react';
import { GameModel } from '@/models/sports/GameModel';

/** A model of its own, which also takes over counts that have fallen. */
class TrailingGame extends GameModel {
  constructor(private readonly game: GameModel) {
    super(game.toRecord());
  }

  override get isSlowmode() {
    return this.game.isSlowmode;
  }

  follow() {
    const catchUp = () => this.assign(this.game);
    return reaction(() => this.game.toRecord(), catchUp, {
      fireImmediately: true,
      scheduler: (run) => requestAnimationFrame(() => setTimeout(run)),
    });
  }
}

/**
 * The game as it was at the last painting. A push brings a play and the score together, and rolling digits and a
 * curve of hundreds of points would keep the play's card from its frame. They follow in the next.
 */
export function useGameAfterPaint(game: GameModel | null): GameModel | null {
  const trailing = useMemo(() => game && untracked(() => new TrailingGame(game)), [game]);
  useEffect(() => trailing?.follow(), [trailing]);
  return trailing;
}
