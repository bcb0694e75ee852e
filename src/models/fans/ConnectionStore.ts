import { action, observable } from 'mobx';
import type { ConnectionInfo } from '@/api/records/users';

const infos = observable.map<string, ConnectionInfo>(undefined, { deep: false });

/**
 * How the signed-in user is connected with others. By member: several profiles of one may be open, and a friend request
 * is answered away from them.
 */
export const ConnectionStore = {
  Get: (userId: string): ConnectionInfo => infos.get(userId) ?? {},
  Set: action('ConnectionStore.Set', (userId: string, info?: ConnectionInfo | null) => {
    infos.set(userId, info ?? {});
  }),
  Clear: action('ConnectionStore.Clear', () => infos.clear()),
};
