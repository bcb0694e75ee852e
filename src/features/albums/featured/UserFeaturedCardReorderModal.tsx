import { useState } from 'react';
import { Api } from '@/api/Api';
import type { FeaturedCard } from '@/api/records/albums';
import type { Id } from '@/api/records/common';
import { send } from '@/core/screens/send';
import { DraggableList } from '@/ui/lists/draggable/DraggableList';
import type { ModalProps } from '@/ui/modals/ModalProps';

interface UserFeaturedCardReorderModalProps extends ModalProps {
  /** Those of one row. Read once. */
  cards: readonly FeaturedCard[];
  skinId?: Id | null;
}

export function UserFeaturedCardReorderModal({ cards, skinId, onClose }: UserFeaturedCardReorderModalProps) {
  const [ordered, setOrdered] = useState(cards);

  function reorder({ newEntities }: { newEntities: FeaturedCard[] }) {
    setOrdered(newEntities);
    const cardPriority = newEntities.map(({ displayType, card }, index) => ({
      displayType,
      cardId: card.id,
      priority: index + 1,
    }));
    void send(Api.User.UpdateFeaturedCardPriority({ cardPriority, skinId }));
  }

  return (
    <DraggableList
      header="Re-order cards"
      items={ordered.map((featured) => ({
        type: 'UserFeaturedCardListItem',
        id: `${featured.displayType}_${featured.card.id}`,
        featured,
      }))}
      entities={ordered}
      isConfigurable
      onUpdateEntities={reorder}
      onClose={onClose}
    />
  );
}
