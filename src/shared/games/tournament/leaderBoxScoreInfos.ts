import type { TournamentLeader } from '@/api/records/gameDetails';
import type { PlayerBoxScoreInfo } from '@/navigation/ScreenParams';

/** The leaders as pages to swipe through: those that have a box score. */
export const leaderBoxScoreInfos = (leaders?: readonly TournamentLeader[] | null) =>
  leaders?.filter((leader): leader is TournamentLeader & PlayerBoxScoreInfo =>
    Boolean(leader.playerBoxScoreId),
  ) ?? [];
