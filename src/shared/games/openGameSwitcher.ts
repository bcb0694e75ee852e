import type { GameModel } from '@/models/sports/GameModel';
import { Navigation } from '@/navigation/Navigation';
import type { GameInfo } from '@/navigation/ScreenParams';

/** Opens a game with the others of its list a swipe away. If their sports differ, it listens to the scores of all. */
export function openGameSwitcher({ id, sport, isTournament }: GameModel, list?: readonly GameInfo[]) {
  const gameInfo = { gameId: id, sport };
  const gameInfos = list ?? [gameInfo];
  const sharedSport = gameInfos.every((each) => each.sport === sport) ? sport : undefined;
  Navigation.GameSwitcher.Push({ gameInfos, gameInfo, sport: sharedSport, isTournament });
}
