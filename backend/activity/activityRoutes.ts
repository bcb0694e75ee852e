import type { ActivityInfo, ActivityRecord } from '../../src/api/records/activity';
import type { SuccessAnswer } from '../../src/api/records/common';
import type { Route } from '../server/Route';
import { Unseen } from '../users/Unseen';
import type { World } from '../World';
import { Activities } from './Activities';
import { announcements, notifications } from './seedAnnouncements';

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

  route(
    'GET /activity',
    ({ account, query: { before } }): ActivityPage => ({
      activities: activities.page(account, before),
      notifications: before ? [] : notifications,
      announcements: before ? [] : announcements,
      activityInfo: unseen.of(account).activityInfo,
      userId: account.user.id,
    }),
  );

  route('GET /announcements', (): Notices => ({ announcements, notifications: [] }));

  route('GET /notifications', (): Notices => ({ announcements: [], notifications }));

  route('DELETE /activity/:activityId', ({ account, params }): SuccessAnswer => {
    activities.delete(account, Number(params.activityId));
    return { success: true };
  });

  route(
    'PUT /activity/clearinfo',
    ({ account }): SuccessAnswer => unseen.set(account, { activityInfo: null }),
  );
}
