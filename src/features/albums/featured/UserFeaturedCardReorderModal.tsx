/*
 * Lets the user drag the featured cards of one row into a new order. The cards are copied into a
 * saved list when the modal opens; a drag numbers them anew and leaves the saving to saveOrder.
 * The component observes that list, so a change to it redraws the rows.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { Api } from '@/api/Api';
import type { FeaturedCard } from '@/api/records/albums';
import type { Id } from '@/api/records/common';
import { AuthStore } from '@/core/accounts/AuthStore';
import { SavedValue } from '@/core/screens/SavedValue';
import { saveOrder } from '@/core/screens/saveOrder';
import { listNames } from '@/shared/people/listNames';
import { DraggableList } from '@/ui/lists/draggable/DraggableList';
import type { ModalProps } from '@/ui/modals/ModalProps';

interface UserFeaturedCardReorderModalProps extends ModalProps {
  /** Those of one row. Read once. */
  cards: readonly FeaturedCard[];
  row?: number;
  skinId?: Id | null;
}

/**
 * The display type is part of the key, so a card and a pass that both have id 15 stay apart.
 */
const keyOf = ({ displayType, card }: Pick<FeaturedCard, 'displayType'> & { card: { id: Id } }) =>
  `${displayType}_${card.id}`;

export const UserFeaturedCardReorderModal = observer(function UserFeaturedCardReorderModal(
  props: UserFeaturedCardReorderModalProps,
) {
  const { row, skinId, onClose } = props;
  // The initializer runs on the first render alone, so cards passed later do not replace an order
  // in progress.
  const [list] = useState(
    () => new SavedValue(listNames.featuredCards(AuthStore.UserId, skinId, row), props.cards),
  );

  function reorder({ newEntities }: { newEntities: FeaturedCard[] }) {
    const { UserId: userId } = AuthStore;
    if (!userId) return;
    // Priorities follow the position and start at 1: three cards get 1, 2 and 3.
    const cardPriority = newEntities.map(({ displayType, card }, index) => ({
      displayType,
      cardId: card.id,
      priority: index + 1,
    }));
    void saveOrder(list, newEntities, {
      keyOf,
      request: () => Api.User.UpdateFeaturedCardPriority({ cardPriority, skinId }),
      load: async () => {
        const { cards } = await Api.User.GetFeaturedCards({ userId, row, skinId });
        // Brings the loaded cards into the shape of the list, so that keyOf gives the same key for
        // both.
        return cards.map((card) => ({ displayType: card.displayType, card }));
      },
    });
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
