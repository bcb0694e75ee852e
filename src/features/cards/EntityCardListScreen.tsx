/*
 * Switches between the minted cards of an entity and its marketplace listings, passing the same
 * entity type and id to either.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { CardMarketplaceListingTypes } from '@/constants/SharedConstants';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { EntityCardListingsDisplay } from '@/shared/cards/marketplace/EntityCardListingsDisplay';
import { PillToggle } from '@/ui/inputs/PillToggle';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { EntityCardMintedDisplay } from './EntityCardMintedDisplay';

/**
 * The screen compares with 'minted' and shows the listings for any other value, so a third view
 * would need a branch of its own.
 */
const Views = [
  { value: 'minted', label: 'Cards' },
  { value: 'listings', label: 'Listings' },
];

/** The cards of one play or performance: all that were minted, or those on the marketplace. */
export const EntityCardListScreen = observer(function EntityCardListScreen({
  route,
}: ScreenProps<'EntityCardList'>) {
  const { entityType, entityId } = route.params;
  const [view, setView] = useState('minted');
  // One display is mounted at a time. Leaving the minted cards drops that component's state, so
  // coming back starts again from its 'latest' view.
  return (
    <>
      <PillToggle options={Views} value={view} onChange={setView} style={ThemeStore.ItemBorderedStyle} />
      {view === 'minted' ? (
        <EntityCardMintedDisplay entityType={entityType} entityId={entityId} />
      ) : (
        <EntityCardListingsDisplay
          listingType={CardMarketplaceListingTypes.Card}
          entityType={entityType}
          entityId={entityId}
        />
      )}
    </>
  );
});
