import type { UserRecord } from '@/api/records/users';
import { AuthStore } from '@/core/accounts/AuthStore';

/** For tests: that person is signed in, and has this much. */
export function haveBalance(virtualCurrencyBalance: number, id = 'mara') {
  AuthStore.Login({
    info: { id, userName: id, virtualCurrencyBalance } as UserRecord,
    authInfo: { userId: id, token: 't', deviceId: 'd' },
  });
}
