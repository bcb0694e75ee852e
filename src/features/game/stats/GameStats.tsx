import type { GamePageProps } from '@/features/game/GamePageProps';
import { standInTab } from '@/ui/tabs/standInTab';
import type { GameStatsManager } from './GameStatsManager';

interface GameStatsProps extends GamePageProps {
  gameStatsManager: GameStatsManager | null;
}

export const GameStats = standInTab<GameStatsProps>('GameStats');
