/*
 * Lets the user narrow marketplace offers by direction and by status. Two toggles write to local
 * state, and the list below them takes both values as props. The status is kept when the direction
 * changes, so going from incoming to outgoing with Rejected chosen shows the rejected outgoing
 * offers.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { CardMarketplaceOfferStatuses } from '@/constants/SharedConstants';
import { PillToggle } from '@/ui/inputs/PillToggle';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { type OffersFilter, UserMarketplaceOffersDisplay } from './UserMarketplaceOffersDisplay';

const { Open, Accepted, Rejected, Expired } = CardMarketplaceOfferStatuses;

const PrimaryViewOptions = [
  { id: 'incoming', label: 'Incoming' },
  { id: 'outgoing', label: 'Outgoing' },
] as const;

const SecondaryViewOptions = [
  { id: Open, label: 'Open' },
  { id: Accepted, label: 'Accepted' },
  { id: Rejected, label: 'Rejected' },
  { id: Expired, label: 'Expired' },
];

export const UserMarketplaceOffersScreen = observer(function UserMarketplaceOffersScreen() {
  const [view, setView] = useState<OffersFilter['view']>('incoming');
  const [status, setStatus] = useState<OffersFilter['status']>(Open);
  const line = ThemeStore.ItemBorderedStyle;
  // The list's key joins direction and status, so a change of either mounts a new list and no
  // local state of the former one carries over.
  return (
    <>
      <PillToggle options={PrimaryViewOptions} value={view} onChange={setView} style={line} />
      <PillToggle
        key={view}
        options={SecondaryViewOptions}
        value={status}
        onChange={setStatus}
        style={line}
      />
      <UserMarketplaceOffersDisplay key={`${view}-${status}`} view={view} status={status} />
    </>
  );
});
