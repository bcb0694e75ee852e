import type { GroupRecord } from '../../src/api/records/groups';
import {
  DefaultGroupMemberPermissions,
  GroupMemberStatuses,
  GroupPermissions,
  GroupTypes,
  SportTypes,
} from '../../src/constants/SharedConstants';
import { seeded } from '../seeded';

const { groups } = seeded;

const rows: GroupRecord[] = [
  { id: groups.kivo, name: 'Kivo', type: GroupTypes.Kivo, avatar: 'kivo', numMembers: 48210 },
  { id: groups.moderated, name: 'Night Owls', avatar: 'nightowls', numMembers: 316 },
  { id: groups.slow, name: 'Film Room', avatar: 'filmroom', numMembers: 1204, slowmode: 30 },
  { id: groups.byKarma, name: 'Old Guard', avatar: 'oldguard', numMembers: 88, karma: 1000, replyKarma: 300 },
  { id: groups.viewOnly, name: 'League Office', avatar: 'office', numMembers: 20750, defaultPermissions: 0 },
  { id: groups.keyed, name: 'Hardwood Heads', avatar: 'hardwood', numMembers: 2931, keys: [SportTypes.NBA] },
];

/** As a new member sees them. */
export const seedGroups: readonly GroupRecord[] = rows.map((row) => ({
  type: GroupTypes.Default,
  status: GroupMemberStatuses.Active,
  isPublic: true,
  hasComments: true,
  permissions: row.defaultPermissions ?? DefaultGroupMemberPermissions,
  ...row,
}));

/** The people of the seed are in every group. The staff run them all, and mara moderates one. */
export function seededGroupsOf(userName: string): GroupRecord[] {
  const moderator = DefaultGroupMemberPermissions | GroupPermissions.Moderate;
  return seedGroups.map((group) => {
    if (userName === 'admin')
      return { ...group, isAdmin: true, permissions: moderator | GroupPermissions.Manage };
    return userName === 'mara' && group.id === groups.moderated
      ? { ...group, permissions: moderator }
      : group;
  });
}
