import type { Id } from '../../src/api/records/common';
import type { GroupRecord } from '../../src/api/records/groups';
import { GroupMemberStatuses, GroupPermissions, KivoGroupId } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';

const { CommentModerate, CommunityModerate, Moderate, Manage } = GroupPermissions;

const grantedBy = {
  pin: Moderate | Manage,
  deleteComments: CommentModerate | Moderate | Manage,
  removeMembers: CommunityModerate | Moderate | Manage,
};

/** The group with the person's own rights in it, if they are a member. */
export function membershipOf({ user }: Account, groupId: Id | undefined): GroupRecord | undefined {
  return user.groups.find(({ id }) => id === Number(groupId));
}

/** Guests read the product's own group. */
export function mayRead(reader: Account | null | undefined, groupId: number): boolean {
  return reader ? membershipOf(reader, groupId) !== undefined : groupId === KivoGroupId;
}

export function may(account: Account, right: keyof typeof grantedBy, groupId: Id): boolean {
  const group = membershipOf(account, groupId);
  if (!group || group.status === GroupMemberStatuses.Banned) return false;
  return Boolean(group.isAdmin || (group.permissions ?? 0) & grantedBy[right]);
}
