import { Navigation } from '@/navigation/Navigation';
import { DraggableListItem } from '@/ui/lists/draggable/DraggableListItem';
import type { FeedRowProps } from '@/ui/lists/feed/feedRowSpecs';
import { GroupItem } from './GroupItem';

/** A group's row in a list that can be put in order. It opens the group's page. */
export function GroupListItem({ group, onLeaveGroup, ...row }: FeedRowProps<'GroupListItem'>) {
  return (
    <DraggableListItem {...row} onPress={() => Navigation.Group.Push({ groupId: group.id })}>
      <GroupItem group={group} onLeaveGroup={onLeaveGroup} />
    </DraggableListItem>
  );
}
