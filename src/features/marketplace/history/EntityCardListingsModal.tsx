/*
 * Modal that frames the listings display for one entity with a title bar whose button closes it.
 * The listing type is fixed to Card, so the caller chooses only the entity, by type and id, and
 * the display inside does the rest.
 */
import type { Id } from '@/api/records/common';
import { type ActivityEntities, CardMarketplaceListingTypes } from '@/constants/SharedConstants';
import { EntityCardListingsDisplay } from '@/shared/cards/marketplace/EntityCardListingsDisplay';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';

interface EntityCardListingsModalProps extends ModalProps {
  entityType: ActivityEntities;
  entityId: Id;
}

/** The auctions of all cards of one play or performance. */
export function EntityCardListingsModal({ entityType, entityId, onClose }: EntityCardListingsModalProps) {
  return (
    <>
      <TextButtonBar header="Listings" confirmText="Done" onConfirm={onClose} />
      <EntityCardListingsDisplay
        listingType={CardMarketplaceListingTypes.Card}
        entityType={entityType}
        entityId={entityId}
      />
    </>
  );
}
