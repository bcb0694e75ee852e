import { compact } from 'es-toolkit';
import { KarmaLeaderboardTypeDisplay } from '@/constants/ProfileDisplay';
import { SportTypeDisplay } from '@/constants/SportDisplay';
import { StringTools } from '@/core/tools/StringTools';
import type { FeedRowProps } from '@/ui/lists/feed/feedRowSpecs';
import { TrophyRow } from './TrophyRow';

export function LeaderboardTrophyListItem({ trophy, ...row }: FeedRowProps<'LeaderboardTrophyListItem'>) {
  const { rank, type, typeValue, sport, season } = trophy;
  const period = [KarmaLeaderboardTypeDisplay[type]?.periodLabel[0], typeValue].join('');
  const league = compact([SportTypeDisplay[sport]?.label, season]).join(' ');
  return <TrophyRow {...row} place={rank} texts={[StringTools.GetNumberWithOrdinal(rank), period, league]} />;
}
