/*
 * Lists the trackers of one sport page by page. A paged list, made once per mount, does the
 * requests and holds the items and the loading state; the component follows it, draws what it
 * holds, and hands the same list to the control for further pages.
 */
import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { Api } from '@/api/Api';
import type { StatTrackerGroupRecord } from '@/api/records/stats';
import type { SportTypes } from '@/constants/SharedConstants';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { HomeStore } from '@/core/stores/HomeStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Loaded } from '@/ui/feedback/Loaded';
import { NextPages } from '@/ui/lists/NextPages';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import { StatTrackerGroupItem } from './cards/StatTrackerGroupItem';
import { pageStyle } from './pageStyle';

const groupsOf = (sport: SportTypes) =>
  new PagedList({
    // The creation time of the last tracker held is the cursor for the next page. With nothing
    // held yet it is null, which sets no bound.
    request: ({ last }: Cursor<StatTrackerGroupRecord>) =>
      Api.Player.GetAllStatTrackerGroups({ sport, before: last?.createdAt ?? null }),
    itemsOf: ({ statTrackerGroups }) => statTrackerGroups,
  });

/** All the user's trackers of a sport, the latest first. */
export const StatTrackerAllGroupsScreen = observer(function StatTrackerAllGroupsScreen({
  route,
}: ScreenProps<'StatTrackerAllGroups'>) {
  // The initialiser runs on the first render alone, so a later change of the home sport or of the
  // params leaves this list as it is.
  const [list] = useState(() => groupsOf(route.params?.sport ?? HomeStore.Sport));
  // What `Follow` returns becomes the effect's cleanup.
  useEffect(() => list.Follow(), [list]);
  return (
    <ScreenScrollView contentContainerStyle={pageStyle}>
      <Loaded load={list}>
        {() => (
          <>
            {list.IsEmpty && <EmptyState />}
            {list.Items.map((group) => (
              <StatTrackerGroupItem key={group.id} statTrackerGroup={group} />
            ))}
            <NextPages list={list} />
          </>
        )}
      </Loaded>
    </ScreenScrollView>
  );
});
