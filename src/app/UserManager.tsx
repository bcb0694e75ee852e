import { Api } from '@/api/Api';
import type { ThemeInfo } from '@/api/records/users';
import type { SocketHandlers } from '@/api/sockets/SocketProtocol';
import { SocketTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { wasSignedOutHere } from '@/core/accounts/storedAccounts';
import { ClientNotificationService } from '@/core/ClientNotificationService';
import { ErrorService } from '@/core/ErrorService';
import { PlatformInfo } from '@/core/PlatformInfo';
import { ReactionEnabled } from '@/core/screens/ReactionEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { SocketEnabled, type SocketProps } from '@/core/screens/SocketEnabled';
import { trySave } from '@/core/screens/send';
import { ActivityStore } from '@/core/stores/ActivityStore';
import { HomeStore } from '@/core/stores/HomeStore';
import { ProductStore } from '@/core/stores/ProductStore';
import { getUserMessage, ToastStore } from '@/core/stores/ToastStore';
import { EmojiStore } from '@/models/fans/EmojiStore';
import { Navigation } from '@/navigation/Navigation';
import { Screens } from '@/navigation/ScreenNames';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { UserSocketManager } from './UserSocketManager';

/** Who has not chosen a look yet takes this device's along. */
function bringTheme() {
  const { additionalInfo } = AuthStore.Info ?? {};
  const { ThemeInfo: themeInfo } = ThemeStore;
  if (additionalInfo?.themeInfo || !themeInfo) return;
  const shown = AuthStore.ShowInfo((info) => ({ additionalInfo: { ...info.additionalInfo, themeInfo } }));
  void trySave(shown, () => Api.User.PersistTheme(themeInfo));
}

function applyTheme(themeInfo?: ThemeInfo | null) {
  const { theme, themeColor, customThemeColorHex } = themeInfo ?? {};
  try {
    if (theme) ThemeStore.SetTheme(theme);
    if (customThemeColorHex) ThemeStore.SetCustomThemeColorHex(customThemeColorHex);
    else if (themeColor) ThemeStore.SetThemeColor(themeColor);
  } catch (error) {
    // This version does not know it.
    void ErrorService.CaptureException(error);
  }
}

/** Here the badges of activity and messages stand. */
const BadgedScreens = new Set<string | null>([Screens.HomeStack.Home, Screens.MessagesStack.Messages]);

/** A connection brings the whole of the user's record: a badge is worth one now and then, not every return to Home. */
const BadgeCheckMs = 60_000;

/** Keeps the stores in step with what the server knows of the signed-in user. Draws nothing. */
@SocketEnabled(SocketTypes.User, UserSocketManager)
@ReactionEnabled
export class UserManager extends ScreenComponent<{ userId: string } & Pick<SocketProps, 'isOffStage'>> {
  /** No connection was opened with an older token than this. */
  private auth = Api.AuthInfoHeader;
  private closedConnections = 0;
  private heardAt = 0;

  override componentDidMount() {
    // A new user is asked at the end of the first steps.
    if (!ProductStore.IsOnboardingLocked) ClientNotificationService.RequestNotifications();
  }

  Reactions = [
    { func: () => Navigation.activeRouteName, action: (screen: string | null) => this.checkBadges(screen) },
    // The look that the user chose goes with the account. What only this device shows stays until that changes.
    {
      func: () => AuthStore.Info?.additionalInfo?.themeInfo,
      action: applyTheme,
      fireImmediately: true,
      compareStructural: true,
    },
    // Crash reports name nobody who has signed out, and a changed name by its new one.
    {
      func: () => ({ userId: AuthStore.UserId, userName: AuthStore.UserName }),
      action: ErrorService.SetContext,
      fireImmediately: true,
      compareStructural: true,
    },
  ];

  /** Names what the device has already, so that the server need not send it again. */
  get Params() {
    const { userId } = this.props;
    return {
      userId,
      memeEmojiVersion: EmojiStore.memeEmojisByUser[userId]?.version ?? 0,
      helpUrlsVersion: ProductStore.HelpUrlsVersion,
      version: PlatformInfo.Version,
      followingLastUpdatedAt: AuthStore.Info?.followingUpdatedAt ?? null,
    };
  }

  readonly SocketHandlers: SocketHandlers<'User'> = {
    InitialData: (data, isAfterGap) => {
      const { userId, user } = data;
      if (userId !== AuthStore.UserId) return;
      if (!user) {
        this.handleUnknownToken();
        return;
      }
      this.heardAt = Date.now();
      AuthStore.SetUserInfo(user);
      ActivityStore.SetActivityInfo(data);
      ActivityStore.SetActivityMessageInfo(data);
      if (isAfterGap) ActivityStore.TellOfMessages();
      ActivityStore.SetActivityMessageRequestInfo(data);
      ActivityStore.SetActivityConnectionInfo(data);
      ActivityStore.SetGroupUnseenInfo(data);
      ActivityStore.SetCardCounts(data);
      EmojiStore.SetCurrentMemeEmojiVersion(data.memeEmojiVersion);
      HomeStore.SetLiveGameInfo(data.liveGameInfo);
      HomeStore.SetAvailableSports(data.availableSports);
      HomeStore.SetHiddenSports(data.hiddenSports);
      HomeStore.SetBetaSportMap(data.betaSportMap);
      if (data.helpUrls) ProductStore.SetHelpUrls(data.helpUrls);
      if (data.showAdvancedVideoLinks) AuthStore.SetShowAdvancedVideoLinks(true);
      bringTheme();
    },
    RefreshData: ({ user }) => {
      if (user.id === AuthStore.UserId) AuthStore.SetUserInfo(user);
    },
    ShallowRefreshData: ({ user }) => {
      if (user.id === AuthStore.UserId) AuthStore.ShallowUpdateUserInfo(user);
    },
  };

  OnSocketDisposed() {
    this.closedConnections += 1;
  }

  /** What is seen on another device takes its badge away here with the next first data, and with nothing else. */
  private checkBadges(screen: string | null) {
    const { ShowActivityBadge, ActivityMessageBadgeNumber } = ActivityStore;
    if (!BadgedScreens.has(screen) || Date.now() < this.heardAt + BadgeCheckMs) return;
    if (ShowActivityBadge || ActivityMessageBadgeNumber > 0) this.reconnect();
  }

  private reconnect() {
    this._handleDisposeSocket();
    this._handleInitializeSocket();
  }

  /** Signs out, unless the token that the server does not know may be one that a password change has replaced. */
  private async handleUnknownToken() {
    const { closedConnections } = this;
    const isExpected = await wasSignedOutHere(AuthStore.AuthInfo);
    await Api.User.PasswordChange;
    if (closedConnections !== this.closedConnections || this.props.userId !== Api.UserId) return;
    if (this.auth === Api.AuthInfoHeader) {
      // Still with the ended token: the refusal tells the user why. Who has signed out in another tab knows.
      if (!isExpected) Api.User.GetMe().catch((error) => ToastStore.Info({ message: getUserMessage(error) }));
      AuthStore.LogOut();
      Navigation.PopToTabs();
    } else {
      this.auth = Api.AuthInfoHeader;
      this.reconnect();
    }
  }

  override render() {
    return null;
  }
}
