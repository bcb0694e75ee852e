import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { GroupRecord } from '@/api/records/groups';
import { send } from '@/core/screens/send';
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
export function saveOrder(groups: readonly GroupRecord[]) {
  const groupPriority = groups.map(({ id }, index) => ({ id, priority: index + 1 }));
  void send(Api.Group.UpdateGroupPriority({ groupPriority }));
}
