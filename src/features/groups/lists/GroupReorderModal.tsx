import { useState } from 'react';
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
  return (
    <DraggableList
      header="Re-order groups"
      items={groupRows(ordered)}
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
