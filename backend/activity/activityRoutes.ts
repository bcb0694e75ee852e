/*
 * Answers requests for activity and for the two kinds of notices, and changes what is unseen or
 * kept. A person's activities and unseen count come from the world's stores, while notices are the
 * same for everybody. The activity page previews a few notices, and two further routes page
 * through the longer lists.
 */
import type { ActivityInfo, ActivityRecord } from '../../src/api/records/activity';
import type { SuccessAnswer } from '../../src/api/records/common';
import { pageAfter } from '../paging';
import type { Route } from '../server/Route';
import { Unseen } from '../users/Unseen';
import type { World } from '../World';
import { Activities } from './Activities';
import { announcements, notificationsOf } from './seedAnnouncements';

interface Notices {
  notifications: ActivityRecord[];
  announcements: ActivityRecord[];
}

interface ActivityPage extends Notices {
  activities: ActivityRecord[];
  activityInfo: ActivityInfo | null;
  userId: string;
}

/** What is new for a person, and marking it as seen. */
export function activityRoutes(route: Route, world: World): void {
  const activities = world.of(Activities);
  const unseen = world.of(Unseen);

  // A request with `before` asks for an older page, so the notices are left empty there and do not
  // repeat on each page. Reading does not reset activityInfo; that takes the clearinfo request.
  route(
    'GET /activity',
    ({ account, query: { before } }): ActivityPage => ({
      activities: activities.page(account, before),
      notifications: before ? [] : notificationsOf(world).slice(0, 2),
      announcements: before ? [] : announcements.slice(0, 1),
      activityInfo: unseen.of(account).activityInfo,
      userId: account.user.id,
    }),
  );

  // ISO strings in UTC compare in time order. The strict comparison keeps the last announcement of
  // one page off the next: six give four, then two.
  route(
    'GET /announcements',
    ({ query: { before } }): Pick<Notices, 'announcements'> => ({
      announcements: announcements.filter(({ bumpedAt }) => !before || bumpedAt < before).slice(0, 4),
    }),
  );

  route(
    'GET /notifications',
    ({ query }): Pick<Notices, 'notifications'> => ({
      notifications: pageAfter(notificationsOf(world), query.before, 8),
    }),
  );

  route('DELETE /activity/:activityId', ({ account, params }): SuccessAnswer => {
    activities.delete(account, Number(params.activityId));
    return { success: true };
  });

  route(
    'PUT /activity/clearinfo',
    ({ account }): SuccessAnswer => unseen.set(account, { activityInfo: null }),
  );
}
