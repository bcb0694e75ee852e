import { memo } from 'react';
import type { CardListing } from '@/api/records/marketplace';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { CompactEntityCardDisplay } from '@/shared/cards/CompactEntityCardDisplay';
import { EntityCardDisplay } from '@/shared/cards/EntityCardDisplay';
import { UserPassCard } from '@/shared/cards/UserPassCard';
import { pressTradedPass } from './pressTradedPass';

interface ListingFaceProps {
  listing: CardListing;
  isCompact?: boolean;
}

const cardLook = { canTransfer: false, canToggleUntouchable: false };
const passLook = { canNavigate: true, hideEarningDisplay: true, hideUser: true };

function Face({ listing, isCompact }: ListingFaceProps) {
  if (!listing.isUserPass) {
    const Card = isCompact ? CompactEntityCardDisplay : EntityCardDisplay;
    return <Card card={listing.card} {...cardLook} />;
  }
  const { id: listingId, userId, card } = listing;
  const onPress = () =>
    pressTradedPass(listing, {
      collection: { userId, listingId, source: 'marketplacelisting' },
      openMarketData: () => ModalStore.Modals.CardMarketplaceFmv({ listingId }),
    });
  return isCompact ? (
    <CompactEntityCardDisplay card={card} isUserPass {...passLook} onPress={onPress} />
  ) : (
    <UserPassCard pass={card} {...passLook} onPress={onPress} />
  );
}

/** The card or pass that is listed. No bid changes it. */
export const ListingFace = memo(
  Face,
  (old, next) => old.listing.card === next.listing.card && old.isCompact === next.isCompact,
);
