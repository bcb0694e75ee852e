import type { ChannelTypes } from '@/constants/SharedConstants';
import type { Id, Timestamp } from './common';
import type { ContentDocument } from './documents';
import type { UserRecord } from './users';

export interface MessageRecord {
  id: Id;
  userId: string;
  channelId: Id;
  content?: ContentDocument | null;
  createdAt: Timestamp;
  upvotes?: { userIds: string[] } | null;
  replyingToContent?: ContentDocument | null;
  replyingToUserId?: string | null;
  /** With `interactionConfig`, a press on the message asks the server to act on it. */
  additionalInfo?: { interactionConfig?: object | null } | null;
}

export interface ChannelMemberRecord extends UserRecord {
  /** Has accepted the channel; for the others it is a request. */
  isActive?: boolean;
  isMuted?: boolean;
}

/** A conversation between two users or a group chat. */
export interface MessageChannelRecord {
  id: Id;
  type: ChannelTypes;
  name?: string | null;
  users: ChannelMemberRecord[];
  creatorUserId?: string;
  createdAt: Timestamp;
  /** The latest activity, by which channels are ordered. */
  bumpedAt: Timestamp;
  lastMessage?: MessageRecord | null;
  lastMessageDisplay?: string | null;
  /** A notice at the top of the conversation. */
  alert?: string | null;
  label?: string;
}
