import { useState } from 'react';
import type { Id } from '@/api/records/common';
import type { GroupRecord } from '@/api/records/groups';
import { DraggableList } from '@/ui/lists/draggable/DraggableList';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { groupRows, saveOrder } from './groupOrder';

interface GroupReorderModalProps extends ModalProps {
  /** Read once. */
  groups: readonly GroupRecord[];
  isConfigurable?: boolean;
}

export function GroupReorderModal({ groups, isConfigurable = true, onClose }: GroupReorderModalProps) {
  const [ordered, setOrdered] = useState(groups);
  const remove = (groupId: Id) => setOrdered((groups) => groups.filter(({ id }) => id !== groupId));
  return (
    <DraggableList
      header="Re-order groups"
      items={groupRows(ordered, remove)}
      entities={ordered}
      isConfigurable={isConfigurable}
      onUpdateEntities={({ newEntities }) => {
        setOrdered(newEntities);
        saveOrder(newEntities);
      }}
      onClose={onClose}
    />
  );
}
