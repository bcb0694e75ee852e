/*
 * Tests which options a post's menu offers to whom, and what follows a confirmed delete. The menu
 * is never drawn: a spy on `ModalStore.Open` supplies the user's answer.
 */
import { Api } from '@/api/Api';
import type { UserFlags, UserRecord } from '@/api/records/users';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { PostModel } from '@/models/fans/PostModel';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { openPostOptions } from './openPostOptions';

jest.mock('@/platform/device/secrets', () => ({ readSecret: async () => null, writeSecret: async () => {} }));

const open = jest.spyOn(ModalStore, 'Open');
const post = new PostModel({ id: 7, userId: 'author' });
const signIn = (id: string, flags: UserFlags = {}) =>
  AuthStore.Login({ info: { id, flags } as UserRecord, authInfo: { userId: id, token: 't', deviceId: 'd' } });

test.each([
  ['author', {}, () => {}, ['Copy link', 'Delete']],
  ['author', {}, undefined, ['Copy link']],
  ['reader', {}, () => {}, ['Copy link']],
  ['reader', { canDeletePosts: true }, () => {}, ['Copy link', 'Delete']],
])("a post's menu for its %s with %j", async (id, flags, onDeleted, labels) => {
  // The reset drops the previous row's calls, so that `calls[0]` below is this row's. The
  // unconfirmed answer ends the function before it copies or deletes.
  open.mockReset().mockResolvedValue({ confirmed: false });
  await signIn(id, flags);
  await openPostOptions(post, onDeleted);
  // Values and icons are ignored, but the arrays must be equally long, so an unexpected "Delete"
  // fails.
  expect(open.mock.calls[0][1]).toMatchObject({ options: labels.map((label) => ({ label })) });
});

test.each([true, false])('a post leaves its list only if the server has deleted it: %s', async (success) => {
  const toast = jest.spyOn(ToastStore, 'Error').mockReset().mockImplementation();
  const onDeleted = jest.fn();
  jest.spyOn(Api.Post, 'DeletePost').mockResolvedValue({ success });
  open.mockResolvedValue({ confirmed: true, value: 'delete' } as never);
  await openPostOptions(post, onDeleted);
  // Success means one callback and no toast; refusal means the reverse.
  expect([onDeleted.mock.calls.length, toast.mock.calls.length]).toEqual(success ? [1, 0] : [0, 1]);
});
