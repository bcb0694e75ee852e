/*
 * Pins down which rights follow from a group's fields, and the order in which groups are sorted.
 * Each row of the table runs every check in `rights` on one group and compares the names of those
 * that pass.
 */
import type { GroupRecord } from '@/api/records/groups';
import { GroupPermissions as Bits, GroupMemberStatuses } from '@/constants/SharedConstants';
import { GroupTools } from './GroupTools';

/**
 * The order here matters: the names are joined in it, so the expected texts must list them the
 * same way.
 */
const rights = {
  comment: GroupTools.CanCommentInGroup,
  invite: GroupTools.CanInviteGroup,
  comments: GroupTools.CanModerateComments,
  community: GroupTools.CanModerateCommunity,
  moderate: GroupTools.CanModerateGroup,
  manage: GroupTools.CanManageGroup,
};
/**
 * Holds admin and the manage bit on purpose, to show that the status is tested before either of
 * them.
 */
const banned = { status: GroupMemberStatuses.Banned, isAdmin: true, permissions: Bits.Comment | Bits.Manage };

test.each<[Partial<GroupRecord>, string]>([
  [{ permissions: Bits.Reply, isManaged: true }, ''],
  [{ permissions: Bits.CommentModerate }, 'comments'],
  [{ permissions: Bits.CommunityModerate | Bits.Invite }, 'invite community'],
  [{ permissions: Bits.Moderate }, 'invite comments community moderate'],
  [{ permissions: Bits.Manage }, 'invite comments community moderate manage'],
  [{ isAdmin: true }, 'invite comments community moderate manage'],
  [banned, 'comment'],
  [{ ...banned, isPublic: true }, 'comment invite'],
])('a member with %j may: %s', (fields, expected) => {
  // The fields of the row come last, so they could override the id and name.
  const group = { id: 2, name: 'Night Owls', ...fields };
  const held = Object.entries(rights).filter(([, test]) => test({ group }));
  expect(held.map(([name]) => name).join(' ')).toBe(expected);
});

test('ordered groups come first, the others as they were joined', () => {
  // Priorities of 0 and none both count as 10000, so 9999 goes first although it was added last.
  // The other two tie, and January comes before February.
  const groups = [
    { id: 1, name: 'late', addedAt: '2025-02-01T00:00:00Z' },
    { id: 2, name: 'early', priority: 0, addedAt: '2025-01-01T00:00:00Z' },
    { id: 3, name: 'ordered', priority: 9999, addedAt: '2025-03-01T00:00:00Z' },
  ];
  expect(GroupTools.SortGroups(groups).map(({ name }) => name)).toEqual(['ordered', 'early', 'late']);
});
