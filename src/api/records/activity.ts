import type { ActivityEntities, ActivityTypes, SportTypes } from '@/constants/SharedConstants';
import type { Day, Id, MediaSource, Timestamp } from './common';
import type { ContentDocument } from './documents';
import type { UserRecord } from './users';

/** What happened to the signed-in user, or what the service announces to all. */
export interface ActivityRecord {
  id: Id;
  type: ActivityTypes;
  entity?: ActivityEntities;
  contentId?: Id;
  sport?: SportTypes;
  commentId?: Id;
  groupId?: Id;
  bumpedAt: Timestamp;
  createdBy?: UserRecord;
  additionalInfo?: ActivityDetails;
}

export interface ActivityDetails {
  /** Of a host request: "request", or the verb that answered the user's own. */
  type?: string;
  display?: string;
  title?: string;
  body?: string;
  comment?: { content?: ContentDocument };
  content?: ContentDocument;
  entity?: ActivityEntities;
  avatar?: string;
  name?: string;
  avatarSource?: MediaSource;
  backgroundColor?: string;
  createdBy?: UserRecord;
  /** Where a press leads when the record names no content. */
  path?: string;
  targetModal?: string;
  day?: Day;
}

/** How much of a user's activity is unseen: all that was bumped at or after `bumpedAt`. */
export interface ActivityInfo {
  count: number;
  bumpedAt?: Timestamp;
}

/** The channels with messages that the user has not seen, by channel id. */
export type ActivityMessageInfo = Record<string, { count: number }>;

/** Present while message requests wait unseen: those bumped since then. */
export interface ActivityMessageRequestInfo {
  bumpedAt: Timestamp;
}

export interface ActivityChallengeInfo {
  sport: SportTypes;
  [field: string]: unknown;
}
