/*
 * Shows a given set of groups in a modal where they can be dragged into order or left. The rows
 * are built from a saved list made on the first draw; a drag goes through `saveGroupOrder`, and
 * leaving a group filters it out of that list.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import type { Id } from '@/api/records/common';
import type { GroupRecord } from '@/api/records/groups';
import { DraggableList } from '@/ui/lists/draggable/DraggableList';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { groupRows, savedGroups, saveGroupOrder } from './groupOrder';

interface GroupReorderModalProps extends ModalProps {
  /** Read once. */
  groups: readonly GroupRecord[];
  isConfigurable?: boolean;
}

export const GroupReorderModal = observer(function GroupReorderModal(props: GroupReorderModalProps) {
  const { isConfigurable = true, onClose } = props;
  const [list] = useState(() => savedGroups(props.groups));
  // Runs once the group has been left on the server, so it only drops the row and sends nothing.
  const remove = (groupId: Id) => list.Change((groups) => groups.filter(({ id }) => id !== groupId));
  return (
    <DraggableList
      header="Re-order groups"
      items={groupRows(list.Value, remove)}
      entities={list.Value}
      isConfigurable={isConfigurable}
      onUpdateEntities={({ newEntities }) => saveGroupOrder(list, newEntities)}
      onClose={onClose}
    />
  );
});
