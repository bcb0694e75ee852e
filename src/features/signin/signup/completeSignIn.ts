import { Api } from '@/api/Api';
import { SignupStore } from '@/core/accounts/SignupStore';
import { ProductStore } from '@/core/stores/ProductStore';
import { enterAccount } from '@/features/signin/enterAccount';

/** Sets the password of a new account, or with `authResetChip` that of a known one, and signs it in. */
export async function completeSignIn(password: string, authResetChip?: string) {
  // Read first: signing in empties the store.
  const { UserId, UserName, AuthCode, ThemeColor, ReferralCode, IsFirstLaunch } = SignupStore;
  const authCode = AuthCode ?? '';
  const answer = authResetChip
    ? await Api.User.ForgotPasswordComplete({ authCode, password, authResetChip })
    : await Api.User.CompleteSignup({
        userId: UserId ?? '',
        authCode,
        password,
        userName: UserName,
        themeColor: ThemeColor,
        timezone: Intl.DateTimeFormat().resolvedOptions().timeZone,
        referralCode: ReferralCode,
      });
  if (!answer.success) return false;
  // Before the sign-in, which would ask at once for the right to notify.
  if (!SignupStore.IsAccountPasswordReset) ProductStore.LockOnboarding();
  enterAccount(answer);
  if (IsFirstLaunch && !authResetChip) ProductStore.StartOnboarding();
  return true;
}
