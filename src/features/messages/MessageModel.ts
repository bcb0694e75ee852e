import dayjs, { type Dayjs } from 'dayjs';
import { action, observableRef } from 'mobx';
import type { MessageRecord } from '@/api/records/messages';
import { RecordModel } from '@/models/base/RecordModel';

export interface MessageModel extends Omit<MessageRecord, 'upvotes'> {}

/** A message of an open conversation. Its actions change the client's copy only. */
export class MessageModel extends RecordModel<MessageRecord> {
  @observableRef accessor upvoteUserIds: readonly string[] = [];
  readonly createdAtTime: Dayjs;
  readonly timeDisplay: string;

  constructor(record: MessageRecord) {
    super({ ...record, upvotes: null });
    this.SetUpvotes(record.upvotes);
    this.createdAtTime = dayjs(record.createdAt);
    this.timeDisplay = this.createdAtTime.format('h:mm A');
  }

  @action SetUpvotes(upvotes: MessageRecord['upvotes']) {
    this.upvoteUserIds = upvotes?.userIds ?? [];
  }

  @action AddUpvote({ userId }: { userId: string }) {
    if (!this.upvoteUserIds.includes(userId)) this.upvoteUserIds = [...this.upvoteUserIds, userId];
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
