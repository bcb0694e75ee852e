/*
 * Registers the routes that search for people and that change what the signed-in person has set.
 * Changes to the user record go through accounts.change with the session, while the push token and
 * the time segments are written straight onto the account. The PUT routes answer with plain
 * success, except the one for privacy, which returns the merged settings.
 */
import { pick, pickBy } from 'es-toolkit';
import type { SuccessAnswer } from '../../src/api/records/common';
import type {
  FantasyScoringSetting,
  PrivacySettings,
  ThemeInfo,
  UserRecord,
} from '../../src/api/records/users';
import { SportTypes, UserPrivacySettingTypes, VisibilityTypes } from '../../src/constants/SharedConstants';
import { listOf } from '../listOf';
import { mayWrite } from '../messages/privacy';
import type { Route } from '../server/Route';
import type { World } from '../World';

/** Finding people, and the signed-in person's settings. */
export function userRoutes(route: Route, world: World): void {
  const { accounts } = world;

  for (const path of ['search', 'searchmentions']) {
    route(`GET /users/${path}`, ({ query, viewer }): { users: UserRecord[] } => {
      if (query.type !== 'messages') return { users: accounts.search(query.query) };
      // Without a viewer the filter turns down every person, so a search for somebody to write to
      // needs a sign-in.
      const found = accounts.search(
        query.query,
        (other) => viewer !== undefined && mayWrite(world, viewer, other),
      );
      // Chats know people by their user names.
      return { users: found.map(({ name, ...user }) => user) };
    });
  }

  route('PUT /usertheme', ({ session, account, body }): SuccessAnswer => {
    // Picking the three keys keeps anything else in the body out of the stored record.
    const themeInfo = pick(body<ThemeInfo>(), ['theme', 'themeColor', 'customThemeColorHex']);
    // The colour is kept twice, on the record itself and inside themeInfo, so both have to change
    // together. The spread carries the other entries of additionalInfo over.
    accounts.change(session, {
      themeColor: themeInfo.themeColor,
      additionalInfo: { ...account.user.additionalInfo, themeInfo },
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
    // A body without a token clears the one that was held.
    account.pushToken = body<{ pushToken: string }>().pushToken ?? null;
    return { success: true };
  });

  route('PUT /timesegments', ({ account, body }): SuccessAnswer => {
    // The body brings an increase, not a total: 3 held and 2 sent make 5.
    account.timeSegments += body<{ timeSegments: number }>().timeSegments ?? 0;
    return { success: true };
  });

  route('PUT /usersportpriority', ({ session, body }): SuccessAnswer => {
    const sportPriority = listOf(body<{ sportPriority: SportTypes[] }>().sportPriority);
    accounts.change(session, { sportPriority });
    return { success: true };
  });

  route('PUT /userprivacysettings', ({ session, account, body }): { privacySettings: PrivacySettings } => {
    // Keeps a pair only if both the type and the visibility are own keys of their enums. A name
    // that objects inherit, such as toString, therefore does not pass.
    const chosen = pickBy(
      body<PrivacySettings>(),
      (visibility, type) =>
        Object.hasOwn(UserPrivacySettingTypes, type) && Object.hasOwn(VisibilityTypes, String(visibility)),
    );
    // The chosen values come last and win, and types that were not sent or were dropped keep their
    // setting.
    const privacySettings = { ...account.user.privacySettings, ...chosen };
    accounts.change(session, { privacySettings });
    return { privacySettings };
  });
}
