/*
 * Types the props of a score card and has standInComponent build the component from its name; only
 * the sport is required, and the card may be null.
 */
import type { Id } from '@/api/records/common';
import type { ScoreCardRecord } from '@/api/records/scoreCards';
import type { SportTypes } from '@/constants/SharedConstants';
import { standInComponent } from '@/core/standIns';

interface GamePlayerScoreCardProps {
  scoreCard?: ScoreCardRecord | null;
  sport: SportTypes;
  gameId?: Id;
  playerId?: Id;
  mode?: string;
  isLoading?: boolean;
}

export const GamePlayerScoreCard = standInComponent<GamePlayerScoreCardProps>('GamePlayerScoreCard');
