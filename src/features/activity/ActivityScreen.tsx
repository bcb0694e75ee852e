import { observer } from 'mobx-react';
import { Component } from 'react';
import { Api } from '@/api/Api';
import { AppBlurHandler } from '@/core/AppStateHandler';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ActivityStore } from '@/core/stores/ActivityStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { SignedOut } from '@/shared/signup/SignedOut';
import { ActivityFeed } from './ActivityFeed';

/** What has happened to the signed-in user. The badge goes at once, the rows' dots when the screen closes. */
@observer
export class ActivityScreen extends Component<ScreenProps<'Activity'>> {
  /** The account whose activity has been on screen: no other's may be marked as seen. */
  private shownTo: string | null = null;
  private stopListening?: () => void;

  override componentDidMount() {
    // Loaded lazily, the screen may have missed its first focus.
    ActivityStore.ClearUserActivityInfoOptimistically();
    this.stopListening = this.props.navigation.addListener(
      'focus',
      ActivityStore.ClearUserActivityInfoOptimistically,
    );
    AppBlurHandler.Register(this.tellSeen);
  }

  override componentWillUnmount() {
    this.tellSeen();
    // What was never shown gets its badge back.
    const activityInfo = this.hasShown ? null : ActivityStore.UserActivityInfo;
    ActivityStore.SetActivityInfo({ userId: AuthStore.UserId, activityInfo });
    this.stopListening?.();
    AppBlurHandler.Unregister(this.tellSeen);
  }

  private get hasShown() {
    return AuthStore.LoggedIn && this.shownTo === AuthStore.UserId;
  }

  private readonly tellSeen = () => {
    if (this.hasShown) void Api.Activity.ClearActivityInfo();
  };

  private readonly handleLoaded = () => {
    this.shownTo = AuthStore.UserId;
  };

  override render() {
    if (!AuthStore.LoggedIn) return <SignedOut />;
    return <ActivityFeed key={AuthStore.UserId} onLoaded={this.handleLoaded} />;
  }
}
