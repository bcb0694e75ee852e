/*
 * Runs CommentDraft against spied API calls and fake timers, with the real stores for account,
 * time and last comments. Each test builds a target with draftFor, drives the draft as the
 * composer would, and checks the answer of submit, the calls made and what is left in the draft.
 * The stores are shared by all tests, so beforeEach logs the same user in again, forgets the last
 * comment times and renews the mocked answers.
 */
import { runInAction } from 'mobx';
import { Api } from '@/api/Api';
import type { CommentRecord } from '@/api/records/comments';
import type { ContentDocument } from '@/api/records/documents';
import type { UserRecord } from '@/api/records/users';
import { ActivityEntities, KivoGroupId } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ProductStore } from '@/core/stores/ProductStore';
import { TimeStore } from '@/core/stores/TimeStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { CommentModel } from '@/models/fans/CommentModel';
import { CommentDraft, type DraftTarget } from './CommentDraft';

// Keeps logging in away from the device's secret storage: reads find nothing and writes are
// dropped.
jest.mock('@/platform/device/secrets', () => ({ readSecret: async () => null, writeSecret: async () => {} }));
// Slow mode and late answers are played through by moving the clock, without real waiting.
jest.useFakeTimers();

const group = { id: 7, name: 'Night Owls' };
const content: ContentDocument = { nodes: [] };
/**
 * Only the fields these tests need; the cast covers the rest of the record.
 */
const record = (id: number) => ({ id, content }) as CommentRecord;

const add = jest.spyOn(Api.Comment, 'AddPlayComment');
const edit = jest.spyOn(Api.Comment, 'EditComment');
const getText = jest.spyOn(Api.Content, 'GetTextFromContent');
const toast = jest.spyOn(ToastStore, 'Error');

/**
 * The defaults describe a target that may be written to, with group and groupId agreeing. The
 * given fields come last and override them, so a test names only what differs.
 */
function draftFor(fields: Partial<DraftTarget> = {}, text = '') {
  const open = { group, groupId: group.id, canComment: true, canReply: true, onCommentAdded: jest.fn() };
  const target: DraftTarget = { entityType: ActivityEntities.Play, entityId: 1, ...open, ...fields };
  const draft = new CommentDraft(() => target);
  // Goes through type, as a key press does, so the text also counts as the user's own change.
  draft.type(text);
  return { draft, target };
}

/** As a row's menu does it. */
function startEdit(draft: CommentDraft, id: number) {
  const comment = new CommentModel(record(id));
  // Not awaited here: the row is marked while its text is still loading, which lets tests check
  // that a failed or overtaken edit removes the mark.
  const started = draft.startEdit(comment);
  comment.onEdit();
  return { comment, started };
}

beforeEach(async () => {
  // Lets timers due within 100 ms, left over from the test before, run out first.
  await jest.advanceTimersByTimeAsync(100);
  // The karma of 30 is what the thresholds in the placeholder table are measured against.
  AuthStore.Login({
    info: { id: 'mara', karma: 30 } as UserRecord,
    authInfo: { userId: 'mara', token: 't', deviceId: 'd' },
  });
  runInAction(() => {
    // Otherwise a comment sent in one test would hold slow mode over the next, since the times are
    // kept by group.
    ProductStore.lastCommentsAt = {};
  });
  TimeStore.Refresh();
  // The reset also drops one-time answers that a test queued but did not use up.
  add.mockReset().mockResolvedValue(record(100));
  edit.mockReset().mockResolvedValue(record(1));
  getText.mockReset().mockResolvedValue('old words');
  toast.mockReset().mockImplementation();
});

/**
 * Both thresholds lie above the user's 30, so comments and replies are locked alike, each with its
 * own number.
 */
const strict = { ...group, karma: 1500, replyKarma: 50 };

// The last column says whether sending is refused too. In the last row a karma of 30 meets a
// threshold of 30 and unlocks, as only less than the threshold locks; its name is cut after 16
// characters, at the H of Heroes.
test.each<[Partial<DraftTarget>, string, boolean]>([
  [{ group: null }, 'Select a group above', true],
  [{ canComment: false, canReply: false }, '🔒 View-only', true],
  [{ canComment: false }, '🔒 Reply-only', true],
  [{ canComment: false, commentId: 1 }, 'Reply...', false],
  [{ canReply: false, commentId: 1 }, '🔒 Comment-only', true],
  [{ group: strict }, '🔒 Unlocks at 1.5k karma', true],
  [{ group: strict, commentId: 1 }, '🔒 Unlocks at 50 karma', true],
  [{ group: { ...strict, isAdmin: true } }, 'To Night Owls...', false],
  [{ group: { id: 7, name: 'Fourth Quarter Heroes', karma: 30 } }, 'To Fourth Quarter H...', false],
])('%j reads "%s"', async (fields, placeholder, isLocked) => {
  const { draft } = draftFor(fields, 'hello');
  expect(draft.placeholder).toBe(placeholder);
  expect(await draft.submit()).toBe(!isLocked);
});

// Only a comment in the KivoGroupId group raises the count on the content's model; one in group 7
// is added without it.
test.each([
  [KivoGroupId, 1],
  [group.id, 0],
])('a comment in group %s is sent once, and raises the count by %s', async (groupId, rise) => {
  const IncrementCommentCount = jest.fn();
  const { draft, target } = draftFor({ groupId, content: { IncrementCommentCount } }, ' hello\n');
  // The first call sets isSendingComment before it awaits anything, so the second, made in the
  // same tick, is turned away with false.
  const sends = [draft.submit(), draft.submit()];
  expect(target.onCommentAdded).not.toHaveBeenCalled();

  expect(await Promise.all(sends)).toEqual([true, false]);
  // The surrounding blanks of " hello\n" are gone from what is sent.
  expect(add.mock.calls).toEqual([[expect.objectContaining({ text: 'hello', groupId })]]);
  expect(target.onCommentAdded).toHaveBeenCalledWith(expect.objectContaining({ id: 100, justCreated: true }));
  expect(IncrementCommentCount).toHaveBeenCalledTimes(rise);
  expect(draft.text).toBe('');
});

test("a reply goes to the parent's group, and keeps its text and target until it is through", async () => {
  const { draft } = draftFor({ commentId: 1, parentCommentGroupId: 9 }, 'agreed');
  draft.replyTo(new CommentModel(record(2)));
  // Fails the first attempt only; the next one gets the default answer again.
  add.mockRejectedValueOnce(new Error('Offline'));
  expect(await draft.submit()).toBe(false);
  expect(toast).toHaveBeenCalledTimes(1);

  await draft.submit();
  draft.type('and');
  await draft.submit();
  // The failed attempt counts as a call, hence two equal rows. Success clears the reply target, so
  // the third falls back from comment 2 to the thread's parent, 1.
  expect(add.mock.calls.map(([sent]) => [sent.text, sent.groupId, sent.parentCommentId])).toEqual([
    ['agreed', 9, 2],
    ['agreed', 9, 2],
    ['and', 9, 1],
  ]);
});

test('slow mode counts down in the whole group, but spares replies and edits', async () => {
  const slow = { group: { ...group, slowmode: 30 } };
  // This send stamps the time for group 7, which the drafts below share although they are separate
  // objects.
  await draftFor(slow, 'first').draft.submit();
  const { draft } = draftFor({ ...slow, entityId: 2 }, 'second');
  // Another entity but the same group: no second has passed, so the full 30 remain.
  expect(draft.slowmodeSeconds).toBe(30);
  expect(draftFor({ ...slow, commentId: 1 }).draft.slowmodeSeconds).toBe(0);
  const editing = draftFor(slow).draft;
  await startEdit(editing, 1).started;
  // Goes through although the group's wait has not ended, because a draft with an editingComment
  // has no slow mode.
  expect(await editing.submit()).toBe(true);

  jest.advanceTimersByTime(29_000);
  // 30 - 29 leaves 1 second, and any remainder above 0 refuses the send.
  expect([draft.slowmodeSeconds, await draft.submit()]).toEqual([1, false]);
  jest.advanceTimersByTime(1000);
  expect(await draft.submit()).toBe(true);
});

test('a text that was not sent is there again for its author, in the same place and group', async () => {
  const { draft } = draftFor({}, 'half a thought');
  draft.close();
  // Builds a fresh draft for the place and asks what was left there, as a newly opened composer
  // does.
  const found = (fields: Partial<DraftTarget> = {}) => draftFor(fields).draft.resume().text;
  // Group, entity and thread are each part of the place, so changing one of them finds nothing.
  expect([found({ groupId: 8 }), found({ entityId: 2 }), found({ commentId: 1 })]).toEqual(['', '', '']);
  expect(found()).toBe('half a thought');
  AuthStore.Login({
    info: { id: 'ines' } as UserRecord,
    authInfo: { userId: 'ines', token: 't', deviceId: 'd' },
  });
  // Same place, but another user is logged in: the text belongs to its author.
  expect(found()).toBe('');
});

describe('an edit', () => {
  test('is never sent empty, outlasts a failure, and ends when it is through', async () => {
    const { draft, target } = draftFor();
    const { comment, started } = startEdit(draft, 1);
    await started;
    expect(draft.text).toBe('old words');
    // A blank counts as empty once trimmed, so the edit is refused before any request.
    draft.type(' ');
    expect(await draft.submit()).toBe(false);

    draft.type('new words');
    edit.mockRejectedValueOnce(new Error('Offline'));
    await draft.submit();
    // A failure leaves text, target and row mark standing, which makes the second submit a plain
    // repeat.
    expect([draft.text, draft.editingComment, comment.isInEditMode]).toEqual(['new words', comment, true]);

    await draft.submit();
    expect([draft.text, draft.editingComment, comment.isInEditMode]).toEqual(['', null, false]);
    expect(comment.numEdits).toBe(1);
    // An edited comment is already in the list, so it is not announced as a new one.
    expect(target.onCommentAdded).not.toHaveBeenCalled();
  });

  test('of a text that ends in an emoji goes on behind it', async () => {
    // Without the added space the cursor would stand in the emoji's name, and it would be looked
    // up again.
    getText.mockResolvedValue('old :dub');
    const { draft } = draftFor();
    await startEdit(draft, 1).started;
    expect(draft.text).toBe('old :dub ');
  });

  test('is left behind only if it has changed anything', async () => {
    for (const [typed, kept] of [
      ['old words', ''],
      ['new words', 'new words'],
    ]) {
      // Both rounds use the same place. The unchanged round goes first and must leave nothing for
      // its own check.
      const { draft } = draftFor({ entityId: 3 });
      await startEdit(draft, 1).started;
      draft.type(typed);
      draft.close();
      expect(draftFor({ entityId: 3 }).draft.resume().text).toBe(kept);
    }
  });

  // A failed request is reported by one toast; an empty text is a valid answer and gives none.
  // Both end the edit in the same way.
  test.each([
    ['cannot be loaded', () => Promise.reject(new Error('Offline')), 1],
    ['is empty', async () => '', 0],
  ])('whose text %s leaves no mark on the row, and the draft alone', async (_, answer, toasts) => {
    const { draft } = draftFor({}, 'a draft');
    getText.mockImplementation(answer);
    const { comment, started } = startEdit(draft, 1);
    await started;
    expect([draft.text, draft.editingComment, comment.isInEditMode]).toEqual(['a draft', null, false]);
    expect(toast).toHaveBeenCalledTimes(toasts);
  });

  test('gives way to the one asked for last, in whatever order the texts arrive', async () => {
    const { draft } = draftFor();
    const first = startEdit(draft, 1);
    await first.started;
    // Only the second edit gets this slow answer; the third gets the default at once and is in
    // place when the late words arrive.
    getText.mockReturnValueOnce(new Promise((resolve) => setTimeout(resolve, 500, 'late words')));
    const [second, third] = [startEdit(draft, 2), startEdit(draft, 3)];
    await jest.advanceTimersByTimeAsync(500);
    // The third takes the mark off the first when it replaces it; the second, finding itself
    // overtaken, clears its own.
    expect([first, second, third].map(({ comment }) => comment.isInEditMode)).toEqual([false, false, true]);
    expect([draft.text, draft.editingComment?.id]).toEqual(['old words', 3]);
  });

  test('that begins during a send is not wiped by its end', async () => {
    const { draft } = draftFor({}, 'hello');
    add.mockReturnValue(new Promise((resolve) => setTimeout(resolve, 500, record(100))));
    void draft.submit();
    // The text arrives at once but is held back until the send is over, because the end of a send
    // clears text and target. Put in earlier, the edit would be wiped at 500 ms.
    startEdit(draft, 1);
    await jest.advanceTimersByTimeAsync(500);
    expect([draft.text, draft.editingComment?.id]).toEqual(['old words', 1]);
  });
});
