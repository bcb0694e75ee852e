import type { CommentRecord, CommentVersionRecord } from '../../src/api/records/comments';
import type { ContentDocument } from '../../src/api/records/documents';
import { KivoGroupId } from '../../src/constants/SharedConstants';
import { type Account, briefRecord } from '../accounts/Account';
import { toRichText } from '../richText';
import { Refusal } from '../server/Refusal';
import { visibleText } from '../visibleText';
import type { World } from '../World';
import { type Subject, sceneOf, subjectKey } from './Subject';
import { Supporters } from './Supporters';
import { seedEarlierTalk } from './seedTalk';

export interface Comment extends CommentRecord {
  id: number;
  groupId: number;
  parentCommentId: number | null;
  content: ContentDocument | null;
  karma: number;
  replyCount: number;
}

export interface NewComment {
  text: string;
  groupId?: number | null;
  parentCommentId?: number | null;
  period?: number | null;
}

const notThere = () => new Refusal(404, 'That comment is not there any more.');

/**
 * Every comment there is, whoever may read or write it: see `Reader` and `Rules` for that. A subject that nobody
 * has asked about yet gets what the fans of the seed have said before.
 */
export class Comments {
  /** All that have comments, and that somebody has asked about. */
  readonly subjects: Subject[] = [];
  private readonly world: World;
  private readonly bySubject = new Map<string, Comment[]>();
  private readonly byId = new Map<number, Comment>();
  private readonly subjectsById = new Map<number, Subject>();
  private readonly versions = new Map<number, CommentVersionRecord[]>();
  private lastId = 0;
  private lastTime = 0;
  private lastPin = 0;

  constructor(world: World) {
    this.world = world;
  }

  /** Replies and deleted ones too, in the order in which they were added. */
  of(subject: Subject): readonly Comment[] {
    return this.listOf(subject);
  }

  find(subject: Subject, commentId: number): Comment | undefined {
    return this.of(subject).find(({ id }) => id === commentId);
  }

  get(subject: Subject, commentId: number): Comment {
    const comment = this.find(subject, commentId);
    if (!comment || comment.deletedAt) throw notThere();
    return comment;
  }

  /** For the few requests that name no subject. */
  numbered(commentId: number): Comment {
    const comment = this.byId.get(commentId);
    if (!comment || comment.deletedAt) throw notThere();
    return comment;
  }

  subjectOf({ id }: Comment): Subject | undefined {
    return this.subjectsById.get(id);
  }

  /** The comment that leads the thread: threads have one level. */
  parentOf(comment: Comment): Comment {
    return this.byId.get(comment.parentCommentId ?? comment.id) ?? comment;
  }

  /** What clients count: the comments and replies in the product's own group. */
  count(subject: Subject): number {
    return this.of(subject).filter(({ groupId, deletedAt }) => groupId === KivoGroupId && !deletedAt).length;
  }

  /** `id` is for the seed. */
  add(subject: Subject, account: Account, wish: NewComment, id?: number): Comment {
    const { text, groupId, parentCommentId, period } = wish;
    const list = this.listOf(subject);
    const content = this.documentOf(text);
    const answered = parentCommentId ? this.get(subject, parentCommentId) : null;
    const parent = answered && this.parentOf(answered);
    if (parent) parent.replyCount += 1;
    // Pages are cut by time, so no two comments share one.
    this.lastTime = Math.max(Date.now(), this.lastTime + 1);
    const comment: Comment = {
      id: id ?? this.nextId(),
      content,
      userId: account.user.id,
      user: briefRecord(account),
      priorityAvatar: this.world.of(Supporters).badgeOf(account, sceneOf(this.world, subject).game),
      groupId: parent?.groupId ?? groupId ?? KivoGroupId,
      parentCommentId: parent?.id ?? null,
      depth: parent ? 1 : 0,
      replyNum: parent ? list.filter((each) => each.parentCommentId === parent.id).length + 1 : undefined,
      replyCount: 0,
      replyingToUserName: answered !== parent ? answered?.user.userName : undefined,
      replyingToReplyNum: answered !== parent ? answered?.replyNum : undefined,
      karma: 0,
      createdAt: new Date(this.lastTime).toISOString(),
      deletedAt: null,
      numEdits: 0,
      repliesClosed: false,
      repliesMuted: false,
      pinPriority: null,
      period: parent?.period ?? period ?? null,
    };
    if (list.length === 0) this.subjects.push(subject);
    list.push(comment);
    this.bySubject.set(subjectKey(subject), list);
    this.byId.set(comment.id, comment);
    this.subjectsById.set(comment.id, subject);
    return comment;
  }

  edit(comment: Comment, text: string, editedAt = new Date().toISOString()): void {
    const content = this.documentOf(text);
    const earlier = this.previousVersions(comment);
    const version = earlier.length + 1;
    if (comment.content)
      this.versions.set(comment.id, [{ version, content: comment.content, editedAt }, ...earlier]);
    Object.assign(comment, { content, numEdits: version });
  }

  /** Newest first, each with the time at which it was replaced. */
  previousVersions({ id }: Comment): CommentVersionRecord[] {
    return this.versions.get(id) ?? [];
  }

  delete(comment: Comment): void {
    Object.assign(comment, { content: null, deletedAt: new Date().toISOString(), pinPriority: null });
    if (comment.parentCommentId) this.parentOf(comment).replyCount -= 1;
  }

  /** The latest pin stands highest. */
  togglePin(comment: Comment): void {
    this.lastPin += 1;
    comment.pinPriority = comment.pinPriority ? null : this.lastPin;
  }

  private documentOf(text: string): ContentDocument {
    if (!visibleText(text)) throw new Refusal(400, 'Write something first.');
    return toRichText(text, this.world.accounts);
  }

  private nextId(): number {
    do this.lastId += 1;
    while (this.byId.has(this.lastId));
    return this.lastId;
  }

  private listOf(subject: Subject): Comment[] {
    const key = subjectKey(subject);
    const known = this.bySubject.get(key);
    if (known) return known;
    const list: Comment[] = [];
    this.bySubject.set(key, list);
    seedEarlierTalk(this.world, subject, (account, comment) => this.add(subject, account, comment));
    // Anybody can ask about what does not exist, again and again.
    if (list.length === 0) this.bySubject.delete(key);
    return list;
  }
}
