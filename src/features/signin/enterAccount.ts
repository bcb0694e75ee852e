import type { SignInAnswer } from '@/api/records/users';
import { AuthStore } from '@/core/accounts/AuthStore';
import { Navigation } from '@/navigation/Navigation';

/** Makes the account the active one, and closes all that is open above the tabs. */
export function enterAccount({ user, token, deviceId }: Extract<SignInAnswer, { success: true }>) {
  AuthStore.Login({ info: user, authInfo: { userId: user.id, token, deviceId } });
  Navigation.PopToTop();
}
