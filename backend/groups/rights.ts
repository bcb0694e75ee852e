/*
 * Decides what a person may do in a group. Each check finds the membership among the account's own
 * groups and compares its permission bits with the masks in grantedBy. Use may for a yes or no,
 * and demand to stop a request with a 403.
 */
import type { Id } from '../../src/api/records/common';
import type { GroupRecord } from '../../src/api/records/groups';
import { GroupMemberStatuses, GroupPermissions, KivoGroupId } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { Refusal } from '../server/Refusal';

const { Invite, CommentModerate, CommunityModerate, Moderate, Manage } = GroupPermissions;

/**
 * One shared bit is enough: Moderate alone allows pin and setRights but not manage, which takes
 * Manage itself.
 */
const grantedBy = {
  invite: Invite | Moderate | Manage,
  pin: Moderate | Manage,
  deleteComments: CommentModerate | Moderate | Manage,
  removeMembers: CommunityModerate | Moderate | Manage,
  setRights: Moderate | Manage,
  manage: Manage,
};

type Right = keyof typeof grantedBy;

/** The group with the person's own rights in it, if they are a member. */
export function membershipOf({ user }: Account, groupId: Id | undefined): GroupRecord | undefined {
  // An undefined id becomes NaN and so matches no group.
  return user.groups.find(({ id }) => id === Number(groupId));
}

/** Guests read the product's own group. */
export function mayRead(reader: Account | null | undefined, groupId: number): boolean {
  return reader ? membershipOf(reader, groupId) !== undefined : groupId === KivoGroupId;
}

export function grants(membership: GroupRecord | undefined, right: Right): boolean {
  // Stands before the admin check, so a timeout suspends an admin's rights as well.
  if (!membership || membership.status === GroupMemberStatuses.Banned) return false;
  return Boolean(membership.isAdmin || (membership.permissions ?? 0) & grantedBy[right]);
}

export function may(account: Account, right: Right, groupId: Id): boolean {
  return grants(membershipOf(account, groupId), right);
}

export function demand(account: Account, right: Right, groupId: Id): void {
  if (!may(account, right, groupId)) throw new Refusal(403, 'You may not do that in this group.');
}
