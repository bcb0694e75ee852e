import type { ActivityEntities, CommentKarmaTypes, SportTypes } from '@/constants/SharedConstants';
import type { Id, MediaSource, Timestamp } from './common';
import type { PlayRecord } from './content';
import type { ContentDocument } from './documents';
import type { PlayerRecord, TeamRecord } from './stats';
import type { UserRecord } from './users';

export interface CommentRecord {
  id: Id;
  userId: string;
  user: UserRecord;
  userName?: string;
  avatarKey?: string | null;
  /** A picture of the author's pass for what is talked about, in place of the avatar. */
  entityAvatar?: string | null;
  content: ContentDocument | null;
  createdAt: Timestamp;
  deletedAt?: Timestamp | null;
  numEdits?: number;
  canEdit?: boolean;

  /** 0 for a comment on the item itself. */
  depth: number;
  parentCommentId?: Id | null;
  /** Replies are numbered within their thread. */
  replyNum?: number;
  replyCount?: number;
  repliesClosed?: boolean;
  repliesMuted?: boolean;
  replyingToUserName?: string;
  replyingToReplyNum?: number;

  karma?: number;
  isDownvoted?: boolean;

  /** What the comment is about, where it is shown away from it. */
  entity?: CommentEntityRecord | null;
  entityType?: ActivityEntities | null;
  groupId?: Id;
  attributionInfo?: CommentAttributions | null;
  /** The part of the game in which the comment was written. */
  period?: number | null;
  periodDisplay?: string | null;
  detail?: string;
  priorityType?: string;
  /** A small badge over the author's avatar. */
  priorityAvatar?: MediaSource;
  pinPriority?: number | null;
  feedItemType?: string;

  /** Set by the client where it makes a record of its own: see `CommentModel`. */
  isNew?: boolean;
  flashOnly?: boolean;
  justCreated?: boolean;
}

/** What names the thing that was commented on. Each kind fills its own fields. */
export interface CommentEntitySummary {
  id: Id;
  sport: SportTypes;
  /** Of a post or a performance. */
  gameId?: Id | null;
  /** Of a post, a news item or a game. */
  label?: string | null;
  avatarSource?: MediaSource | null;
  afterAvatarSource?: MediaSource | null;
  /** Of a player's performance. */
  name?: string | null;
  player?: PlayerRecord | null;
  awayTeam?: TeamRecord | null;
  homeTeam?: TeamRecord | null;
}

/** A play comes whole. */
export type CommentEntityRecord = CommentEntitySummary | PlayRecord;

/** Something that the author holds, such as a pass. */
export interface CommentAttributionRecord {
  id: Id;
  type: ActivityEntities;
  avatarSource?: MediaSource | null;
  abbreviation?: string | null;
  emojiId?: string | null;
  label: string;
  /** It bears on what is talked about, which makes the comment stand out. */
  active?: boolean;
}

export interface CommentAttributions {
  attributions?: CommentAttributionRecord[];
  /** All that the author holds. */
  count?: number;
  gameContextDisplay?: string;
}

/** The signed-in user's own vote on a comment: up or down, whatever the name says. */
export interface CommentUpvoteRecord {
  commentId: Id;
  type: CommentKarmaTypes;
}

/** What a comment said before it was edited. */
export interface CommentVersionRecord {
  version: number;
  content: ContentDocument;
  editedAt: Timestamp;
}
