/*
 * Lets the user drag whole rows of featured cards into a new order. The rows are held in a saved
 * list made on the first render; a drag sends them with new priorities, and the draggable list is
 * drawn from the saved value.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { Api } from '@/api/Api';
import type { FeaturedCardRow } from '@/api/records/albums';
import type { Id } from '@/api/records/common';
import { AuthStore } from '@/core/accounts/AuthStore';
import { SavedValue } from '@/core/screens/SavedValue';
import { saveOrder } from '@/core/screens/saveOrder';
import { listNames } from '@/shared/people/listNames';
import { DraggableList } from '@/ui/lists/draggable/DraggableList';
import type { ModalProps } from '@/ui/modals/ModalProps';

interface UserFeaturedCardRowReorderModalProps extends ModalProps {
  /** Read once. */
  rows: readonly FeaturedCardRow[];
  skinId?: Id | null;
}

export const UserFeaturedCardRowReorderModal = observer(function UserFeaturedCardRowReorderModal(
  props: UserFeaturedCardRowReorderModalProps,
) {
  const { skinId, onClose } = props;
  // Kept in state so that the same list lives as long as the modal; rows passed later are not
  // read.
  const [list] = useState(() => new SavedValue(listNames.featuredRows(AuthStore.UserId, skinId), props.rows));

  function reorder({ newEntities }: { newEntities: FeaturedCardRow[] }) {
    const { UserId: userId } = AuthStore;
    if (!userId) return;
    // The request gets numbered copies, the first with priority 1. The list itself gets the rows
    // as they were dragged, whose own priority fields are unchanged.
    const numbered = newEntities.map((row, index) => ({ ...row, priority: index + 1, skinId }));
    void saveOrder(list, newEntities, {
      // Rows are matched by their row value, so it must be unique within the list.
      keyOf: ({ row }) => row,
      request: () => Api.User.UpdateFeaturedCardRowPriority({ rows: numbered }),
      load: async () => (await Api.User.GetFeaturedCardRows({ userId, skinId })).rows,
    });
  }

  return (
    <DraggableList
      header="Re-order rows"
      items={list.Value.map((row) => ({
        type: 'UserFeaturedCardRowListItem',
        id: `${row.row}_${row.userId}`,
        row,
      }))}
      entities={list.Value}
      isConfigurable
      onUpdateEntities={reorder}
      onClose={onClose}
    />
  );
});
