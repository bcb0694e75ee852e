import type { GameRecord } from '@/api/records/content';
import { GameModel } from '@/models/sports/GameModel';
import { GameStore } from '@/models/sports/GameStore';

/** The shared model follows the live game. */
export const modelOf = (game: GameRecord) =>
  GameStore.GetGame({ gameId: game.id, sport: game.sport }) ?? new GameModel(game);
