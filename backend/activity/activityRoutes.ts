import type { FastifyInstance } from 'fastify';
import { accountOf } from '../server/createRestServer';
import { announcements, notifications } from './seedAnnouncements';

const pageSize = 20;

/** What is new for a person, and marking it as seen. */
export function activityRoutes(app: FastifyInstance): void {
  app.get<{ Querystring: { before?: string } }>('/activity', async (request) => {
    const { user, unseen, activities } = accountOf(request);
    const { before } = request.query;
    return {
      activities: activities.filter(({ id }) => !before || id < Number(before)).slice(0, pageSize),
      notifications: before ? [] : notifications,
      announcements: before ? [] : announcements,
      activityInfo: unseen.activity,
      userId: user.id,
    };
  });

  app.get('/announcements', async () => ({ announcements, notifications: [] }));

  app.get('/notifications', async () => ({ announcements: [], notifications }));

  app.delete<{ Params: { activityId: string } }>('/activity/:activityId', async (request) => {
    const account = accountOf(request);
    account.activities = account.activities.filter(({ id }) => id !== Number(request.params.activityId));
    return { success: true };
  });

  app.put('/activity/clearinfo', async (request) => {
    accountOf(request).unseen.activity = null;
    return { success: true };
  });

  app.put('/connections/clearfriendrequestinfo', async (request) => {
    accountOf(request).unseen.connections = null;
    return { success: true };
  });

  app.put<{ Params: { channelId: string } }>('/messages/channels/:channelId/seen', async (request) => {
    delete accountOf(request).unseen.channels[request.params.channelId];
    return { success: true };
  });

  app.put('/messages/channelrequestsseen', async (request) => {
    accountOf(request).unseen.messageRequests = null;
    return { success: true };
  });

  app.put('/messages/markallasread', async (request) => {
    Object.assign(accountOf(request).unseen, { channels: {}, messageRequests: null });
    return { success: true };
  });

  app.get('/groupunseeninfo', async ({ session }) => ({
    groupUnseenInfo: session?.account.unseen.groups ?? {},
    groups: session?.account.user.groups ?? [],
    groupKeys: null,
  }));

  app.put('/groupunseeninfo', async (request) => {
    accountOf(request).unseen.groups = {};
    return { success: true };
  });

  app.get('/groups', async (request) => ({ groups: accountOf(request).user.groups }));
}
