import { action } from 'mobx';
import type { CommentRecord, CommentUpvoteRecord } from '@/api/records/comments';
import type { Id } from '@/api/records/common';
import type { ContentDocument } from '@/api/records/documents';
import { CommentKarmaTypes, MaxCommentDepth } from '@/constants/SharedConstants';
import { RecordModel } from '@/models/base/RecordModel';

const toFields = (record: CommentRecord, upvotes: readonly CommentUpvoteRecord[] | null | undefined) => ({
  id: record.id,
  userId: record.userId,
  user: record.user,
  entityAvatar: record.entityAvatar,
  content: record.content as ContentDocument | null,
  createdAt: record.createdAt,
  isDeleted: Boolean(record.deletedAt),
  numEdits: record.numEdits,
  canEdit: record.canEdit,

  depth: record.depth,
  isReply: Boolean(record.parentCommentId),
  parentCommentId: record.parentCommentId,
  replyNum: record.replyNum,
  replyCount: record.replyCount || 0,
  repliesClosed: Boolean(record.repliesClosed),
  repliesMuted: Boolean(record.repliesMuted),
  replyingToUserName: record.replyingToUserName,
  replyingToReplyNum: record.replyingToReplyNum,

  karma: record.karma ?? 0,
  /** As it was sent: asks for the page after this comment where comments are listed by karma. */
  originalKarma: record.karma,
  /** How often the server has told it since. */
  numKarmaUpdates: 0,
  isDownvoted: Boolean(record.isDownvoted),
  /** The signed-in user's own vote. */
  karmaUsageType: upvotes?.find(({ commentId }) => commentId === record.id)?.type || null,

  entity: record.entity ?? null,
  entityType: record.entityType ?? null,
  groupId: record.groupId,
  attributionInfo: record.attributionInfo ?? null,
  period: record.period ?? null,
  periodDisplay: record.periodDisplay ?? null,
  detail: record.detail,
  priorityType: record.priorityType,
  priorityAvatar: record.priorityAvatar,
  pinPriority: record.pinPriority ?? null,
  feedItemType: record.feedItemType || 'comment',

  /** The row highlights it without scrolling to it. */
  flashOnly: Boolean(record.flashOnly),
  /** Written while the list was open, so it says nothing about how far the list has been loaded. */
  justCreated: Boolean(record.justCreated),
  /** The composer is changing it. */
  isInEditMode: false,
});

/** What `addReply` needs of a reply: a live event brings a record, a list holds models. */
interface Reply {
  replyNum?: number;
  parentComment?: CommentModel | null;
}

interface Vote {
  type: CommentKarmaTypes;
  amount?: number;
}

type CommentFields = ReturnType<typeof toFields>;

export interface CommentModel extends CommentFields {}

/** One comment or reply. The list that loaded it owns it: comments are not shared between lists. */
export class CommentModel extends RecordModel<CommentFields> {
  /** The row scrolls to it and highlights it, once. Not observed, or that would be cut short. */
  isNew: boolean;
  parentComment: CommentModel | null = null;

  constructor(record: CommentRecord | CommentModel, upvotes?: readonly CommentUpvoteRecord[] | null) {
    super(record instanceof CommentModel ? record : toFields(record, upvotes));
    this.isNew = Boolean(record.isNew);
  }

  get topLevelId(): Id {
    return this.parentComment?.id ?? this.id;
  }

  /** Replies below the deepest level join the thread above them. */
  @action addReply({ reply }: { reply: Reply }) {
    if (this.depth >= MaxCommentDepth && this.parentComment) {
      this.parentComment.addReply({ reply });
      return;
    }
    reply.parentComment = this;
    // Replies are numbered, so the newest number is the count, however many events were missed.
    this.replyCount = reply.replyNum ?? this.replyCount;
  }

  @action delete() {
    this.content = null;
    this.isDeleted = true;
  }

  @action onEdit() {
    this.isInEditMode = true;
  }

  @action edit(content: ContentDocument | null) {
    this.isInEditMode = false;
    this.content = content;
    this.numEdits = (this.numEdits ?? 0) + 1;
  }

  @action clearCommentEditMode() {
    this.isInEditMode = false;
  }

  /** Takes over how the server has the comment now. Null if it has none any more. */
  @action renew(fresh: CommentModel | null) {
    const { repliesClosed, repliesMuted, isDeleted } = (fresh ?? this).sentRecord;
    this.assign({ repliesClosed, repliesMuted });
    if (!fresh || isDeleted) this.delete();
  }

  /** Also over one that is still being saved. */
  toggleDownvote() {
    const isDownvoted = !this.isDownvoted;
    this.showChange(() => ({ isDownvoted })).end(true);
  }

  @action toggleRepliesClosed() {
    this.repliesClosed = !this.repliesClosed;
  }

  @action toggleRepliesMuted() {
    this.repliesMuted = !this.repliesMuted;
  }

  toggleKarma(vote: Vote) {
    this.showVote(vote).end(true);
  }

  /** Shows a vote before the server has answered. An upvote may add several points; taking it back takes one. */
  showVote({ type, amount = 1 }: Vote) {
    const { karmaUsageType: vote, karma: before, numKarmaUpdates: updatesBefore } = this;
    const isRise = vote ? vote !== CommentKarmaTypes.Upvote : type === CommentKarmaTypes.Upvote;
    const after = vote === type ? before : Math.max(before + (isRise ? amount : -1), 0);
    // A karma that has come since has others' votes in it too, and may be what it was before.
    return this.showChange(({ karma, numKarmaUpdates }) => ({
      karma: karma === before && numKarmaUpdates === updatesBefore ? after : karma,
      karmaUsageType: type,
    }));
  }

  /** The server's karma, which may be negative. */
  @action setKarma(value: number): number {
    this.karma = value;
    this.numKarmaUpdates += 1;
    return value;
  }

  clearIsNew(): false {
    this.isNew = false;
    return false;
  }
}
