import { omit } from 'es-toolkit';
import type { Id, RefusableAnswer, SuccessAnswer } from '../../src/api/records/common';
import type {
  ActivityConnectionInfo,
  FantasyScoringSetting,
  PrivacySettings,
  SocialLinks,
  ThemeInfo,
  UserNameChangeInfo,
  UserRecord,
  UserWithSkins,
} from '../../src/api/records/users';
import { SportTypes, type UserProfileSectionTypes } from '../../src/constants/SharedConstants';
import { Records } from '../karma/Records';
import { toRichText } from '../richText';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { Skins } from './Skins';
import { Unseen } from './Unseen';

/** Fields of a user record that only its owner gets to see. */
const ownFields = [
  'privacySettings',
  'virtualCurrencyBalance',
  'featureFlags',
  'followingUpdatedAt',
] as const;

/** The signed-in person's record, and what others see of people. */
export function userRoutes(route: Route, world: World): void {
  const { accounts } = world;
  const skins = world.of(Skins);

  route(
    'GET /user',
    ({ account }): { user: UserRecord; activityConnectionInfo: ActivityConnectionInfo | null } => ({
      user: account.user,
      activityConnectionInfo: world.of(Unseen).of(account).activityConnectionInfo,
    }),
  );

  route('GET /user/:userName', ({ params: { userName } }): UserWithSkins => {
    const account = accounts.findByName(userName) ?? accounts.asked(userName);
    const user = { ...omit(account.user, ownFields), ...world.of(Records).figuresOf(account) };
    return { user, skins: skins.of(account) };
  });

  for (const path of ['search', 'searchmentions']) {
    route(`GET /users/${path}`, ({ query, viewer }): { users: UserRecord[] } => {
      const users = accounts.search(query.query);
      if (query.type !== 'messages') return { users };
      // Chats know people by their user names, and nobody writes to themselves.
      return { users: users.filter(({ id }) => id !== viewer?.user.id).map(({ name, ...user }) => user) };
    });
  }

  route('PUT /usertheme', ({ session, account, body }): SuccessAnswer => {
    accounts.change(session, {
      additionalInfo: { ...account.user.additionalInfo, themeInfo: body<ThemeInfo>() },
    });
    return { success: true };
  });

  route('GET /userfantasyscoringsettings', (): { fantasyScoringSettings: FantasyScoringSetting[] } => ({
    fantasyScoringSettings: [SportTypes.NFL, SportTypes.NCAAF].map((sport) => ({
      sport,
      label: 'Fantasy scoring',
      options: [
        { value: 'default', label: 'PPR', description: 'A point for each reception' },
        { value: 'half', label: 'Half PPR', description: 'Half a point for each reception' },
        { value: 'yards', label: 'Standard', description: 'Receptions count by their yards only' },
      ],
    })),
  }));

  route('PUT /user/pushtoken', ({ account, body }): SuccessAnswer => {
    account.pushToken = body<{ pushToken: string }>().pushToken ?? null;
    return { success: true };
  });

  route('PUT /timesegments', ({ account, body }): SuccessAnswer => {
    account.timeSegments += body<{ timeSegments: number }>().timeSegments ?? 0;
    return { success: true };
  });

  route('PUT /usersportpriority', ({ session, body }): SuccessAnswer => {
    const { sportPriority = [] } = body<{ sportPriority: SportTypes[] }>();
    accounts.change(session, { sportPriority });
    return { success: true };
  });

  route('PUT /userprofilesectionpriority', ({ session, body }): SuccessAnswer => {
    const { profileSectionPriority = [] } = body<{ profileSectionPriority: UserProfileSectionTypes[] }>();
    accounts.change(session, { profileSections: profileSectionPriority });
    return { success: true };
  });

  route('PUT /userprivacysettings', ({ session, account, body }): { privacySettings: PrivacySettings } => {
    const privacySettings = { ...account.user.privacySettings, ...body<PrivacySettings>() };
    accounts.change(session, { privacySettings });
    return { privacySettings };
  });

  route(
    'GET /user/changeusernameinfo',
    (): { info: UserNameChangeInfo } => ({
      info: { description: 'Your old username becomes free for others.' },
    }),
    { needsAuth: true },
  );

  route('POST /user/changeusername', ({ session, account, body }): RefusableAnswer => {
    const { userName = '' } = body<{ userName: string }>();
    if (!accounts.isNameFree(userName, account))
      return { success: false, message: 'Username is not available' };
    accounts.change(session, { userName });
    return { success: true, message: `You are now @${userName}` };
  });

  route('PUT /user/profile', ({ session, account, body }): UserWithSkins => {
    const { name, skinId, ...links } = body<SocialLinks & { name: string; skinId: Id }>();
    skins.changeFace(session, skinId, (face) => ({
      name: name ?? face.name,
      additionalInfo: { ...face.additionalInfo, ...links },
    }));
    return { user: account.user, skins: skins.of(account) };
  });

  route('PUT /user/bio', ({ session, account, body }): SuccessAnswer & UserWithSkins => {
    const { text, skinId } = body<{ text: string; skinId: Id }>();
    const bio = text ? toRichText(text) : undefined;
    skins.changeFace(session, skinId, ({ additionalInfo }) => ({
      additionalInfo: { ...additionalInfo, bio },
    }));
    return { success: true, user: account.user, skins: skins.of(account) };
  });
}
