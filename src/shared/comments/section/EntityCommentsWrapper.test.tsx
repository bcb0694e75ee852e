import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { Api } from '@/api/Api';
import { ActivityEntities, GameStatuses, KivoGroupId, SportTypes } from '@/constants/SharedConstants';
import { GameStore } from '@/models/sports/GameStore';
import { PlayStore } from '@/models/sports/PlayStore';
import { SlowmodeStore } from '@/models/sports/SlowmodeStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { commentOf, recordOf, signInAsMara } from '@/shared/comments/testing';
import { EntityCommentsWrapper } from './EntityCommentsWrapper';
import type { EntityCommentsWrapperProps } from './EntityCommentsWrapperProps';

jest.mock('@/platform/device/secrets', () => ({ readSecret: async () => null, writeSecret: async () => {} }));
/**
 * Jest lifts jest.mock calls above the other code and lets their factories use outer variables
 * only if the name begins with "mock". One listener is kept per event, so a later registration
 * replaces the earlier.
 */
const mockListeners = new Map<string, (data: object) => void>();
jest.mock('socket.io-client', () => ({
  io: () => {
    const on = (event: string, listener: (data: object) => void) => mockListeners.set(event, listener);
    // A property that is not among the known ones reads as a function that does nothing, so the
    // socket's other methods can be called without a stub for each.
    const ignoring = (known: object) =>
      new Proxy(known, { get: (_, key) => Reflect.get(known, key) ?? (() => {}) });
    return ignoring({ on, io: ignoring({ opts: {} }) });
  },
}));
jest.useFakeTimers();

const getGroups = jest.spyOn(Api.Group, 'GetGroupUnseenInfo');
const getComments = jest.spyOn(Api.Comment, 'GetComments');
const getReplies = jest.spyOn(Api.Comment, 'GetPlayCommentReplies');
const CommentReply = jest.fn();
jest.replaceProperty(ModalStore, 'Modals', { ...ModalStore.Modals, CommentReply });

/**
 * The async form lets promises resolve between timers, and act applies the renders that follow
 * before the test reads the page.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(50));
const push = (event: string, data: object) => act(() => mockListeners.get(event)?.(data));
const shown = () => document.body.textContent;

async function press(name: string) {
  fireEvent.click(screen.getByRole('button', { name }));
  await settle();
}

/**
 * Two waits, as the list is held back until the groups have loaded: the first is for the groups,
 * the second for what the list then starts.
 */
async function open(props?: Partial<EntityCommentsWrapperProps>) {
  const content = { commentCount: 0, IncrementCommentCount() {} };
  render(
    <EntityCommentsWrapper entityType={ActivityEntities.Play} entityId={1} content={content} {...props} />,
  );
  await settle();
  await settle();
}

// Clearing the mocks forgets their calls but not their answers, so the default answers are given
// anew for tests that follow one with its own.
beforeEach(async () => {
  jest.clearAllMocks();
  await settle();
  signInAsMara([KivoGroupId, 2].map((id) => ({ id, name: `Group ${id}`, permissions: 3 })));
  getGroups.mockResolvedValue({ groupUnseenInfo: {}, groupKeys: [], groups: [] });
  getComments.mockResolvedValue({ comments: [commentOf(1, { groupId: 2 })], disclaimer: undefined });
  getReplies.mockResolvedValue({ comments: [], parentComment: commentOf(1), repliesDisabled: false });
});

test('a failed load never reads as an empty list, and each step can be tried again', async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  // Each request fails once, so the page needs two retries: one for the groups, then one for the
  // comments.
  getGroups.mockRejectedValueOnce(new Error('offline'));
  getComments.mockRejectedValueOnce(new Error('offline'));
  await open();
  await press('Try again');
  await settle();
  expect(shown()).not.toContain('No comments');

  // A comment that arrives while the list has failed must not become the point to load from: the
  // retry still asks from the start, and comment 9 then stands above comment 1.
  push('CommentAdded', { comment: recordOf(9) });
  await press('Try again');
  expect(getComments).toHaveBeenLastCalledWith(expect.objectContaining({ before: undefined, start: 0 }));
  expect(shown()).toMatch(/text 9.*text 1/);
});

test('the echo of her own comment is left out, and a reply is counted and read in the group of its parent', async () => {
  await open();
  push('CommentAdded', { comment: recordOf(2, { userId: 'mara' }) });
  // This reply adds no row, but its replyNum of 4 is what the parent's button then shows. It
  // carries Kivo's group while its parent is in group 2, and the thread has to open in group 2.
  push('CommentAdded', { comment: recordOf(3, { userId: 'mara', parentCommentId: 1, replyNum: 4 }) });
  expect(screen.getAllByRole('article')).toHaveLength(1);

  await press('view 4 replies');
  expect(CommentReply).toHaveBeenCalledWith(expect.objectContaining({ commentId: 1, groupId: 2 }));
});

test('who sees a game late reads what others say of it as late, and her own words at once', async () => {
  const [sport, gameId] = [SportTypes.NBA, 9];
  const ago = (seconds: number) => ({ createdAt: new Date(Date.now() - 1000 * seconds).toISOString() });
  GameStore.AddGames({ games: [{ id: gameId, sport, status: GameStatuses.InProgress }] });
  SlowmodeStore.SetSlowmode({ day: 'today', gameId, sport, seconds: 60 });
  // With a delay of 60 seconds, comment 1 at 90 seconds is due and comment 2 at 10 is not. Comment
  // 3 is only 5 seconds old but mara's own, so it shows.
  getComments.mockResolvedValue({
    comments: [commentOf(3, { ...ago(5), userId: 'mara' }), commentOf(2, ago(10)), commentOf(1, ago(90))],
    disclaimer: undefined,
  });
  await open({ entityType: ActivityEntities.Game, entityId: gameId, sport });
  push('CommentAdded', { comment: recordOf(4, ago(0)) });
  const texts = () =>
    shown()
      ?.match(/text \d/g)
      ?.join();
  expect(texts()).toBe('text 3,text 1');
  // After 65 more seconds comment 2 is about 75 seconds old and the pushed comment 4 about 65, so
  // both are past the delay.
  await act(() => jest.advanceTimersByTimeAsync(65_000));
  expect(texts()).toBe('text 4,text 3,text 2,text 1');

  cleanup();
  // The ages count from the faked clock, which has moved on by now, so the parent is again 90
  // seconds old and the reply 10.
  const parentComment = commentOf(1, ago(90));
  getReplies.mockResolvedValue({ comments: [commentOf(2, ago(10))], parentComment, repliesDisabled: false });
  await open({ commentId: 1, content: undefined });
  const isToCome = () => [texts(), shown()?.includes('Comments show here once your delay has passed')];
  expect(isToCome()).toEqual(['text 1', true]);
  // The thread was opened on play 1 without content. Its reply is held back both before the store
  // ties that play to the game and after.
  PlayStore.Process({ registrationId: 1, items: [{ id: 1, sport, gameId }] });
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(isToCome()).toEqual(['text 1', true]);
  act(() => SlowmodeStore.SetSlowmode({ day: 'today', gameId, sport }));
});

test("a thread follows its parent's karma, and ends when that is deleted", async () => {
  // The id is given as a string and the events below carry a number: both must mean the same
  // comment.
  await open({ commentId: '1' });
  push('CommentKarmaUpdated', { karma: [{ commentId: 1, karma: 12 }] });
  expect(screen.queryByRole('button', { name: 'Upvote, 12' })).not.toBeNull();
  expect(screen.queryByRole('textbox')).not.toBeNull();

  push('CommentDeleted', { commentId: 1 });
  // An exact match on the whole text, so neither the old comment nor anything of the composer may
  // remain.
  expect(shown()).toBe('Original comment has been deleted');
  expect(screen.queryByRole('textbox')).toBeNull();
});

// Each row gives the notice, the props that differ and the part of the answer that differs. Group
// 9 is not among mara's groups; the other rows depend on what the server says of the parent.
test.each([
  ['Not a member of this group', { groupId: 9 }, {}],
  ['Comment not found', {}, { parentComment: null }],
  ['Replies to this comment are closed', {}, { parentComment: commentOf(1, { repliesClosed: true }) }],
  ['Replies limited to friends of @theo', {}, { repliesDisabled: true }],
])('a thread that says "%s" takes no reply', async (text, props, answer) => {
  getReplies.mockResolvedValue({
    comments: [],
    parentComment: commentOf(1),
    repliesDisabled: false,
    ...answer,
  });
  await open({ commentId: 1, ...props });
  expect(shown()).toContain(text);
  expect(screen.queryByRole('textbox')).toBeNull();
});
