/*
 * Shows the open listings of the user named in the route, keyed by that id so that another user
 * gets a fresh pager.
 */
import type { ScreenProps } from '@/navigation/ScreenProps';
import { UserMarketplaceListingsDisplay } from './UserMarketplaceListingsDisplay';

/** What somebody has on the marketplace. */
export function UserMarketplaceListingsScreen({ route }: ScreenProps<'UserMarketplaceListings'>) {
  const { userId } = route.params;
  return <UserMarketplaceListingsDisplay key={userId} userId={userId} view="listings" status="open" />;
}
