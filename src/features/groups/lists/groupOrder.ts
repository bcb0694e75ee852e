import { sortBy } from 'es-toolkit';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { GroupRecord } from '@/api/records/groups';
import type { SavedValue } from '@/core/screens/SavedValue';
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

/** Not waited for: the server tells all of the user's devices of the new order. */
export function saveOrder(list: SavedValue<readonly GroupRecord[]>, ordered: readonly GroupRecord[]) {
  const ids = ordered.map(({ id }) => id);
  const groupPriority = ids.map((id, index) => ({ id, priority: index + 1 }));
  // A group that is joined meanwhile comes first.
  const reorder = (groups: readonly GroupRecord[]) => sortBy(groups, [({ id }) => ids.indexOf(id)]);
  void list.Save(reorder, Api.Group.UpdateGroupPriority({ groupPriority }));
}
