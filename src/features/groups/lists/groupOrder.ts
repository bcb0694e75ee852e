import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { GroupRecord } from '@/api/records/groups';
import { SavedValue } from '@/core/screens/SavedValue';
import { saveOrder } from '@/core/screens/saveOrder';
import type { FeedItem } from '@/ui/lists/feed/FeedItem';

export function groupRows(groups: readonly GroupRecord[], onLeaveGroup?: (groupId: Id) => void): FeedItem[] {
  return groups.map((group) => ({
    type: 'GroupListItem',
    id: group.id,
    // What a row shows of the record: it is drawn again only when this changes.
    value: [group.name, group.avatar, group.numMembers, group.adminUserId].join(),
    group,
    onLeaveGroup,
  }));
}

/** Those of the signed-in user. */
export const savedGroups = (groups: readonly GroupRecord[]) => new SavedValue('groups', groups);

/** Not waited for: the server tells all of the user's devices of the new order. */
export function saveGroupOrder(list: SavedValue<readonly GroupRecord[]>, ordered: readonly GroupRecord[]) {
  const groupPriority = ordered.map(({ id }, index) => ({ id, priority: index + 1 }));
  void saveOrder(list, ordered, {
    keyOf: ({ id }) => id,
    request: () => Api.Group.UpdateGroupPriority({ groupPriority }),
    load: async () => (await Api.Group.GetGroupsForUser()).groups,
  });
}
