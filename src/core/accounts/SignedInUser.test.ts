/*
 * Runs the user's record, skins, follows, groups and passes through the one `AuthStore` that these
 * tests share. A sign-in as `u1` before each test supplies the record; the calls then change it,
 * and the getters are read back at once, with no test awaiting anything. `forYouNonce` lives
 * beside the record, so its test measures from its own starting value.
 */
import type { SkinRecord, UserRecord } from '@/api/records/users';
import {
  ActivityEntities,
  FollowTypes,
  SportTypes,
  UserProfileSectionTypes,
} from '@/constants/SharedConstants';
import { AuthStore } from './AuthStore';

// Hoisted above the imports, so `AuthStore` loads with the mock although its import stands higher
// up.
jest.mock('@/platform/device/secrets');

const lakers = { entityId: 12, type: FollowTypes.Team, sport: SportTypes.NBA };

function signIn(fields: Partial<UserRecord> = {}, id = 'u1') {
  const info = { id, userName: 'Mara', name: 'Mara', avatarKey: 'face', ...fields };
  AuthStore.Login({ info, authInfo: { userId: id, deviceId: 'd', token: 't' } });
}

/**
 * The owner has to equal the signed-in id, or the selected skin would not be shown.
 */
const skin = (id: string, fields: Partial<SkinRecord> = {}): SkinRecord => ({
  id,
  skinId: id,
  userId: 'u1',
  displayInfo: { name: `Mara as ${id}` },
  ...fields,
});

beforeEach(() => signIn());

test('a new record replaces the old one, but for what the server did not send again', () => {
  signIn({ karma: 5, following: [lakers], groups: [{ id: 1, name: 'Kivo' }] });
  // `following` is listed as unsent and absent, so the old list stays. `groups` is listed too, but
  // the empty list that did arrive wins. `karma` is neither sent nor listed, so 5 falls back to 0.
  AuthStore.SetUserInfo({ id: 'u1', userName: 'mara2', groups: [], unsentKeys: ['following', 'groups'] });
  expect(AuthStore).toMatchObject({ UserName: 'mara2', Following: [lakers], Groups: [], Karma: 0 });

  AuthStore.ShallowUpdateUserInfo({ id: 'u1', karma: 6 });
  AuthStore.ShallowUpdateUserInfo({ id: 'somebody', karma: 7 });
  expect(AuthStore).toMatchObject({ UserName: 'mara2', Karma: 6, HasMultipleAccounts: false });
});

test('a changed group keeps its place', () => {
  signIn({ groups: [1, 2].map((id) => ({ id, name: `Group ${id}` })) });
  AuthStore.UpdateGroup({ groupId: '1', groupInfo: { avatar: 'new' } });
  expect(AuthStore.Groups).toMatchObject([{ id: 1, avatar: 'new' }, { id: 2 }]);
});

test('follows: the same team by number or text, of the user or of one skin', () => {
  AuthStore.AddSkin({ skin: skin('s1') });
  const { forYouNonce } = AuthStore;

  AuthStore.ToggleFollow(lakers);
  expect(AuthStore.GetIsFollowing({ ...lakers, entityId: '12' })).toBe(true);
  // `entityIds` takes the place of `entityId`, and one match is enough: '12' equals the stored 12.
  expect(AuthStore.GetIsFollowing({ ...lakers, entityId: null, entityIds: [null, 7, '12'] })).toBe(true);
  expect(AuthStore.GetIsFollowing({ ...lakers, type: FollowTypes.Player })).toBe(false);
  expect(AuthStore.GetIsFollowing({ ...lakers, skinId: 's1' })).toBe(false);

  AuthStore.ToggleFollow({ ...lakers, skinId: 's1' });
  // No such skin, so no list changes, yet the call still counts: four toggles, hence the nonce
  // plus 4.
  AuthStore.ToggleFollow({ ...lakers, skinId: 'gone' });
  AuthStore.ToggleFollow({ ...lakers, entityId: '12' });
  expect(AuthStore.Following).toEqual([]);
  expect(AuthStore.GetIsFollowing({ ...lakers, skinId: 's1' })).toBe(true);
  expect(AuthStore.forYouNonce).toBe(forYouNonce + 4);
});

test('the profile shows the selected skin, never one of another account', () => {
  const skins = { s1: skin('s1'), s2: skin('s2', { isActive: true }) };
  AuthStore.UpdateSkins({ skins, updateSelectedSkin: true });
  expect(AuthStore.SelectedSkinId).toBe('s2');
  expect(AuthStore.ProfileInfo).toMatchObject({ name: 'Mara as s2', userName: 'Mara' });
  // The skin brings no `avatarKey`, so the record's shows through, and `Info` keeps its own name.
  expect([AuthStore.Avatar, AuthStore.Info?.name]).toEqual(['u1_face', 'Mara']);

  // The user has gone back to the main profile: fetching the skins again leaves it at that.
  AuthStore.SetSelectedSkinId(null);
  AuthStore.UpdateSkins({ skins, updateSelectedSkin: true, ignoreActiveUpdate: true });
  expect(AuthStore.SelectedSkinId).toBeNull();

  AuthStore.SetSelectedSkinId('s1');
  // Reads the raw field, because the `SelectedSkinId` getter gives null for a missing skin even
  // when the selection was never dropped.
  AuthStore.UpdateSkins({ skins: {}, updateSelectedSkin: true });
  expect(AuthStore.selectedSkinId).toBeNull();

  // Selects the active s2 again, so that the next sign-in has something to clear.
  AuthStore.UpdateSkins({ skins, updateSelectedSkin: true });
  signIn({}, 'u2');
  expect(AuthStore).toMatchObject({ Skins: {}, SelectedSkinId: null, HasFetchedSkins: false });
});

test('profile sections: the ones the user has put in order come first', () => {
  const { Cards, Stats, About } = UserProfileSectionTypes;
  AuthStore.SetInfo({ profileSections: [Cards, Stats] });
  expect(AuthStore.ProfileSections.slice(0, 3)).toEqual([Cards, Stats, About]);
  expect(AuthStore.ProfileSections).toHaveLength(11);
});

test('the names and pictures that the user gave to passes', () => {
  // The team pass below reuses 23 as well; only the entity type in the key keeps the two apart.
  const pass = { entityType: ActivityEntities.Player, entityId: 23, sport: SportTypes.NBA };
  AuthStore.UpdatePass({ userPassId: 1, passInfo: { id: 1, ...pass, nickname: 'Old' } });
  AuthStore.UpdatePass({ userPassId: 1, passInfo: { nickname: 'Goat' } });
  AuthStore.UpdatePass({
    userPassId: 2,
    passInfo: { ...pass, entityType: ActivityEntities.Team, entityAvatar: 'crest' },
  });

  // Of the next season.
  AuthStore.UpdatePass({ userPassId: 3, passInfo: { id: 3, ...pass, nickname: '', entityAvatar: 'face' } });

  expect(AuthStore.Passes).toHaveLength(3);
  expect(AuthStore.GetPlayerPassEntityAvatar({ sport: SportTypes.NBA, id: 23 })).toBe('face');
  // `playerId` goes before the row's own `id`, so 23 is looked up and not 9. Pass 3 has an empty
  // nickname, so pass 1's still holds.
  expect(AuthStore.GetPlayerPassNickname({ sport: SportTypes.NBA, playerId: 23, id: 9 })).toBe('Goat');
  // For teams the order is reversed: `id` 23 goes before `teamId` 9.
  expect(AuthStore.GetTeamPassEntityAvatar({ sport: SportTypes.NBA, teamId: 9, id: 23 })).toBe('crest');
  expect(AuthStore.GetPlayerPassNickname({ sport: SportTypes.NFL, id: 23 })).toBeNull();
  expect(AuthStore.GetPlayerPassEntityAvatar(null)).toBeNull();

  AuthStore.UpdatePass({ userPassId: 3, passInfo: { nickname: 'Legend' } });
  // Pass 1 is renamed where it stands, ahead of pass 3, so the later 'Legend' still wins.
  AuthStore.UpdatePass({ userPassId: 1, passInfo: { nickname: 'Rookie' } });
  expect(AuthStore.GetPlayerPassNickname({ sport: SportTypes.NBA, id: 23 })).toBe('Legend');
});

// The rows pass `[null]`, whose hole is filtered out, and 7, which is no array at all.
test.each([[[null]], [7]])('a list of the record that arrives as %j counts as empty', (list) => {
  signIn({ passes: list, groups: list, following: list, profileSections: list } as object);
  expect([AuthStore.UserPassMap, AuthStore.GroupsById]).toEqual([{}, {}]);
  expect(AuthStore.GetIsFollowing(lakers)).toBe(false);
  expect(AuthStore.ProfileSections).not.toHaveLength(0);
});
