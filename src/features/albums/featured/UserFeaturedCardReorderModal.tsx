import { observer } from 'mobx-react';
import { useState } from 'react';
import { Api } from '@/api/Api';
import type { FeaturedCard } from '@/api/records/albums';
import type { Id } from '@/api/records/common';
import { AuthStore } from '@/core/accounts/AuthStore';
import { SavedValue } from '@/core/screens/SavedValue';
import { inOrderOf } from '@/core/tools/inOrderOf';
import { listNames } from '@/shared/people/listNames';
import { DraggableList } from '@/ui/lists/draggable/DraggableList';
import type { ModalProps } from '@/ui/modals/ModalProps';

interface UserFeaturedCardReorderModalProps extends ModalProps {
  /** Those of one row. Read once. */
  cards: readonly FeaturedCard[];
  row?: number;
  skinId?: Id | null;
}

const keyOf = ({ displayType, card }: FeaturedCard) => `${displayType}_${card.id}`;

export const UserFeaturedCardReorderModal = observer(function UserFeaturedCardReorderModal(
  props: UserFeaturedCardReorderModalProps,
) {
  const { skinId, onClose } = props;
  const [list] = useState(
    () => new SavedValue(listNames.featuredCards(AuthStore.UserId, skinId, props.row), props.cards),
  );

  function reorder({ newEntities }: { newEntities: FeaturedCard[] }) {
    const cardPriority = newEntities.map(({ displayType, card }, index) => ({
      displayType,
      cardId: card.id,
      priority: index + 1,
    }));
    void list.Save(inOrderOf(newEntities, keyOf), () =>
      Api.User.UpdateFeaturedCardPriority({ cardPriority, skinId }),
    );
  }

  return (
    <DraggableList
      header="Re-order cards"
      items={list.Value.map((featured) => ({
        type: 'UserFeaturedCardListItem',
        id: keyOf(featured),
        featured,
      }))}
      entities={list.Value}
      isConfigurable
      onUpdateEntities={reorder}
      onClose={onClose}
    />
  );
});
