import { observer } from 'mobx-react';
import { useState } from 'react';
import { Api } from '@/api/Api';
import type { FeaturedCard } from '@/api/records/albums';
import type { Id } from '@/api/records/common';
import { SavedValue } from '@/core/screens/SavedValue';
import { DraggableList } from '@/ui/lists/draggable/DraggableList';
import type { ModalProps } from '@/ui/modals/ModalProps';

interface UserFeaturedCardReorderModalProps extends ModalProps {
  /** Those of one row. Read once. */
  cards: readonly FeaturedCard[];
  skinId?: Id | null;
}

export const UserFeaturedCardReorderModal = observer(function UserFeaturedCardReorderModal(
  props: UserFeaturedCardReorderModalProps,
) {
  const { skinId, onClose } = props;
  const [list] = useState(() => new SavedValue(props.cards));

  function reorder({ newEntities }: { newEntities: FeaturedCard[] }) {
    const cardPriority = newEntities.map(({ displayType, card }, index) => ({
      displayType,
      cardId: card.id,
      priority: index + 1,
    }));
    void list.Save(() => newEntities, Api.User.UpdateFeaturedCardPriority({ cardPriority, skinId }));
  }

  return (
    <DraggableList
      header="Re-order cards"
      items={list.Value.map((featured) => ({
        type: 'UserFeaturedCardListItem',
        id: `${featured.displayType}_${featured.card.id}`,
        featured,
      }))}
      entities={list.Value}
      isConfigurable
      onUpdateEntities={reorder}
      onClose={onClose}
    />
  );
});
