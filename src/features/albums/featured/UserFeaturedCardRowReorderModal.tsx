import { useState } from 'react';
import { Api } from '@/api/Api';
import type { FeaturedCardRow } from '@/api/records/albums';
import type { Id } from '@/api/records/common';
import { send } from '@/core/screens/send';
import { DraggableList } from '@/ui/lists/draggable/DraggableList';
import type { ModalProps } from '@/ui/modals/ModalProps';

interface UserFeaturedCardRowReorderModalProps extends ModalProps {
  /** Read once. */
  rows: readonly FeaturedCardRow[];
  skinId?: Id | null;
}

export function UserFeaturedCardRowReorderModal({
  rows,
  skinId,
  onClose,
}: UserFeaturedCardRowReorderModalProps) {
  const [ordered, setOrdered] = useState(rows);

  function reorder({ newEntities }: { newEntities: FeaturedCardRow[] }) {
    setOrdered(newEntities);
    const numbered = newEntities.map((row, index) => ({ ...row, priority: index + 1, skinId }));
    void send(Api.User.UpdateFeaturedCardRowPriority({ rows: numbered }));
  }

  return (
    <DraggableList
      header="Re-order rows"
      items={ordered.map((row) => ({
        type: 'UserFeaturedCardRowListItem',
        id: `${row.row}_${row.userId}`,
        row,
      }))}
      entities={ordered}
      isConfigurable
      onUpdateEntities={reorder}
      onClose={onClose}
    />
  );
}
