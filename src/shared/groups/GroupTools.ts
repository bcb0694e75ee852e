import type { Id } from '@/api/records/common';
import type { GroupRecord } from '@/api/records/groups';
import { GroupMemberStatuses, GroupPermissions, KivoGroupId } from '@/constants/SharedConstants';

interface InGroup {
  group?: GroupRecord | null;
}

const { Comment, Reply, Invite, CommentModerate, CommunityModerate, Moderate, Manage } = GroupPermissions;

const UnorderedPriority = 10000;

const mayWrite = (permissions: number, isReply?: boolean) =>
  Boolean(permissions & (isReply ? Reply : Comment));

/** Whoever manages a group has all of these rights, and whoever is timed out in it has none. */
function hasAny({ group }: InGroup, rights: number) {
  if (!group || group.status === GroupMemberStatuses.Banned) return false;
  return Boolean(group.isAdmin || (group.permissions ?? 0) & (rights | Manage));
}

const priorityOf = (group: GroupRecord) => group.priority || UnorderedPriority;
const addedAtOf = (group: GroupRecord) => (group.addedAt ? Date.parse(group.addedAt) : 0);

/** What the signed-in user may do in a group. */
export class GroupTools {
  static CanCommentInGroup({ group, isReply }: InGroup & { isReply?: boolean }) {
    return mayWrite(group?.permissions ?? 0, isReply);
  }

  /** Whether a new member may. */
  static CanCommentInGroupByDefault({ group, isReply }: { group: GroupRecord; isReply?: boolean }) {
    return typeof group.defaultPermissions !== 'number' || mayWrite(group.defaultPermissions, isReply);
  }

  static CanModerateGroup(args: InGroup) {
    return hasAny(args, Moderate);
  }

  static CanModerateCommunity(args: InGroup) {
    return hasAny(args, Moderate | CommunityModerate);
  }

  static CanModerateComments(args: InGroup) {
    return hasAny(args, Moderate | CommentModerate);
  }

  static CanManageGroup(args: InGroup) {
    return hasAny(args, Manage);
  }

  static CanInviteGroup(args: InGroup) {
    return Boolean(args.group?.isPublic) || hasAny(args, Moderate | Invite);
  }

  /** A group that has keys is used only on an entity that shares one, or that names none. */
  static FitsEntity({ keys }: GroupRecord, entityKeys?: readonly string[] | null) {
    return !entityKeys || !keys || keys.some((key) => entityKeys.includes(key));
  }

  /** In place, into the user's own order. */
  static SortGroups<Groups extends GroupRecord[] | null | undefined>(groups: Groups): Groups {
    groups?.sort((one, other) => priorityOf(one) - priorityOf(other) || addedAtOf(one) - addedAtOf(other));
    return groups;
  }

  static GetIsKivoGroupId(id: Id | null | undefined) {
    return Number(id) === KivoGroupId;
  }
}
