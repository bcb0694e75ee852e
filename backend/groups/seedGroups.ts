import type { GroupRecord } from '../../src/api/records/groups';
import { DefaultGroupMemberPermissions, GroupTypes, KivoGroupId } from '../../src/constants/SharedConstants';

export const seedGroups: readonly GroupRecord[] = [
  {
    id: KivoGroupId,
    name: 'Kivo',
    type: GroupTypes.Kivo,
    avatar: 'kivo',
    isPublic: true,
    permissions: DefaultGroupMemberPermissions,
    hasComments: true,
    numMembers: 48210,
  },
  {
    id: 2,
    name: 'Night Owls',
    type: GroupTypes.Default,
    avatar: 'nightowls',
    isPublic: true,
    permissions: DefaultGroupMemberPermissions,
    hasComments: true,
    numMembers: 316,
  },
];
