import type { ContentDocument } from '../../src/api/records/documents';
import type { MessageChannelRecord, MessageRecord } from '../../src/api/records/messages';
import { ChannelTypes } from '../../src/constants/SharedConstants';
import { type Account, briefRecord } from '../accounts/Account';
import { toPreview } from '../richText';

export interface Message {
  id: number;
  userId: string;
  text: string;
  content: ContentDocument;
  createdAt: string;
  upvoterIds: Set<string>;
  parent?: Message;
  /** What its author says to whoever presses it first. */
  interaction?: { answer: string; isDone?: boolean };
}

export interface Member {
  account: Account;
  /** For a member who is not, the chat is a request. */
  isActive: boolean;
  isMuted: boolean;
  /** Out of their lists until the next message. */
  isHidden: boolean;
}

const displayLength = 128;

/** A message as one line of a list or a toast. */
export function displayOf({ text }: Message): string {
  return (
    toPreview(text).slice(0, displayLength) || (text.includes('://') ? 'Shared a link' : 'Sent an emoji')
  );
}

/** A conversation of two, or a group chat. */
export class Chat {
  readonly members = new Map<string, Member>();
  /** Oldest first, and no two at the same time: times are the cursor. */
  readonly messages: Message[] = [];
  /** Until when each of these users cannot be added. */
  readonly barred = new Map<string, number>();
  details: Pick<MessageChannelRecord, 'name' | 'alert' | 'label'> = {};

  constructor(
    readonly id: number,
    readonly isGroup: boolean,
    readonly creatorUserId: string,
    readonly createdAt: string,
  ) {}

  get bumpedAt(): string {
    return this.messages.at(-1)?.createdAt ?? this.createdAt;
  }

  join(account: Account, { isActive = false, isHidden = false }): void {
    this.members.set(account.user.id, { account, isActive, isHidden, isMuted: false });
  }

  othersThan({ user }: Account): Member[] {
    return [...this.members.values()].filter(({ account }) => account.user.id !== user.id);
  }

  recordFor(viewer: Account): MessageChannelRecord {
    const last = this.messages.at(-1);
    return {
      id: this.id,
      type: this.isGroup ? ChannelTypes.GroupDirectMessage : ChannelTypes.DirectMessage,
      name: null,
      ...this.details,
      // Nobody learns that another has muted them, or has not answered their request.
      users: [...this.members.values()].map(({ account, isActive, isMuted }) => ({
        ...briefRecord(account),
        ...(account === viewer && { isActive, isMuted }),
      })),
      creatorUserId: this.creatorUserId,
      createdAt: this.createdAt,
      bumpedAt: this.bumpedAt,
      lastMessage: last ? this.messageRecord(last) : null,
      lastMessageDisplay: last ? displayOf(last) : null,
    };
  }

  messageRecord({ id, userId, content, createdAt, upvoterIds, parent, interaction }: Message): MessageRecord {
    return {
      id,
      channelId: this.id,
      userId,
      createdAt,
      content,
      upvotes: { userIds: [...upvoterIds] },
      ...(parent && { replyingToContent: parent.content, replyingToUserId: parent.userId }),
      ...(interaction && { additionalInfo: { interactionConfig: { type: 'answer' } } }),
    };
  }

  /** Newest first. */
  recordsOf(messages: readonly Message[]): MessageRecord[] {
    return messages.map((message) => this.messageRecord(message)).reverse();
  }

  /** Enough to overfill a tall window: the client asks on only when it is scrolled. */
  page(before?: string): MessageRecord[] {
    const older = this.messages.filter(({ createdAt }) => !before || createdAt < before);
    return this.recordsOf(older.slice(-40));
  }
}
