/*
 * Tests the comment menu through `openCommentMenu`, with the modals replaced. The first table
 * checks which options each kind of user is offered, the second that group actions name the
 * comment's group and wait for the server's word, and the third what is left of a shown change
 * when its request fails. Each case runs through `open`, which signs the user in, builds comment 7
 * in group 2 and lets the menu answer with the given option.
 */
import { Api } from '@/api/Api';
import { RequestError } from '@/api/RequestError';
import type { CommentRecord } from '@/api/records/comments';
import { ActivityEntities, GroupPermissions as Bits, KivoGroupId } from '@/constants/SharedConstants';
import { ToastStore } from '@/core/stores/ToastStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { commentOf, signInAsMara } from '@/shared/comments/testing';
import type { CommentRowOptions } from './CommentRowProps';
import { openCommentMenu } from './commentMenu';

// Keeps the device's secret store out of the tests: reading finds nothing, and writing does
// nothing.
jest.mock('@/platform/device/secrets', () => ({ readSecret: async () => null, writeSecret: async () => {} }));

/**
 * Gets its answer anew in `open`, and its recorded call is where the offered options are read.
 */
const Menu = jest.fn();
/**
 * Agrees to each confirmation, so deleting and kicking go straight on to their requests.
 */
const Confirmation = async () => ({ confirmed: true });
jest.replaceProperty(ModalStore, 'Modals', { ...ModalStore.Modals, Menu, Confirmation } as never);

/**
 * Makes the signed-in user the comment's author. Without these fields the author is `theo`, as the
 * group requests expect.
 */
const own = { userId: 'mara', canEdit: true };
/**
 * A function, because one test looks at the toast after each of two requests.
 */
const toast = () => ToastStore.toasts[0];

/** She runs Kivo's own group, which must count for nothing in the comment's. */
async function open(
  permissions: number,
  fields: Partial<CommentRecord>,
  options?: Partial<CommentRowOptions>,
  value?: string,
) {
  signInAsMara([
    { id: KivoGroupId, name: 'Kivo', isAdmin: true },
    { id: 2, name: 'Night Owls', permissions },
  ]);
  const comment = commentOf(7, { groupId: 2, ...fields });
  // Without a value the menu counts as dismissed, so the first table runs no action.
  Menu.mockReset().mockResolvedValue({ confirmed: Boolean(value), value });
  // `onEdit` is given by default, as "Edit" is not offered without it.
  await openCommentMenu({ comment, entityType: ActivityEntities.Play, entityId: 1, onEdit() {}, ...options });
  return comment;
}

// The number is her permissions in group 2, and 0 is enough for an author's own options. The two
// options that everybody gets are added in the check, so each row names only the others.
test.each<[string, number, Partial<CommentRecord>, Partial<CommentRowOptions>, string]>([
  ['the author', 0, own, {}, 'Edit, Close replies, Mute replies, Delete'],
  [
    'the author, under a search answer',
    0,
    own,
    { entityType: ActivityEntities.IntelliSearch },
    'Edit, Close replies, Mute replies',
  ],
  ['a member', Bits.Comment, {}, {}, 'Report, Block'],
  [
    'the author of the thread',
    0,
    { parentCommentId: 1, pinPriority: 1 },
    { isParentCommenter: true },
    'Unpin, Report, Block',
  ],
  ['a moderator of comments', Bits.CommentModerate, {}, {}, 'Report, Block, Delete'],
  ['a moderator of people', Bits.CommunityModerate, {}, {}, 'Report, Block, Kick from group'],
  ['a moderator', Bits.Moderate, {}, {}, 'Pin, Manage member, Report, Block, Delete, Kick from group'],
])('the options of %s', async (_who, permissions, fields, options, expected) => {
  await open(permissions, fields, options);
  const labels = Menu.mock.calls[0][0].options.map(({ label }: { label: string }) => label);
  expect(labels.join(', ')).toBe(`Share, Copy text, ${expected}`);
});

test.each([
  ['kickandban', jest.spyOn(Api.Group, 'ModerateGroupMember'), 'Member kicked'],
  ['report', jest.spyOn(Api.User, 'ReportUser'), 'Reported'],
])(
  '"%s" goes to the group of the comment, and is done only if the server says so',
  async (value, request, done) => {
    // Refused first and accepted second, so that an answer without success is seen to end in the
    // error toast.
    request.mockResolvedValueOnce({ success: false }).mockResolvedValueOnce({ success: true });
    await open(Bits.Moderate, {}, {}, value);
    expect(toast().icon).toBe('close');
    await open(Bits.Moderate, {}, {}, value);
    expect(toast().message).toBe(done);
    expect(request).toHaveBeenLastCalledWith(
      expect.objectContaining({ groupId: 2, userId: 'theo', commentId: 7 }),
    );
  },
);

/**
 * Not a `RequestError`: it leaves open whether the server did what was asked.
 */
const lost = new TypeError('offline');

// The three expected values are `repliesClosed`, `isDeleted` and the toast's message. In the
// second case the request fails, but the thread read afterwards says closed, so the change stands
// and counts as a success.
test.each<[string, string, Error, Partial<CommentRecord>, [boolean, boolean, string]]>([
  [
    'replies that the server would not close are open again',
    'toggleClose',
    new RequestError(403, 'Not now'),
    {},
    [false, false, 'Not now'],
  ],
  [
    'replies are closed if only the answer was lost',
    'toggleClose',
    lost,
    { repliesClosed: true },
    [true, false, 'Comment replies closed'],
  ],
  [
    'a comment is gone if only the answer was lost, also where the server still lists it',
    'delete',
    lost,
    { deletedAt: '2025-03-01T20:00:00Z' },
    [false, true, 'Comment deleted'],
  ],
])('%s', async (_, value, error, onServer, expected) => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  jest.spyOn(Api.Comment, 'ToggleCloseReplies').mockRejectedValue(error);
  jest.spyOn(Api.Comment, 'DeletePlayComment').mockRejectedValue(error);
  // What the second look at the server finds: the comment as parent of its own thread, with no
  // replies.
  const thread = { comments: [], parentComment: commentOf(7, onServer), repliesDisabled: false };
  jest.spyOn(Api.Comment, 'GetPlayCommentReplies').mockResolvedValue(thread);
  const { repliesClosed, isDeleted } = await open(0, own, {}, value);
  expect([repliesClosed, isDeleted, toast().message]).toEqual(expected);
});
