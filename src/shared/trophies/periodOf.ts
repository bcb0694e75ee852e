import type { LeaderboardTrophyRecord } from '@/api/records/achievements';
import { KarmaLeaderboardTypeDisplay } from '@/constants/ProfileDisplay';

/** "W12" for the twelfth week. */
export const periodOf = ({ type, typeValue }: LeaderboardTrophyRecord) =>
  [KarmaLeaderboardTypeDisplay[type]?.periodLabel[0], typeValue].join('');
