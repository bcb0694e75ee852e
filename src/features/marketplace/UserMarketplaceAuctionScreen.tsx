/*
 * Switches between the user's bids and listings, each either open or closed, and shows the
 * matching list. View and status sit in one state value, so a change of view resets the status in
 * the same render.
 */
import { useContext, useState } from 'react';
import { StyleSheet } from 'react-native';
import { PillToggle } from '@/ui/inputs/PillToggle';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { type UserListingsQuery, UserMarketplaceListingsDisplay } from './UserMarketplaceListingsDisplay';

const PrimaryViewOptions = [
  { id: 'bids', label: 'Bids' },
  { id: 'listings', label: 'Listings' },
] as const;

/** The user's own side of the marketplace. */
export function UserMarketplaceAuctionScreen() {
  // Starts on the open bids. Picking another view returns to open, while picking a status keeps
  // the view.
  const [{ view, status }, setQuery] = useState<UserListingsQuery>({ view: 'bids', status: 'open' });
  const { gray0Border } = useContext(ThemeContext);
  const style = [styles.toggle, gray0Border];
  // The closed status is named after the view: closed bids read "Won", closed listings "Closed".
  // The keys below mount a new toggle for each view and a new list for each pair, so no state
  // carries over.
  const secondaryViewOptions = [
    { id: 'open', label: 'Active' },
    { id: 'closed', label: view === 'bids' ? 'Won' : 'Closed' },
  ] as const;
  return (
    <>
      <PillToggle
        options={PrimaryViewOptions}
        value={view}
        onChange={(view) => setQuery({ view, status: 'open' })}
        style={style}
      />
      <PillToggle
        key={view}
        options={secondaryViewOptions}
        value={status}
        onChange={(status) => setQuery({ view, status })}
        style={style}
      />
      <UserMarketplaceListingsDisplay key={`${view} ${status}`} view={view} status={status} />
    </>
  );
}

const styles = StyleSheet.create({ toggle: { borderBottomWidth: 1 } });
