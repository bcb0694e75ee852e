import { useState } from 'react';
import type { SeasonStatsInfo } from '@/api/records/stats';
import type { SeasonStatsFields } from '@/ui/lists/feed/FeedItem';

/** The stats as ranked within the chosen conference, and what `SeasonStatsHeader` needs to choose another. */
export function useConference<Info extends SeasonStatsInfo>(card: SeasonStatsFields<Info>) {
  const [chosen, onConferenceChange] = useState<string | null>(null);
  const entries = card.statsInfoByConference ?? [];
  return {
    statsInfo: entries.find(({ conference }) => conference === chosen)?.statsInfo ?? card.statsInfo,
    conferences: entries.map(({ conference }) => conference),
    onConferenceChange,
  };
}
