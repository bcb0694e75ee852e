import type { Id, OptionRecord } from '@/api/records/common';
import type { GamePageProps } from '@/features/game/GamePageProps';
import { standInTab } from '@/ui/tabs/standInTab';
import type { GameStatsManager } from './GameStatsManager';

interface GameTeamStatsProps extends GamePageProps {
  gameStatsManager: GameStatsManager | null;
  teamId: Id | null;
  categoryTabs?: readonly OptionRecord[];
}

export const GameTeamStats = standInTab<GameTeamStatsProps>('GameTeamStats');
