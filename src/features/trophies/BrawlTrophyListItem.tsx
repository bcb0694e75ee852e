/*
 * Renders a brawl trophy from the feed as a TrophyRow, giving the rank both as place and as an
 * ordinal text.
 */
import { compact } from 'es-toolkit';
import { StringTools } from '@/core/tools/StringTools';
import type { FeedRowProps } from '@/ui/lists/feed/feedRowSpecs';
import { TrophyRow } from './TrophyRow';

export function BrawlTrophyListItem({ trophy, ...row }: FeedRowProps<'BrawlTrophyListItem'>) {
  const { rank, awayTeam, homeTeam, label } = trophy;
  // An absent or empty label is dropped before joining, so no comma trails the teams.
  const brawl = compact([`${awayTeam.key} @ ${homeTeam.key}`, label]).join(', ');
  return <TrophyRow {...row} place={rank} texts={[StringTools.GetNumberWithOrdinal(rank), brawl]} />;
}
