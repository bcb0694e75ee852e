/*
 * Builds the pages, threads and unseen marks that one person or guest gets from the stored
 * comments. `page`, `thread` and `unseenGroups` draw on `listed`, which drops deleted comments and
 * asks `follows` about the rest. What `page` and `thread` choose goes through `answer`, which adds
 * the reader's own votes. What was seen is kept in `LastSeen`, not in the Reader: `page` writes
 * it, `unseenGroups` compares with it, and `thread` leaves it alone.
 */
import { orderBy, partition } from 'es-toolkit';
import type { CommentRecord, CommentUpvoteRecord } from '../../src/api/records/comments';
import type { GroupUnseenInfo } from '../../src/api/records/groups';
import { CommentViews } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { PerAccount } from '../accounts/PerAccount';
import { mayRead } from '../groups/rights';
import { flairOf } from '../passes/flairOf';
import { Conduct } from '../users/Conduct';
import type { World } from '../World';
import { type Comment, Comments } from './Comments';
import { periodOf, type Subject, subjectKey } from './Subject';
import { Votes } from './Votes';

/** What a page or a connection asks for, as it comes. */
type Query = Partial<Record<string, string>>;

export interface CommentPage {
  comments: CommentRecord[];
  upvotes: CommentUpvoteRecord[];
}

/**
 * `parentComment` is null when the thread is gone or the reader may not read its group. `upvotes`
 * covers the parent as well as the replies.
 */
export interface ThreadPage extends CommentPage {
  parentComment: CommentRecord | null;
}

const pageSize = 20;

/** By subject and group: the last comment that was there when the person looked. */
class LastSeen extends PerAccount<Map<string, number>> {
  constructor() {
    super(() => new Map());
  }
}

/** The comments as one person, or a guest, gets to see them. */
export class Reader {
  private readonly world: World;
  private readonly account: Account | undefined;
  private readonly comments: Comments;

  constructor(world: World, account: Account | null | undefined) {
    this.world = world;
    this.account = account ?? undefined;
    this.comments = world.of(Comments);
  }

  /** Whether a comment belongs under the list or thread that `query` names. Pages and the live channel both ask. */
  follows(
    subject: Subject,
    comment: Pick<Comment, 'groupId' | 'userId'> & Partial<Comment>,
    query: Query,
  ): boolean {
    if (!mayRead(this.account, comment.groupId)) return false;
    if (this.account && this.world.of(Conduct).hasBlocked(this.account, comment.userId)) return false;
    if (this.world.of(Conduct).isHiddenFrom(this.account, this.world.accounts.get(comment.userId)))
      return false;
    // A thread query is decided here, so section and period do not count for it. Both sides are
    // traced to the leading comment: asked for reply 12 under 7, comment 7 and its replies match.
    if (query.commentId) {
      const asked = this.comments.find(subject, Number(query.commentId));
      return (
        asked !== undefined && this.comments.parentOf(asked).id === (comment.parentCommentId ?? comment.id)
      );
    }
    if (query.sectionGroupId && comment.groupId !== Number(query.sectionGroupId)) return false;
    return !periodOf(query.period) || comment.period === periodOf(query.period);
  }

  /** Top-level comments: the pinned ones, then the newest or those with most karma. */
  page(subject: Subject, query: Query): CommentPage {
    const listed = this.listed(subject, query);
    // Done before paging, so replies and comments beyond this page count as seen too.
    this.markSeen(subject, listed);
    const [pinned, others] = partition(
      listed.filter(({ parentCommentId }) => !parentCommentId),
      ({ pinPriority }) => Boolean(pinPriority),
    );
    const { before, beforeValue, view } = query;
    const isTop = view === CommentViews.Top;
    // Under Top with a `beforeValue` of 5, karma 4 follows whatever its age, and karma 5 only if
    // it is older than `before`. `createdAt` is an ISO string, so comparing text compares time.
    const isBehindCursor = ({ karma, createdAt }: Comment) =>
      !before || (isTop && karma !== Number(beforeValue) ? karma < Number(beforeValue) : createdAt < before);
    // The single 'desc' serves both keys, as es-toolkit reuses the last order given.
    const rest = orderBy(others.filter(isBehindCursor), isTop ? ['karma', 'createdAt'] : ['createdAt'], [
      'desc',
    ]);
    // Pinned ones come on the first page only, on top of the 20.
    return this.answer([...(before ? [] : byPin(pinned)), ...rest.slice(0, pageSize)]);
  }

  /** A thread, newest reply first. Asked for a reply, it is the thread of that reply, led by it. */
  thread(subject: Subject, commentId: string, { before, limit = '10' }: Query): ThreadPage {
    const asked = this.comments.find(subject, Number(commentId));
    const parent = asked && this.comments.parentOf(asked);
    if (!parent || parent.deletedAt || !mayRead(this.account, parent.groupId)) {
      return { parentComment: null, comments: [], upvotes: [] };
    }
    const replies = this.listed(subject, { commentId }).filter((comment) => comment !== parent);
    const [leading, others] = partition(replies, (reply) => reply === asked || Boolean(reply.pinPriority));
    // The cursor here is an id, not a time as in `page`. The list is in order of adding, so
    // reversing it puts the newest first.
    const rest = others.filter(({ id }) => !before || id < Number(before)).toReversed();
    // The sort is stable: the asked reply moves to the front, and the pinned ones behind it keep
    // their order.
    const first = before ? [] : orderBy(byPin(leading), [(reply) => Number(reply === asked)], ['desc']);
    const { comments, upvotes } = this.answer([parent, ...first, ...rest.slice(0, Number(limit))]);
    return { parentComment: comments[0], comments: comments.slice(1), upvotes };
  }

  /** The groups in which others have written since the person last looked. */
  unseenGroups(subject: Subject): GroupUnseenInfo {
    if (!this.account) return {};
    const seen = this.world.of(LastSeen).of(this.account);
    const unseen = this.listed(subject, {}).filter(
      ({ id, userId, groupId }) =>
        userId !== this.account?.user.id && id > (seen.get(seenKey(subject, groupId)) ?? 0),
    );
    return Object.fromEntries(unseen.map(({ groupId }) => [groupId, true]));
  }

  /**
   * Returns a copy, so these personal fields do not end up in the stored comment. For a guest
   * `canEdit` is false and `isDownvoted` undefined.
   */
  recordOf(comment: Comment): CommentRecord {
    const isDownvoted = this.account && this.world.of(Votes).hasThumbedDown(this.account, comment);
    const flair = flairOf(this.world, comment.userId, this.comments.subjectOf(comment));
    return { ...comment, ...flair, canEdit: comment.userId === this.account?.user.id, isDownvoted };
  }

  private listed(subject: Subject, query: Query): Comment[] {
    return this.comments.of(subject).filter((each) => !each.deletedAt && this.follows(subject, each, query));
  }

  private markSeen(subject: Subject, comments: Comment[]): void {
    const seen = this.account && this.world.of(LastSeen).of(this.account);
    // Later ids overwrite earlier ones, so the last listed comment of each group stays.
    for (const { id, groupId } of comments) seen?.set(seenKey(subject, groupId), id);
  }

  private answer(comments: Comment[]): CommentPage {
    return {
      comments: comments.map((comment) => this.recordOf(comment)),
      upvotes: this.account ? this.world.of(Votes).upvotesOf(this.account, comments) : [],
    };
  }
}

const byPin = (comments: Comment[]) => orderBy(comments, [({ pinPriority }) => pinPriority ?? 0], ['desc']);

const seenKey = (subject: Subject, groupId: number) => `${subjectKey(subject)} ${groupId}`;
