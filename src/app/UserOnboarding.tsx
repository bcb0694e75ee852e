import { Api } from '@/api/Api';
import type { OnboardingInfo } from '@/api/records/users';
import { mayFail } from '@/api/tools/mayFail';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ClientNotificationService } from '@/core/ClientNotificationService';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { ProductStore } from '@/core/stores/ProductStore';
import { ModalStore } from '@/navigation/modals/ModalStore';

/** Leads a new user through the first steps. Draws nothing: the steps are modals. */
@FetchEnabled
export class UserOnboarding extends ScreenComponent {
  private onboardingInfo: OnboardingInfo | null = null;

  // Loads while the first modal is open.
  readonly Fetch = { Default: Api.User.GetOnboardingInfo };
  readonly HandleFetch: FetchHandlers<UserOnboarding> = {
    Default: ({ onboardingInfo }) => {
      this.onboardingInfo = onboardingInfo;
    },
  };

  override componentDidMount() {
    this.guide();
  }

  private async guide() {
    const { UserId } = AuthStore;
    await ModalStore.Modals.Favorite({ confirmText: 'Next' }, { isGestureDisabled: true });
    // Another account has closed it, and is no newcomer.
    if (AuthStore.UserId !== UserId) return ProductStore.FinishOnboarding();
    mayFail(Api.User.OnboardingFavoritesComplete());
    AuthStore.GetMe();
    const { onboardingInfo } = this;
    // Nobody waits for a welcome that is late.
    if (onboardingInfo) {
      await ModalStore.Modals.Onboarding({ onboardingInfo }, { isGestureDisabled: true });
    }
    ClientNotificationService.RequestNotifications();
    ProductStore.FinishOnboarding();
  }

  override render() {
    return null;
  }
}
