/*
 * Pages through a single type of activity, chosen by the route. listOf sets how a page is
 * requested and unpacked, and the view turns the records into feed rows.
 */
import { useState } from 'react';
import { Api } from '@/api/Api';
import type { ActivityRecord } from '@/api/records/activity';
import { ActivityTypes } from '@/constants/SharedConstants';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { activityRow } from '@/ui/lists/feed/activityItems';
import { Feed } from '@/ui/lists/feed/Feed';
import { PagedListView } from '@/ui/lists/PagedListView';

const listOf = (type: ActivityTypes) =>
  new PagedList({
    // Announcements continue from the last one's time, notifications from the offset.
    request: ({ last, offset }: Cursor<ActivityRecord>) =>
      Api.Activity.GetMoreActivity({
        type,
        before: type === ActivityTypes.Announcement ? last?.bumpedAt : offset,
      }),
    itemsOf: ({ announcements, notifications }) => announcements ?? notifications,
  });

/** All announcements, or all notifications. */
export function MoreActivityScreen({ route }: ScreenProps<'MoreActivity'>) {
  // The initializer runs once; a list built on each render would lose its loaded pages.
  const [list] = useState(() => listOf(route.params?.type ?? ActivityTypes.Announcement));
  return (
    <PagedListView list={list} canRefresh={false}>
      {(activity, options) => <Feed {...options} items={activity.map(activityRow)} />}
    </PagedListView>
  );
}
