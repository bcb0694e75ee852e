import dayjs, { type Dayjs } from 'dayjs';
import { union } from 'es-toolkit';
import { action } from 'mobx';
import type { MessageRecord } from '@/api/records/messages';
import { RecordModel } from '@/models/base/RecordModel';

interface MessageFields extends Omit<MessageRecord, 'upvotes'> {
  upvoteUserIds: readonly string[];
}

export interface MessageModel extends MessageFields {}

/** A message of an open conversation. Its actions change the client's copy only. */
export class MessageModel extends RecordModel<MessageFields> {
  readonly createdAtTime: Dayjs;
  readonly timeDisplay: string;

  constructor({ upvotes, ...record }: MessageRecord) {
    super({ ...record, upvoteUserIds: upvotes?.userIds ?? [] });
    this.createdAtTime = dayjs(record.createdAt);
    this.timeDisplay = this.createdAtTime.format('h:mm A');
  }

  @action SetUpvotes(upvotes: MessageRecord['upvotes']) {
    this.upvoteUserIds = upvotes?.userIds ?? [];
  }

  @action AddUpvote({ userId }: { userId: string }) {
    this.upvoteUserIds = union(this.upvoteUserIds, [userId]);
  }

  /** Shows an upvote before the server has answered. */
  showUpvote({ userId }: { userId: string }) {
    return this.showChange(({ upvoteUserIds }) => ({ upvoteUserIds: union(upvoteUserIds, [userId]) }));
  }

  @action RemoveUpvote({ userId }: { userId: string }) {
    this.upvoteUserIds = this.upvoteUserIds.filter((id) => id !== userId);
  }

  /** Whether the user's upvote stands now. */
  @action ToggleUpvote({ userId }: { userId: string }): boolean {
    const isAdded = !this.upvoteUserIds.includes(userId);
    if (isAdded) this.AddUpvote({ userId });
    else this.RemoveUpvote({ userId });
    return isAdded;
  }
}

/** Chooses the message to answer, or with null none. */
export type SetReplyToMessage = (target: { message: MessageModel | null }) => void;
