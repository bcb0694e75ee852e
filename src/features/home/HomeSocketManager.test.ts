/*
 * Feeds the same connection data to the manager before and after a login, and checks whose list of
 * sports wins.
 */
import type { UserRecord } from '@/api/records/users';
import { SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { HomeStore } from '@/core/stores/HomeStore';
import { HomeSocketManager } from './HomeSocketManager';

const { Golf, NBA, NFL } = SportTypes;

test('the home tab brings the sports on offer to visitors only', () => {
  const connect = () => {
    // Puts the list back to a known value, so the second round cannot pass on what the first left
    // behind.
    HomeStore.SetAvailableSports([Golf]);
    HomeSocketManager.InitialData?.({ sport: NBA, availableSports: [NBA, NFL] });
    return HomeStore.availableSports;
  };
  expect(connect()).toEqual([NBA, NFL]);
  const authInfo = { userId: 'mara', token: 't', deviceId: 'd' };
  AuthStore.Login({ info: { id: 'mara' } as UserRecord, authInfo });
  expect(connect()).toEqual([Golf]);
});
