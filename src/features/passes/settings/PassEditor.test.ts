/*
 * Runs PassEditor against spied Api calls, with each case choosing how the server answers. The
 * cases centre on refused and lost answers, and check that the pass, the toasts and the callback
 * end up matching what the server really holds.
 */
import { Api } from '@/api/Api';
import { RequestError } from '@/api/RequestError';
import type { PassInfo } from '@/api/records/passes';
import { SportTypes } from '@/constants/SharedConstants';
import { ToastStore } from '@/core/stores/ToastStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { PassEditor } from './PassEditor';

const pass = { id: 5, entity: { id: 7, sport: SportTypes.NBA }, userAvatar: 'mine' };
/**
 * A new editor for each test, since the editor keeps the changed pass.
 */
const editorOf = () => new PassEditor({ pass, info: {} as PassInfo });

afterEach(() => jest.restoreAllMocks());

// The pass starts with the switch off, so the first tap asks for on and the second for off. With
// [true, false] the server accepts on and refuses off, so it ends on.
test.each([
  ['both fail', [false, false], false],
  ['the second fails', [true, false], true],
  ['both go through', [true, true], false],
])('two quick taps on a switch end on what the server has when %s', async (_, outcomes, isPrivate) => {
  const update = jest.spyOn(Api.UserPass, 'UpdatePassPrivate');
  // Answers queue up in call order, the first one going to the first tap.
  for (const success of outcomes) update.mockResolvedValueOnce({ success });
  const editor = editorOf();
  await Promise.all([editor.toggle('isPrivate'), editor.toggle('isPrivate')]);
  expect(Boolean(editor.pass.isPrivate)).toBe(isPrivate);
});

test('a picture whose clearing is refused stays', async () => {
  jest.spyOn(Api.UserPass, 'ClearCommentAvatar').mockResolvedValue({ success: false });
  const editor = editorOf();
  // Not awaited yet, so that the busy state can be seen while the request is under way.
  const clearing = editor.commentAvatar('clear');
  expect(editor.isBusy).toBe(true);
  await clearing;
  expect([editor.pass.userAvatar, editor.isBusy]).toEqual(['mine', false]);
});

// A 404 on the look-up proves that the pass has gone, so the callback runs. Being offline proves
// nothing, so the user gets an error toast.
test.each([
  ['gone', new RequestError(404), true],
  ['out of reach', new Error('offline'), false],
])('a resale whose answer is lost counts if the pass is gone: it is %s', async (_, error, isSold) => {
  jest.spyOn(ModalStore, 'Open').mockResolvedValue({ confirmed: true });
  jest.spyOn(Api.UserPass, 'ProcessResell').mockRejectedValue(new Error('offline'));
  jest.spyOn(Api.UserPass, 'GetUserPassById').mockRejectedValue(error);
  const toast = jest.spyOn(ToastStore, 'Error').mockImplementation();
  const onResold = jest.fn();
  await editorOf().resell(onResold);
  expect([onResold.mock.calls.length, toast.mock.calls.length]).toEqual(isSold ? [1, 0] : [0, 1]);
});

// The pass starts without an untouchable value, which counts as off. If the server then says true,
// the change was made and no toast shows; if it says false, the lost request counts as failed and
// one does.
test.each([true, false])('a lock whose answer is lost is as the server has it: %p', async (untouchable) => {
  jest.spyOn(Api.UserPass, 'ToggleUntouchable').mockRejectedValue(new TypeError('offline'));
  const answer = { pass: { ...pass, untouchable }, info: {} as PassInfo };
  jest.spyOn(Api.UserPass, 'GetUserPassById').mockResolvedValue(answer);
  const toast = jest.spyOn(ToastStore, 'Error').mockImplementation();
  const editor = editorOf();
  await editor.toggleUntouchable();
  expect([editor.pass.untouchable, toast.mock.calls.length]).toEqual([untouchable, untouchable ? 0 : 1]);
});
