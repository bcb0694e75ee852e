/*
 * Submits real `GroupForm` objects over stubbed requests and looks at what reaches the server, the
 * user's groups and the toasts. The cases are a double submit with a picture, a private group
 * without a code, and a change of account while the request is under way.
 */
import { Api } from '@/api/Api';
import { MediaServiceApi } from '@/api/MediaServiceApi';
import type { UserRecord } from '@/api/records/users';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { signInAsMara } from '@/shared/comments/testing';
import { GroupForm } from './GroupForm';

jest.mock('@/platform/device/secrets', () => ({ readSecret: async () => null, writeSecret: async () => {} }));
jest.mock('@/shared/images/pickImage', () => ({ pickImage: async () => ({ path: 'picked' }) }));

const create = jest.spyOn(Api.Group, 'CreateGroup');
const upload = jest.spyOn(MediaServiceApi.User, 'UploadGroupAvatar');
/**
 * Stubbed so that no toast is really added, while its message can still be read.
 */
const toast = jest.spyOn(ToastStore, 'Add').mockImplementation();

function filledIn(settings?: Parameters<GroupForm['set']>[0]) {
  const form = new GroupForm();
  form.set({ name: 'Tuesday Five', ...settings });
  return form;
}

beforeEach(() => {
  // Clears the recorded calls but keeps the implementations, so the toast stays stubbed.
  jest.clearAllMocks();
  signInAsMara([]);
  create.mockResolvedValue({ groupId: 7, groups: [{ id: 7, name: 'Tuesday Five' }] });
});

// A failed upload does not undo the group: it is created without an avatar, and the toast says so.
test.each([
  ['Group created', async () => ({ avatar: 'key' }), 'key'],
  ['Please try adding an image later', () => Promise.reject(new Error('offline')), undefined],
])('with a picture the group is created once, and it says "%s"', async (message, answer, avatar) => {
  upload.mockImplementation(answer);
  const form = filledIn();
  await form.pickAvatar();
  // Both calls start before either has finished; the second gives null instead of creating another
  // group.
  expect(await Promise.all([form.submit(), form.submit()])).toMatchObject([{ groupId: 7 }, null]);
  expect(AuthStore.Groups).toEqual([{ id: 7, name: 'Tuesday Five', avatar }]);
  expect(toast).toHaveBeenLastCalledWith(expect.objectContaining({ message }));
});

test('a private group is not sent without a code', async () => {
  expect(await filledIn({ isPublic: false }).submit()).toBeNull();
  expect(create).not.toHaveBeenCalled();
});

test('an answer that comes after a change of account goes to the one that asked', async () => {
  // Not awaited yet, so that the login below happens while the request is open.
  const submitted = filledIn().submit();
  AuthStore.Login({
    info: { id: 'theo', userName: 'theo' } as UserRecord,
    authInfo: { userId: 'theo', token: 't', deviceId: 'd' },
  });
  await submitted;
  // The new group must not turn up among the groups of 'theo', who did not ask for it.
  expect([AuthStore.UserId, AuthStore.Groups]).toEqual(['theo', []]);
});
