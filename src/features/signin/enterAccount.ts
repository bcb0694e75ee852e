import type { SignInAnswer } from '@/api/records/users';
import { AuthStore } from '@/core/accounts/AuthStore';
import { Navigation } from '@/navigation/Navigation';

/** Makes the account the active one, and leads back to where the user was asked for it. */
export function enterAccount({ user, token, deviceId }: Extract<SignInAnswer, { success: true }>) {
  AuthStore.Login({ info: user, authInfo: { userId: user.id, token, deviceId } });
  Navigation.CloseForms();
}
