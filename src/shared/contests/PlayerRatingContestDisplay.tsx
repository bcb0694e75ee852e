import type { ContestEntryInfo, ContestRankDisplay } from '@/api/records/contests';
import { standInComponent } from '@/core/standIns';

export interface PlayerRatingContestDisplayProps {
  contestInfo: ContestEntryInfo;
  isViewOnly?: boolean;
  isCondensed?: boolean;
  /** On one of the standings. */
  onPress?: (standing: Pick<ContestRankDisplay, 'zibContestType' | 'isGuillotine'>) => unknown;
}

/** Somebody's lineup in a contest, and where it stands. */
export const PlayerRatingContestDisplay = standInComponent<PlayerRatingContestDisplayProps>(
  'PlayerRatingContestDisplay',
);
