import type {
  ActivityEntities,
  GroupMemberStatuses,
  GroupTypes,
  SportTypes,
} from '@/constants/SharedConstants';
import type { CommentEntityRecord, CommentRecord, CommentUpvoteRecord } from './comments';
import type { Id, MenuOptionRecord, OpaqueRecord, Timestamp } from './common';
import type { UserRecord } from './users';

/** A group as the signed-in user sees it, with the user's own rights in it. */
export interface GroupRecord {
  id: Id;
  name: string;
  avatar?: string | null;
  /** An OR of `GroupPermissions` bits. */
  permissions?: number;
  /** The rights that a new member starts with. */
  defaultPermissions?: number;
  status?: GroupMemberStatuses;
  isAdmin?: boolean;
  adminUserId?: string;
  adminUserName?: string;
  adminEmblemIds?: string[];
  emblemIds?: string[];
  isPublic?: boolean;
  code?: string;
  /** Stands in place of the join code. */
  accessLabel?: string;
  /** Run by the service itself. */
  isManaged?: boolean;
  description?: string;
  isMember?: boolean;
  isMuted?: boolean;
  hasComments?: boolean;
  hideMemberCount?: boolean;
  numMembers?: number;
  joinKarma?: number;
  karma?: number;
  replyKarma?: number;
  /** Seconds between two comments of one user. */
  slowmode?: number;
  permissionFilter?: { options: MenuOptionRecord[]; menuHeader: string };
  type?: GroupTypes;
  deletedAt?: Timestamp | null;
  /** The user's own order, from 1; 0 or absent when not ordered. */
  priority?: number;
  addedAt?: Timestamp;
  /** A group with keys is offered only on content that has one of them. */
  keys?: string[];
}

export interface GroupMemberRecord extends Omit<UserRecord, 'status'> {
  /** In the answer to a search. */
  key?: string;
  status?: GroupMemberStatuses;
  permissions?: number;
  banCount?: number;
  banLiftedAt?: Timestamp;
  isKickedAndBanned?: boolean;
}

/** Content that members of a group have talked about, with their latest comments. */
export interface GroupFeedEntityItem {
  id: Id;
  feedItemType: 'entity';
  entityType: ActivityEntities;
  entityId: Id;
  sport: SportTypes;
  groupId: Id;
  entity?: CommentEntityRecord | null;
  comments: CommentRecord[];
  commentCount: number;
  bumpedAt: Timestamp;
  createdAt: Timestamp;
}

export type GroupFeedCommentItem = CommentRecord & { feedItemType: 'comment' };

export interface GroupFeedPage {
  groupFeedItems: (GroupFeedCommentItem | GroupFeedEntityItem)[];
  upvotes: CommentUpvoteRecord[];
  info: { passCount?: number } | null;
  /** How many lines the first comment under an entity may take, and each further one. */
  numberOfLinesFirst?: number;
  numberOfLines?: number;
}

export interface GroupExploreSection {
  header: string;
  emojiId?: string;
  groups: GroupRecord[];
  /** Asks for the section's whole list. */
  moreParams?: OpaqueRecord;
}

/** By group id: those with comments that the user has not seen. */
export type GroupUnseenInfo = Record<string, boolean>;
