import {
  ActivityEntities,
  CommentKarmaTypes,
  CommentViews,
  KivoGroupId,
} from '../../src/constants/SharedConstants';
import { Random } from '../Random';
import type { Account, User } from '../records';
import { type RichText, toRichText } from '../richText';
import { Refusal } from '../server/Refusal';
import { remarks } from './seedRemarks';

/** What comments hang on. Games need their sport beside the id. */
export interface Subject {
  entityType: string;
  entityId: string;
  sport?: string;
}

export interface CommentRecord {
  id: number;
  content: RichText | null;
  userId: string;
  user: Partial<User>;
  groupId: number;
  parentCommentId: number | null;
  depth: number;
  /** A reply's number under its parent. */
  replyNum: number | null;
  replyCount: number;
  replyingToUserName: string | null;
  replyingToReplyNum: number | null;
  karma: number;
  createdAt: string;
  deletedAt: string | null;
  numEdits: number;
  canEdit: boolean;
  repliesClosed: boolean;
  repliesMuted: boolean;
  pinPriority: number | null;
  period: string | null;
}

export interface Page {
  view?: string;
  groupId?: number;
  before?: string;
  start?: number;
}

interface Version {
  content: RichText | null;
  createdAt: string;
}

const pageSize = 20;
const minuteMs = 60_000;

/** Every comment there is. A subject that nobody has asked about yet gets a few from the people of the seed. */
export class Comments {
  private readonly people: () => Account[];
  private readonly bySubject = new Map<string, CommentRecord[]>();
  private readonly votes = new Map<string, Map<number, CommentKarmaTypes>>();
  private readonly versions = new Map<number, Version[]>();
  private lastId = 0;

  constructor(people: () => Account[]) {
    this.people = people;
  }

  /** Top-level comments: the newest first, or those with most karma. */
  page(subject: Subject, { view, groupId, before, start = 0 }: Page): CommentRecord[] {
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
    return { parentComment, comments: thread.slice(0, limit), repliesDisabled: false };
  }

  add(
    subject: Subject,
    { user }: Account,
    { text, groupId = KivoGroupId, parentCommentId = null, period = null }: NewComment,
  ): CommentRecord {
    if (!text.trim()) throw new Refusal(400, 'Write something first.');
    const answered = parentCommentId === null ? null : this.get(subject, parentCommentId);
    const parent = answered?.parentCommentId ? this.get(subject, answered.parentCommentId) : answered;
    if (parent?.repliesClosed) throw new Refusal(400, 'Replies to this comment are closed');
    if (parent) parent.replyCount += 1;
    this.lastId += 1;
    const comment: CommentRecord = {
      id: this.lastId,
      content: toRichText(text),
      userId: user.id,
      user: { id: user.id, userName: user.userName, name: user.name, avatarKey: user.avatarKey },
      groupId,
      parentCommentId: parent?.id ?? null,
      depth: parent ? 1 : 0,
      replyNum: parent?.replyCount ?? null,
      replyCount: 0,
      replyingToUserName: answered !== parent ? (answered?.user.userName ?? null) : null,
      replyingToReplyNum: answered !== parent ? (answered?.replyNum ?? null) : null,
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

  edit(subject: Subject, commentId: number, account: Account, text: string): CommentRecord {
    const comment = this.own(subject, commentId, account);
    const { content, createdAt } = comment;
    this.versions.set(comment.id, [...(this.versions.get(comment.id) ?? []), { content, createdAt }]);
    comment.content = toRichText(text);
    comment.numEdits += 1;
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
    { user }: Account,
    type: CommentKarmaTypes,
    amount: number,
  ): CommentRecord {
    const comment = this.get(subject, commentId);
    const votes = this.votes.get(user.id) ?? new Map<number, CommentKarmaTypes>();
    const isUpvote = type === CommentKarmaTypes.Upvote;
    if (votes.get(comment.id) !== type) comment.karma = Math.max(0, comment.karma + (isUpvote ? amount : -1));
    this.votes.set(user.id, votes.set(comment.id, type));
    return comment;
  }

  votesOf(account: Account | undefined): { commentId: number; type: CommentKarmaTypes }[] {
    return [...(this.votes.get(account?.user.id ?? '') ?? [])].map(([commentId, type]) => ({
      commentId,
      type,
    }));
  }

  previousVersions(commentId: number): Version[] {
    return this.versions.get(commentId) ?? [];
  }

  /** How many comments clients count: replies too, but not what was deleted. */
  count(subject: Subject): number {
    return this.of(subject).filter(({ deletedAt }) => !deletedAt).length;
  }

  get(subject: Subject, commentId: number): CommentRecord {
    const comment = this.of(subject).find(({ id }) => id === commentId);
    if (!comment) throw new Refusal(404, 'That comment is not there any more.');
    return comment;
  }

  private own(subject: Subject, commentId: number, { user }: Account): CommentRecord {
    const comment = this.get(subject, commentId);
    if (comment.userId !== user.id && !user.flags.isAdmin)
      throw new Refusal(403, 'That is not your comment.');
    return comment;
  }

  private of(subject: Subject): CommentRecord[] {
    const key = subjectKey(subject);
    let comments = this.bySubject.get(key);
    if (!comments) {
      comments = [];
      this.bySubject.set(key, comments);
      this.remark(subject, comments);
    }
    return comments;
  }

  private remark(subject: Subject, comments: CommentRecord[]): void {
    const random = new Random(Number(subject.entityId) || 1);
    const people = this.people();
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
  period?: string | null;
}

export function subjectKey({ entityType, entityId, sport }: Subject): string {
  return entityType === ActivityEntities.Game
    ? `${entityType} ${sport} ${entityId}`
    : `${entityType} ${entityId}`;
}
