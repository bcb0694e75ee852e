import type { Id, Timestamp } from '@/api/records/common';
import type { GameRecord } from '@/api/records/content';
import type { GameKey } from '@/api/records/games';
import type { SportTypes } from '@/constants/SharedConstants';
import { ModelMap } from '@/models/base/ModelMap';
import { GameModel } from './GameModel';
import { gameKeyOf } from './gameKeyOf';
import { SlowmodeStore } from './SlowmodeStore';

/** Every game that the client has heard of, as one shared model. Games are numbered within their sport. */
class GameStoreClass {
  private readonly map = new ModelMap<GameRecord, GameModel>(gameKeyOf);

  AddGames({ games }: { games: readonly GameRecord[] | null | undefined }) {
    this.map.add(games ?? [], (record) => new GameModel(record));
  }

  GetGame(game: GameKey): GameModel | null {
    return this.map.get(gameKeyOf(game));
  }

  /** Whether the user sees the game late. Delays are stored on the device and games are not: a new one counts alone. */
  GetIsDelayed({ sport, gameId }: { sport: SportTypes; gameId?: Id | null }): boolean {
    if (!gameId || !SlowmodeStore.GetSlowmodeSeconds({ sport, gameId })) return false;
    return this.GetGame({ sport, gameId })?.isSlowmode ?? SlowmodeStore.GetIsNew();
  }

  /** The instant of the game that the user is shown; null when it is the present. Moves on every second. */
  GetShownInstant(game: { sport: SportTypes; gameId?: Id | null }): Timestamp | null {
    const { sport, gameId } = game;
    return gameId && this.GetIsDelayed(game) ? SlowmodeStore.GetShownInstant({ sport, gameId }) : null;
  }

  /** Whether what happened at that time, or at an unknown one, is still to come for who sees the game late. */
  GetIsAhead(game: { sport: SportTypes; gameId?: Id | null }, time?: Timestamp | null): boolean {
    if (!time) return this.GetIsDelayed(game);
    const shownInstant = this.GetShownInstant(game);
    return shownInstant !== null && Date.parse(time) >= Date.parse(shownInstant);
  }

  /** The games that the user sees late, whether they are loaded or not: of one sport, or of all. */
  GetDelayed(sport?: SportTypes): GameKey[] {
    return SlowmodeStore.GetGames(sport).filter((game) => this.GetIsDelayed(game));
  }

  /** Whether something of that time, or of an unknown one, may tell of a game that the user sees late. */
  GetMayTellAhead(sport?: SportTypes, time?: Timestamp | null): boolean {
    return this.GetDelayed(sport).some((game) => this.GetIsAhead(game, time));
  }

  /** Whether a game of the sport may be over without the user having seen its end. */
  HasHiddenEnd(sport: SportTypes): boolean {
    return this.GetDelayed(sport).some((game) => this.GetGame(game)?.hasHiddenEnd ?? true);
  }
}

export const GameStore = new GameStoreClass();
