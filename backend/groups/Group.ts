import type { GroupRecord } from '../../src/api/records/groups';
import { GroupMemberStatuses, GroupPermissions, type SportTypes } from '../../src/constants/SharedConstants';
import { grants } from './rights';

/** What differs from member to member. */
export type Membership = Pick<
  GroupRecord,
  'permissions' | 'status' | 'isAdmin' | 'isMuted' | 'priority' | 'addedAt'
>;

export interface Group extends Omit<GroupRecord, keyof Membership | 'isMember'> {
  id: number;
  numMembers: number;
  defaultPermissions: number;
  /** Where it is suggested. */
  sport?: SportTypes;
}

export const allPermissions = Object.values(GroupPermissions).reduce((mask: number, bit) => mask | bit, 0);

/** What anybody may know of a group. */
export function asOutsider({ code, sport, ...group }: Group): GroupRecord {
  return { ...group, accessLabel: group.isPublic ? 'Public group' : undefined };
}

/** What is not said of the membership is as it is for a newcomer. */
export function asMember(group: Group, membership: Membership): GroupRecord {
  const {
    isAdmin = false,
    isMuted = false,
    status = GroupMemberStatuses.Active,
    priority,
    addedAt,
  } = membership;
  const permissions = isAdmin ? allPermissions : (membership.permissions ?? group.defaultPermissions);
  const own = { isMember: true, isAdmin, isMuted, status, permissions, priority, addedAt };
  const record = { ...asOutsider(group), ...own };
  return grants(record, 'invite') ? { ...record, code: group.code } : record;
}
