import { action } from 'mobx';
import type { SkinMap, UserRecord } from '@/api/records/users';
import { AuthStore } from '@/core/accounts/AuthStore';

interface ProfileChange {
  user?: Partial<UserRecord>;
  /** All of them. */
  skins?: SkinMap;
  updateSelectedSkin?: boolean;
}

/**
 * Call it before a request that changes the own profile, and hand the answer to what it returns. The answer goes to the
 * account that asked, whichever is active by then; skins are kept for the active account only.
 */
export function profileKeeper() {
  const id = AuthStore.UserId;
  return action(({ user, skins, updateSelectedSkin }: ProfileChange) => {
    if (skins && id === AuthStore.UserId) AuthStore.UpdateSkins({ skins, updateSelectedSkin });
    if (user && id) AuthStore.ShallowUpdateUserInfo({ id, ...user });
  });
}
