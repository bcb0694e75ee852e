/*
 * Draws ranked entries as player or team rows, with one type for the whole list.
 */
import type { PlayerRecord, RankedEntry, TeamRecord } from '@/api/records/stats';
import { RankingEntities } from '@/constants/SharedConstants';
import { RankedList } from '@/features/standings/RankedList';
import { StatLeaderListItem } from '@/shared/stats/StatLeaderListItem';
import type { ListOptions } from '@/ui/lists/RecyclerListView';
import { TeamStatLeaderListItem } from './TeamStatLeaderListItem';

export type StatLeaderEntry = (PlayerRecord | TeamRecord) & RankedEntry;

interface StatLeaderListProps extends ListOptions {
  items: readonly StatLeaderEntry[];
  type: RankingEntities;
}

/**
 * The rank handed to the list is rank, not pagedRank, which callers use to ask for the next page.
 */
export function StatLeaderList({ type, ...list }: StatLeaderListProps) {
  // The cast holds as long as type agrees with the request that filled items; nothing checks it at
  // run time.
  return (
    <RankedList
      {...list}
      rankOf={({ rank }) => rank}
      renderRow={(entry) =>
        type === RankingEntities.Player ? (
          <StatLeaderListItem player={entry} />
        ) : (
          <TeamStatLeaderListItem team={entry as TeamRecord & RankedEntry} />
        )
      }
    />
  );
}
