import type { GroupMemberStatuses, GroupTypes } from '@/constants/SharedConstants';
import type { Id, MenuOptionRecord, Timestamp } from './common';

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
}
