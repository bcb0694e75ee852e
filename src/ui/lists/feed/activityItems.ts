/*
 * Turns activity records into feed rows, with a header for each stretch of time. `activityItems`
 * puts the announcement and notification sections first and the dated rows after them;
 * `userFeedItems` groups a profile's entries under the same headers. Both leave the grouping to
 * `withHeaders`, which adds a header whenever the stretch changes from one entry to the next. The
 * entries must therefore come in order of time: out of order, a header would appear twice, and
 * with the same id, since its text is its id.
 */
import dayjs from 'dayjs';
import type { ActivityRecord } from '@/api/records/activity';
import type { Timestamp } from '@/api/records/common';
import type { UserFeedItem } from '@/api/records/users';
import { ActivityTypes } from '@/constants/SharedConstants';
import { TimeStore } from '@/core/stores/TimeStore';
import { ShareableScreens } from '@/navigation/ScreenNames';
import type { FeedItem } from './FeedItem';
import { emptyRow, withHeaders } from './rowGroups';

/** The stretch of time that something is listed under. */
export function activityHeader(timestamp: Timestamp) {
  const { Now, Yesterday, LastWeek, LastMonth } = TimeStore;
  // The first match wins, so the order matters: a time from today also lies in this week and this
  // month, but must be listed under 'Today'.
  const stretches = [
    ['Today', Now, 'day'],
    ['Yesterday', Yesterday, 'day'],
    ['This Week', Now, 'week'],
    ['Last Week', LastWeek, 'week'],
    ['This Month', Now, 'month'],
    ['Last Month', LastMonth, 'month'],
  ] as const;
  const time = dayjs(timestamp);
  return stretches.find(([, within, unit]) => time.isSame(within, unit))?.[0] ?? 'Earlier';
}

const headerRow = (header: string): FeedItem<'ActivityHeader'> => ({
  type: 'ActivityHeader',
  id: header,
  header,
});

/** An activity that is bumped keeps its id, and must be drawn again. */
export const activityRow = (activity: ActivityRecord): FeedItem<'Activity'> => ({
  type: 'Activity',
  id: activity.id,
  value: activity.bumpedAt,
  activity,
});

const sections = {
  announcement: { header: 'Announcements', buttonText: 'View all', type: ActivityTypes.Announcement },
  notification: { header: 'Notifications', buttonText: 'View more', type: ActivityTypes.Notification },
};

/**
 * The ids carry the section's name, such as `announcement_12` for activity 12, so that a record
 * that also stands among the dated rows does not share an id with its row there.
 */
function section(name: keyof typeof sections, activities: readonly ActivityRecord[]): FeedItem[] {
  if (activities.length === 0) return [];
  const { header, buttonText, type } = sections[name];
  return [
    {
      ...headerRow(header),
      id: `${name}sheader`,
      buttonText,
      rightButtonIcon: 'caretRight',
      screen: ShareableScreens.MoreActivity,
      screenProps: { type },
    },
    ...activities.map((activity) => ({ ...activityRow(activity), id: `${name}_${activity.id}` })),
  ];
}

interface ActivityLists {
  /** Newest `bumpedAt` first. */
  activities?: readonly ActivityRecord[] | null;
  announcements: readonly ActivityRecord[];
  notifications: readonly ActivityRecord[];
}

export function activityItems({ activities, announcements, notifications }: ActivityLists): FeedItem[] {
  // Null, undefined and an empty list all give the one empty row, which still stands below any
  // sections.
  const rows = activities?.length
    ? withHeaders(activities, {
        groupOf: ({ bumpedAt }) => activityHeader(bumpedAt),
        headerOf: headerRow,
        rowOf: activityRow,
      })
    : [
        emptyRow({
          displayIcon: 'heart',
          displayPhrase: 'Your mentions, replies, and other activity will be here',
        }),
      ];
  return [...section('announcement', announcements), ...section('notification', notifications), ...rows];
}

/** For the list on a profile, which draws its entries itself. Newest first. */
export function userFeedItems(options: { items?: readonly UserFeedItem[] | null; isLoading?: boolean }) {
  const { items, isLoading } = options;
  // While loading there are no rows at all, so that the empty state does not show before the
  // entries are known.
  if (!items?.length) return isLoading ? [] : [emptyRow()];
  return withHeaders(items, {
    groupOf: ({ createdAt }) => activityHeader(createdAt),
    headerOf: headerRow,
    rowOf: (item) => ({ type: item.type, id: item.id, item }),
  });
}
