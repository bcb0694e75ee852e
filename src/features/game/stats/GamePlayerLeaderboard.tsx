import type { Id } from '@/api/records/common';
import type { GamePageProps } from '@/features/game/GamePageProps';
import { standInTab } from '@/ui/tabs/standInTab';
import type { GameStatsManager } from './GameStatsManager';

interface GamePlayerLeaderboardProps extends GamePageProps {
  gameStatsManager: GameStatsManager | null;
  onViewInTracker: (playerId: Id) => void;
}

export const GamePlayerLeaderboard = standInTab<GamePlayerLeaderboardProps>('GamePlayerLeaderboard');
