import type {
  CommentRecord,
  CommentUpvoteRecord,
  CommentVersionRecord,
} from '../../src/api/records/comments';
import type { ContentDocument } from '../../src/api/records/documents';
import { CommentKarmaTypes, CommentViews, KivoGroupId } from '../../src/constants/SharedConstants';
import { type Account, briefRecord } from '../accounts/Account';
import { PerAccount } from '../accounts/PerAccount';
import { seedUsers } from '../accounts/seedUsers';
import { Random } from '../Random';
import { toRichText } from '../richText';
import { Refusal } from '../server/Refusal';
import type { World } from '../World';
import { type Subject, subjectKey } from './Subject';
import { remarks } from './seedRemarks';

export interface Comment extends CommentRecord {
  id: number;
  parentCommentId: number | null;
  content: ContentDocument | null;
  karma: number;
}

export interface Page {
  view?: string;
  groupId?: number;
  before?: string;
  start?: number;
}

const pageSize = 20;
const minuteMs = 60_000;

/** Every comment there is. A subject that nobody has asked about yet gets a few from the people of the seed. */
export class Comments {
  private readonly world: World;
  private readonly bySubject = new Map<string, Comment[]>();
  private readonly votes = new PerAccount(() => new Map<number, CommentKarmaTypes>());
  private readonly versions = new Map<number, CommentVersionRecord[]>();
  private lastId = 0;

  constructor(world: World) {
    this.world = world;
  }

  /** Top-level comments: the newest first, or those with most karma. */
  page(subject: Subject, { view, groupId, before, start = 0 }: Page): Comment[] {
    const comments = this.of(subject).filter(
      (comment) => comment.parentCommentId === null && (!groupId || comment.groupId === groupId),
    );
    if (view === CommentViews.Top) {
      return comments.sort((a, b) => b.karma - a.karma || b.id - a.id).slice(start, start + pageSize);
    }
    const older = before ? comments.filter(({ createdAt }) => createdAt < before) : comments;
    return older.sort((a, b) => b.createdAt.localeCompare(a.createdAt) || b.id - a.id).slice(0, pageSize);
  }

  /** A comment's thread, newest reply first. Asked for a reply, it is the thread of that reply, led by it. */
  replies(subject: Subject, commentId: number, before: number, limit: number) {
    const asked = this.get(subject, commentId);
    const parentComment = this.get(subject, asked.parentCommentId ?? asked.id);
    const thread = this.of(subject)
      .filter(({ parentCommentId, id }) => parentCommentId === parentComment.id && (!before || id < before))
      .sort((a, b) => b.id - a.id);
    if (!before && asked !== parentComment) thread.unshift(...thread.splice(thread.indexOf(asked), 1));
    return { parentComment, comments: thread.slice(0, limit) };
  }

  add(
    subject: Subject,
    account: Account,
    { text = '', groupId = KivoGroupId, parentCommentId = null, period = null }: Partial<NewComment>,
  ): Comment {
    if (!text.trim()) throw new Refusal(400, 'Write something first.');
    const answered = parentCommentId === null ? null : this.get(subject, parentCommentId);
    const parent = answered?.parentCommentId ? this.get(subject, answered.parentCommentId) : answered;
    if (parent?.repliesClosed) throw new Refusal(400, 'Replies to this comment are closed');
    if (parent) parent.replyCount = (parent.replyCount ?? 0) + 1;
    this.lastId += 1;
    const comment: Comment = {
      id: this.lastId,
      content: toRichText(text),
      userId: account.user.id,
      user: briefRecord(account),
      groupId,
      parentCommentId: parent?.id ?? null,
      depth: parent ? 1 : 0,
      replyNum: parent?.replyCount,
      replyCount: 0,
      replyingToUserName: answered !== parent ? answered?.user.userName : undefined,
      replyingToReplyNum: answered !== parent ? answered?.replyNum : undefined,
      karma: 0,
      createdAt: new Date().toISOString(),
      deletedAt: null,
      numEdits: 0,
      canEdit: false,
      repliesClosed: false,
      repliesMuted: false,
      pinPriority: null,
      period,
    };
    this.of(subject).push(comment);
    return comment;
  }

  edit(subject: Subject, commentId: number, account: Account, text: string): Comment {
    const comment = this.own(subject, commentId, account);
    if (!comment.content) throw new Refusal(404, 'That comment is not there any more.');
    const versions = this.previousVersions(comment.id);
    const version = versions.length + 1;
    this.versions.set(comment.id, [
      ...versions,
      { version, content: comment.content, editedAt: new Date().toISOString() },
    ]);
    comment.content = toRichText(text);
    comment.numEdits = version;
    return comment;
  }

  delete(subject: Subject, commentId: number, account: Account): void {
    const comment = this.own(subject, commentId, account);
    comment.content = null;
    comment.deletedAt = new Date().toISOString();
  }

  vote(
    subject: Subject,
    commentId: number,
    account: Account,
    type: CommentKarmaTypes,
    amount: number,
  ): Comment {
    const comment = this.get(subject, commentId);
    const votes = this.votes.of(account);
    const isUpvote = type === CommentKarmaTypes.Upvote;
    if (votes.get(comment.id) !== type) comment.karma = Math.max(0, comment.karma + (isUpvote ? amount : -1));
    votes.set(comment.id, type);
    return comment;
  }

  votesOf(account: Account | undefined): CommentUpvoteRecord[] {
    return [...(account ? this.votes.of(account) : [])].map(([commentId, type]) => ({ commentId, type }));
  }

  previousVersions(commentId: number): CommentVersionRecord[] {
    return this.versions.get(commentId) ?? [];
  }

  /** How many comments clients count: replies too, but not what was deleted. */
  count(subject: Subject): number {
    return this.of(subject).filter(({ deletedAt }) => !deletedAt).length;
  }

  get(subject: Subject, commentId: number): Comment {
    const comment = this.of(subject).find(({ id }) => id === commentId);
    if (!comment) throw new Refusal(404, 'That comment is not there any more.');
    return comment;
  }

  /** The comment, for its author or an admin. */
  own(subject: Subject, commentId: number, { user }: Account): Comment {
    const comment = this.get(subject, commentId);
    if (comment.userId !== user.id && !user.flags.isAdmin)
      throw new Refusal(403, 'That is not your comment.');
    return comment;
  }

  private of(subject: Subject): Comment[] {
    const key = subjectKey(subject);
    let comments = this.bySubject.get(key);
    if (!comments) {
      comments = [];
      this.bySubject.set(key, comments);
      this.remark(subject, comments);
    }
    return comments;
  }

  private remark(subject: Subject, comments: Comment[]): void {
    const random = new Random(Number(subject.entityId) || 1);
    const people = seedUsers.flatMap(({ userName }) => this.world.accounts.findByName(userName) ?? []);
    let time = Date.now() - 60 * minuteMs;
    for (let left = random.between(2, 7); left > 0; left--) {
      time += random.between(1, 8) * minuteMs;
      const answered = comments.length > 1 && random.chance(0.3) ? random.pick(comments) : null;
      const comment = this.add(subject, random.pick(people), {
        text: random.pick(remarks),
        parentCommentId: answered?.id,
      });
      comment.karma = random.between(0, 40);
      comment.createdAt = new Date(time).toISOString();
    }
  }
}

export interface NewComment {
  text: string;
  groupId?: number;
  parentCommentId?: number | null;
  period?: number | null;
}
