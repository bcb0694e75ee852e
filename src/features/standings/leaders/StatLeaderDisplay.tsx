/*
 * Pages through the leaders for one fixed set of filters and draws them with StatLeaderList. The
 * type chooses between the player and the team request, whose answers hold their rows under
 * different names.
 */
import { useState } from 'react';
import { Api } from '@/api/Api';
import { RankingEntities } from '@/constants/SharedConstants';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { PagedListView } from '@/ui/lists/PagedListView';
import { type StatLeaderEntry, StatLeaderList } from './StatLeaderList';

type StatLeaderDisplayProps = Parameters<typeof Api.Player.GetStatLeaders>[0] & { type: RankingEntities };

/** The leaders under one set of filters: key it by them. */
export function StatLeaderDisplay({ type, ...filters }: StatLeaderDisplayProps) {
  // The initializer runs for the first render of a mount, so the list keeps its pages across
  // renders, but also the filters it started with.
  const [leaders] = useState(
    () =>
      new PagedList({
        request: async ({ last }: Cursor<StatLeaderEntry>): Promise<StatLeaderEntry[]> => {
          // On the first page there is no last entry, so before is undefined.
          const args = { ...filters, before: last?.pagedRank };
          return type === RankingEntities.Player
            ? (await Api.Player.GetStatLeaders(args)).players
            : (await Api.Team.GetStatLeaders(args)).teams;
        },
        itemsOf: (entries) => entries,
      }),
  );
  return (
    <PagedListView list={leaders} canRefresh={false}>
      {(items, options) => <StatLeaderList {...options} items={items} type={type} />}
    </PagedListView>
  );
}
