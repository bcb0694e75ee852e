import { action, actionBound, computed, observable, observableRef, runInAction, when } from 'mobx';
import { Api } from '@/api/Api';
import type { CommentRecord } from '@/api/records/comments';
import type { Id } from '@/api/records/common';
import type { GroupRecord } from '@/api/records/groups';
import type { ActivityEntities, SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { send } from '@/core/screens/send';
import { ProductStore } from '@/core/stores/ProductStore';
import { TimeStore } from '@/core/stores/TimeStore';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { StringTools } from '@/core/tools/StringTools';
import { visibleText } from '@/core/tools/visibleText';
import { CommentModel } from '@/models/fans/CommentModel';
import { GroupTools } from '@/shared/groups/GroupTools';
import { KeyboardStore } from '@/ui/inputs/KeyboardStore';
import { addComment } from './addComment';
import { Draft } from './Draft';
import { getActiveInfo, getInlineInfo } from './inlineText';

/** Where a draft goes, and who hears of it. */
export interface DraftTarget {
  entityType: ActivityEntities;
  entityId: Id;
  sport?: SportTypes | null;
  period?: Id | null;
  playerId?: Id | null;
  /** The model of what is commented on. */
  content?: { IncrementCommentCount(commentId: Id): void } | null;
  group?: GroupRecord | null;
  groupId?: Id | null;
  canComment?: boolean;
  canReply?: boolean;
  /** In a thread: its parent. */
  commentId?: Id | null;
  /** Every reply goes to this group. */
  parentCommentGroupId?: Id | null;
  onCommentAdded: (comment: CommentModel) => void;
  /** For a host whose list may have been loaded anew since the edit began. */
  onCommentEdited?: (comment: CommentModel) => void;
  /** Throttled by the host. */
  onTyping?: { (): void; cancel(): void };
}

const NameLength = 16;

/** The comment, reply or edit that is being written: whether it may be sent, and the sending. */
export class CommentDraft extends Draft<DraftTarget> {
  @observableRef accessor replyingToComment: CommentModel | null = null;
  @observableRef accessor editingComment: CommentModel | null = null;
  @observable accessor isSendingComment = false;
  /** The comment whose text was asked for last. */
  private nextEdit: CommentModel | null = null;
  /** What an edit began with. */
  private textBefore = '';

  /** A text that was left for one group does not turn up in another. */
  protected override get place() {
    const { entityType, entityId, sport, playerId, commentId, groupId } = this.getTarget();
    return [entityType, entityId, sport, playerId, commentId ?? `in ${groupId}`].join(' ');
  }

  protected override get isUnfinished() {
    return super.isUnfinished && this.text !== this.textBefore;
  }

  private get isInThread() {
    return Boolean(this.getTarget().commentId);
  }

  /** The karma that the user would need to write here; 0 if karma is no obstacle. */
  private get lockingKarma() {
    const { group } = this.getTarget();
    if (group?.isAdmin || AuthStore.Info?.isVerified) return 0;
    const needed = (this.isInThread ? group?.replyKarma : group?.karma) ?? 0;
    return AuthStore.Karma < needed ? needed : 0;
  }

  /** Why the user may not write here, in the words of the empty field. */
  @computed private get lock() {
    const { group, canComment, canReply } = this.getTarget();
    if (!group) return 'Select a group above';
    if (!canComment && !canReply) return '🔒 View-only';
    if (!this.isInThread && !canComment) return '🔒 Reply-only';
    if (this.isInThread && !canReply) return '🔒 Comment-only';
    const karma = this.lockingKarma;
    return karma ? `🔒 Unlocks at ${StringTools.GetNumberAbbreviation(karma)} karma` : null;
  }

  /** The text is hidden meanwhile, and kept. */
  @computed get isDisabled() {
    return this.lock !== null;
  }

  @computed get placeholder() {
    if (this.lock) return this.lock;
    if (this.isInThread) return 'Reply...';
    // By characters: an emoji in the name is not cut in half.
    return `To ${[...(this.getTarget().group?.name ?? '')].slice(0, NameLength).join('')}...`;
  }

  @computed get slowmodeSeconds() {
    const { group, groupId } = this.getTarget();
    const sentAt = ProductStore.lastCommentsAt[String(groupId)];
    if (this.isInThread || this.editingComment || !group?.slowmode || !sentAt) return 0;
    const elapsed = Math.max(0, TimeStore.NowSeconds.diff(sentAt, 'second'));
    return Math.max(0, group.slowmode - elapsed);
  }

  @action setText(text: string) {
    this.text = text;
  }

  /** A change by the user, of which the others are told. */
  @actionBound type(text: string) {
    this.text = text;
    this.getTarget().onTyping?.();
  }

  @action replyTo(comment: CommentModel) {
    this.replyingToComment = comment;
  }

  @actionBound clearReply() {
    this.replyingToComment = null;
  }

  /** Answers whether the comment's text now stands in the draft. If not, its row loses the mark of an edit. */
  async startEdit(comment: CommentModel): Promise<boolean> {
    this.nextEdit = comment;
    const { content } = comment;
    const answer = await (content &&
      send(Api.Content.GetTextFromContent({ content }).then((text) => ({ text }))));
    // The end of a send empties the text.
    await when(() => !this.isSendingComment);
    if (answer) HapticFeedbackTools.LightImpact();
    if (!answer?.text || this.nextEdit !== comment) {
      if (this.editingComment !== comment) comment.clearCommentEditMode();
      return false;
    }
    runInAction(() => {
      if (this.editingComment !== comment) this.editingComment?.clearCommentEditMode();
      this.editingComment = comment;
      // Behind an emoji or a mention one goes on with a space, as when it is chosen: else it would be looked up again.
      const end = getActiveInfo(answer.text, answer.text.length);
      this.textBefore = getInlineInfo(end?.word) ? `${answer.text} ` : answer.text;
      this.text = this.textBefore;
    });
    return true;
  }

  @actionBound clearEdit() {
    this.editingComment?.clearCommentEditMode();
    this.editingComment = null;
    this.textBefore = '';
    this.text = '';
  }

  /** No row stays marked as being edited. */
  override close() {
    super.close();
    this.nextEdit = null;
    this.editingComment?.clearCommentEditMode();
  }

  /** Answers whether it went through. After a failure everything stands as it did, for another try. */
  @action async submit(): Promise<boolean> {
    const text = visibleText(this.text);
    if (!text || this.isSendingComment || this.isDisabled || this.slowmodeSeconds > 0) return false;
    if (!AuthStore.LoggedIn) {
      void AuthStore.VerifyLoggedIn();
      return false;
    }
    const { editingComment } = this;
    this.getTarget().onTyping?.cancel();
    this.isSendingComment = true;
    KeyboardStore.Dismiss();

    const request = this.request(text);
    const answer = await send(request.then((record) => ({ success: Boolean(record), record })));
    // Its author may have left meanwhile, and finds no draft of what went through.
    const isSent = Boolean(answer ?? (await request.catch(() => null)));
    runInAction(() => {
      this.isSendingComment = false;
      if (!isSent) return;
      this.clearReply();
      this.clearEdit();
      if (!answer) return;
      HapticFeedbackTools.MediumImpact();
      const target = this.getTarget();
      if (editingComment) {
        editingComment.edit(answer.record.content);
        target.onCommentEdited?.(editingComment);
      } else {
        this.handleAdded(answer.record, target);
      }
    });
    return answer !== null;
  }

  private request(text: string) {
    const { entityType, entityId, sport, period, playerId, ...target } = this.getTarget();
    if (this.editingComment) {
      return Api.Comment.EditComment({ entityType, entityId, commentId: this.editingComment.id, text });
    }
    const groupId = this.isInThread ? target.parentCommentGroupId : target.groupId;
    const parentCommentId = this.replyingToComment?.id ?? target.commentId;
    return addComment({ entityType, entityId, sport, period, playerId, groupId, parentCommentId, text });
  }

  private handleAdded(record: CommentRecord, { groupId, commentId, content, onCommentAdded }: DraftTarget) {
    const comment = new CommentModel({ isNew: true, justCreated: true, canEdit: true, ...record });
    onCommentAdded(comment);
    if (!comment.entity && !commentId) ProductStore.UpdateLastCommentAt(String(groupId));
    if (GroupTools.GetIsKivoGroupId(groupId)) content?.IncrementCommentCount(comment.id);
  }
}
