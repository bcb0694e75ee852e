/*
 * Checks how a comment changes on the client: votes and karma, downvotes, replies, edits and
 * deletion, and which comment of a loaded thread is marked as new. Cases start from a small record
 * with overridden fields, and those about unsaved changes hold on to what `showVote` or
 * `showChange` returns, so that another change can come in before `end(true)` settles the first.
 */
import type { CommentRecord } from '@/api/records/comments';
import type { ContentDocument } from '@/api/records/documents';
import { CommentKarmaTypes, MaxCommentDepth } from '@/constants/SharedConstants';
import { CommentModel } from './CommentModel';
import { CommentTools } from './CommentTools';

const { Upvote, Downvote } = CommentKarmaTypes;

const saying = (text: string): ContentDocument => ({
  nodes: [{ type: 'Paragraph', children: [{ type: 'Text', text }] }],
});

const record = (fields: Partial<CommentRecord> = {}): CommentRecord => ({
  id: 1,
  userId: 'u1',
  user: { id: 'u1', userName: 'ana' },
  content: saying('What a game'),
  createdAt: '2025-11-27T20:00:00.000Z',
  depth: 0,
  ...fields,
});

// Columns: name, karma sent, earlier vote, votes cast in order, karma expected. Taking back a
// super-upvote costs one point, 3 + 5 - 1 = 7. A downvote at 0 stays at 0, so the upvote after it
// gives 0 + 5 = 5.
test.each<[string, number, CommentKarmaTypes | null, { type: CommentKarmaTypes; amount?: number }[], number]>(
  [
    ['an upvote', 3, null, [{ type: Upvote }], 4],
    ['a super-upvote taken back', 3, null, [{ type: Upvote, amount: 5 }, { type: Downvote }], 7],
    ['a downvote at 0, then an upvote', 0, null, [{ type: Downvote }, { type: Upvote, amount: 5 }], 5],
    ['a vote cast before', 3, Upvote, [{ type: Upvote }], 3],
    ['a downvote', 3, Upvote, [{ type: Downvote }], 2],
  ],
)('karma after %s', (_, karma, vote, votes, expected) => {
  const upvotes = vote ? [{ commentId: 1, type: vote }] : [];
  const comment = new CommentModel(record({ karma }), upvotes);
  // Each vote is settled at once, so the next one counts from its result.
  for (const each of votes) comment.toggleKarma(each);
  expect(comment).toMatchObject({
    karma: expected,
    originalKarma: karma,
    karmaUsageType: votes.at(-1)?.type,
  });
});

it('shows the live karma after a vote, also where others have brought it back to what it was', () => {
  const comment = new CommentModel(record({ karma: 5 }));
  const shown = comment.showVote({ type: Upvote });
  expect(comment.karma).toBe(6);
  // The karma is 5 again, as before the vote, but the update counter has moved from 0 to 1.
  // Without that counter the vote would be added once more and show 6.
  comment.setKarma(5);
  shown.end(true);
  expect(comment.karma).toBe(5);
});

it('keeps a downvote off that was taken back while it was being saved', () => {
  const comment = new CommentModel(record());
  const shown = comment.showChange(() => ({ isDownvoted: true }));
  // This reads the shown value, true, and so sets false on top of the change that is still open.
  // Ending the older change afterwards must not bring true back.
  comment.toggleDownvote();
  expect(comment.isDownvoted).toBe(false);
  shown.end(true);
  expect(comment.isDownvoted).toBe(false);
});

it('hands replies below the deepest level on, and adopts them when nobody is above', () => {
  const thread = new CommentModel(record({ replyCount: 9 }));
  const deepest = new CommentModel(record({ id: 2, depth: MaxCommentDepth }));
  const orphan = new CommentModel(record({ id: 3, depth: MaxCommentDepth }));
  // This reply has no number, so the thread's count stays 9 until reply 10 is handed up to it.
  thread.addReply({ reply: deepest });
  const [first, second] = [10, 11].map((id) => new CommentModel(record({ id, replyNum: id })));
  deepest.addReply({ reply: first });
  // Just as deep, but with no parent to hand the reply to, so it keeps the reply and takes 11 as
  // its count.
  orphan.addReply({ reply: second });
  expect([first.topLevelId, thread.replyCount, deepest.replyCount]).toEqual([1, 10, 0]);
  expect([second.topLevelId, orphan.replyCount]).toEqual([3, 11]);
});

it('counts edits and empties itself when deleted', () => {
  const comment = new CommentModel(record());
  // Only opens edit mode; the count rises in `edit`, from a missing number to 1.
  comment.onEdit();
  comment.edit(saying('What a match'));
  expect(comment).toMatchObject({ numEdits: 1, isInEditMode: false, content: saying('What a match') });
  comment.delete();
  expect(comment).toMatchObject({ content: null, isDeleted: true });
});

// Columns: name, comment asked for, parent's id, ids in the answer, expected marks. Every record
// arrives marked as new, so the last column tells which marks survive: only that of reply 5, where
// the parent is known and the answer does not begin with it.
test.each<[string, number | string, number | null, number[], boolean[]]>([
  ['its first comment', 1, 1, [5, 6], [false, false]],
  ['a reply', 5, 1, [5, 6], [true, false]],
  ['the first comment, by its text', '1', 1, [5, 6], [false, false]],
  ['a reply of an answer that begins with the first comment', 5, 1, [1, 5], [false, false]],
  ['a reply of an unknown thread', 5, null, [5, 6], [false, false]],
])('a thread opened for %s', (_, commentId, parentId, ids, isNew) => {
  const { comments, parentComment } = CommentTools.GetCommentResponse({
    commentId,
    comments: ids.map((id) => record({ id, isNew: true })),
    parentComment: parentId === null ? null : record({ id: parentId }),
  });
  expect(comments.map((comment) => comment.isNew)).toEqual(isNew);
  expect(parentComment?.id ?? null).toBe(parentId);
});
