import type { FastifyInstance } from 'fastify';
import type { SportTypes } from '../../src/constants/SharedConstants';
import type { Account, ThemeInfo, User } from '../records';
import { toRichText } from '../richText';
import { accountOf, type Session, sessionOf } from '../server/createRestServer';
import { Refusal } from '../server/Refusal';
import type { World } from '../World';
import { skinMap } from './skinRoutes';

/** Fields of a user record that only its owner gets to see. */
const ownFields = [
  'privacySettings',
  'virtualCurrencyBalance',
  'featureFlags',
  'followingUpdatedAt',
] as const;

/** The signed-in person's record, and what others see of people. */
export function userRoutes(app: FastifyInstance, world: World): void {
  const { accounts } = world;

  app.get('/user', async (request) => {
    const { user, unseen } = accountOf(request);
    return { user, activityConnectionInfo: unseen.connections };
  });

  app.get<{ Params: { userName: string } }>('/user/:userName', async ({ params }) => {
    const account = accounts.findByName(params.userName) ?? accounts.get(params.userName);
    if (!account) throw new Refusal(404, `There is nobody called ${params.userName}`);
    return { user: publicRecord(account), skins: skinMap(account) };
  });

  app.put<{ Body: ThemeInfo }>('/usertheme', async (request) => {
    const session = sessionOf(request);
    const additionalInfo = { ...session.account.user.additionalInfo, themeInfo: request.body };
    world.changeUser(session, { additionalInfo });
    return { success: true };
  });

  app.put<{ Body: { pushToken?: string } }>('/user/pushtoken', async (request) => {
    accountOf(request).pushToken = request.body.pushToken ?? null;
    return { success: true };
  });

  app.put<{ Body: { timeSegments?: number } }>('/timesegments', async (request) => {
    accountOf(request).timeSegments += request.body.timeSegments ?? 0;
    return { success: true };
  });

  app.put<{ Body: { sportPriority?: SportTypes[] } }>('/usersportpriority', async (request) => {
    world.changeUser(sessionOf(request), { sportPriority: request.body.sportPriority ?? [] });
    return { success: true };
  });

  app.put<{ Body: { profileSectionPriority?: string[] } }>('/userprofilesectionpriority', async (request) => {
    world.changeUser(sessionOf(request), { profileSections: request.body.profileSectionPriority ?? [] });
    return { success: true };
  });

  app.put<{ Body: Record<string, string> }>('/userprivacysettings', async (request) => {
    const session = sessionOf(request);
    const privacySettings = { ...session.account.user.privacySettings, ...request.body };
    world.changeUser(session, { privacySettings });
    return { privacySettings };
  });

  app.get('/user/changeusernameinfo', async (request) => {
    accountOf(request);
    return { info: { canChange: true, message: null } };
  });

  app.post<{ Body: { userName?: string } }>('/user/changeusername', async (request) => {
    const session = sessionOf(request);
    const { userName = '' } = request.body;
    if (!accounts.isNameFree(userName, session.account))
      return { success: false, message: 'Username is not available' };
    world.changeUser(session, { userName });
    return { success: true, message: `You are now @${userName}` };
  });

  app.put<{ Body: { name?: string; skinId?: number } & Record<string, unknown> }>(
    '/user/profile',
    async (request) => {
      const { name, skinId, ...links } = request.body;
      return edit(sessionOf(request), skinId, (info) => ({
        name: name ?? info.name,
        additionalInfo: { ...info.additionalInfo, ...links },
      }));
    },
  );

  app.put<{ Body: { text?: string; skinId?: number } }>('/user/bio', async (request) => {
    const { text, skinId } = request.body;
    const bio = text ? toRichText(text) : undefined;
    const answer = edit(sessionOf(request), skinId, ({ additionalInfo }) => ({
      additionalInfo: { ...additionalInfo, bio },
    }));
    return { success: true, ...answer };
  });

  /** Changes the face that the person has chosen: a skin, or the profile itself. */
  function edit(
    session: Session,
    skinId: number | undefined,
    change: (info: Partial<User>) => Partial<User>,
  ) {
    const { account } = session;
    const skin = account.skins.find(({ id }) => id === skinId);
    if (skin) Object.assign(skin.displayInfo, change(skin.displayInfo));
    else world.changeUser(session, change(account.user));
    return { user: account.user, skins: skinMap(account) };
  }
}

export function publicRecord({ user }: Account): Partial<User> {
  const shown: Partial<User> = { ...user };
  for (const field of ownFields) delete shown[field];
  return shown;
}
