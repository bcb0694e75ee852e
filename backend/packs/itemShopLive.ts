/*
 * Tells a signed-in person's client whether to refresh the item shop, by comparing the ids of
 * their unopened reservations and passes with those at their last visit.
 */
import type { SocketTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { Passes } from '../passes/Passes';
import type { LiveType } from '../server/LiveType';
import { Reservations } from './Reservations';

/** What each person's shop depended on when they last came to it. */
const lastSeen = new WeakMap<Account, string>();

export const itemShopLive: LiveType<typeof SocketTypes.ItemShop> = {
  initialData(world, { account }) {
    if (!account) return {};
    const holdings = [world.of(Reservations).of(account), world.of(Passes).of(account)];
    const state = JSON.stringify(holdings.map((held) => held.map(({ id }) => id)));
    // A first visit finds nothing stored, so it asks for a refresh even with the empty state
    // `[[],[]]`.
    const shouldRefresh = lastSeen.get(account) !== state;
    lastSeen.set(account, state);
    return {
      shouldRefresh,
      resetSecondsThreshold: 300,
      cardMarketplaceEnabled: true,
      showEarningsIcon: true,
    };
  },
};
