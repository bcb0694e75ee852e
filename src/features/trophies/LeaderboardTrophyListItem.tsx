/*
 * Turns a leaderboard trophy into a TrophyRow with its ordinal, period and league, passing the
 * remaining row props through.
 */
import { compact } from 'es-toolkit';
import { SportTypeDisplay } from '@/constants/sports/SportDisplay';
import { StringTools } from '@/core/tools/StringTools';
import { periodOf } from '@/shared/trophies/periodOf';
import type { FeedRowProps } from '@/ui/lists/feed/feedRowSpecs';
import { TrophyRow } from './TrophyRow';

export function LeaderboardTrophyListItem({ trophy, ...row }: FeedRowProps<'LeaderboardTrophyListItem'>) {
  const { rank, sport, season } = trophy;
  const period = periodOf(trophy);
  // compact drops a missing label or season, so join leaves no stray space.
  const league = compact([SportTypeDisplay[sport]?.label, season]).join(' ');
  return <TrophyRow {...row} place={rank} texts={[StringTools.GetNumberWithOrdinal(rank), period, league]} />;
}
