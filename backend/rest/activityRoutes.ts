/*
 * Tells a person what is new for them and clears it once they have looked. All of it lives in the
 * `unseen` object of the account, which the PUT routes change in place and the GET routes read.
 * `/groupunseeninfo` can also be read without a session and then answers with empty values.
 */
import type { FastifyInstance } from 'fastify';
import { accountOf } from './createRestServer';

/** What is new for a person, and marking it as seen. */
export function activityRoutes(app: FastifyInstance): void {
  app.get('/activity', async (request) => {
    const { user, unseen } = accountOf(request);
    return {
      activities: [],
      notifications: [],
      announcements: [],
      activityInfo: unseen.activity,
      userId: user.id,
    };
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
    // Deleting a key that isn't there does nothing, so marking a channel as seen twice succeeds
    // both times.
    delete accountOf(request).unseen.channels[request.params.channelId];
    return { success: true };
  });

  app.put('/messages/channelrequestsseen', async (request) => {
    accountOf(request).unseen.messageRequests = null;
    return { success: true };
  });

  app.put('/messages/markallasread', async (request) => {
    // Replaces these two fields only. Activity, connections, groups and cards stay unseen.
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
