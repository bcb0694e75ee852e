import type { Id } from '@/api/records/common';
import type { ActivityEntities, CardMarketplaceListingTypes } from '@/constants/SharedConstants';
import { notBuiltYet, standInComponent } from '@/core/standIns';
import { EmptyState } from '@/ui/feedback/EmptyState';

interface CardMarketplaceProps {
  listingType: CardMarketplaceListingTypes;
  entityType?: ActivityEntities;
  entityId?: Id;
  sort?: Id;
  view?: Id;
}

export const CardMarketplace = standInComponent<CardMarketplaceProps>('CardMarketplace', () => (
  <EmptyState displayIcon="gavel" displayPhrase={notBuiltYet('CardMarketplace')} />
));
