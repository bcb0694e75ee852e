import { Component } from 'react';
import { Api } from '@/api/Api';
import type { OnboardingInfo } from '@/api/records/users';
import { ModalStore } from '@/navigation/ModalStore';
import { AuthStore } from './AuthStore';
import { ClientNotificationService } from './ClientNotificationService';
import { FetchEnabled } from './FetchEnabled';
import { ProductStore } from './ProductStore';

/** Leads a new user through the first steps. Draws nothing: the steps are modals. */
class UserOnboardingGuide extends Component {
  private onboardingInfo: OnboardingInfo | null = null;

  // Loads while the first modal is open.
  readonly Fetch = { Default: Api.User.GetOnboardingInfo };
  readonly HandleFetch = {
    Default: ({ onboardingInfo }: { onboardingInfo: OnboardingInfo }) => {
      this.onboardingInfo = onboardingInfo;
    },
  };

  override componentDidMount() {
    this.guide();
  }

  private async guide() {
    await ModalStore.Modals.Favorite({ confirmText: 'Next' }, { isGestureDisabled: true });
    Api.User.OnboardingFavoritesComplete().catch(() => {});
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

export const UserOnboarding = FetchEnabled(UserOnboardingGuide);
