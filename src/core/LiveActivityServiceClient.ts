import { isEqual, noop } from 'es-toolkit';
import { reaction } from 'mobx';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { GameKey } from '@/api/records/games';
import { FollowTypes, type SportTypes } from '@/constants/SharedConstants';
import { getLiveActivityModule } from '@/platform/services/liveActivity';
import type { ActivityToken } from '@/platform/services/liveActivityModule';
import { AppConfig } from './AppConfig';
import { AuthStore } from './accounts/AuthStore';
import { PlatformInfo } from './PlatformInfo';
import { Storage } from './stores/Storage';
import { ToastStore } from './stores/ToastStore';

const nativeModule = () => (PlatformInfo.IsIOS ? getLiveActivityModule() : null);

const followedTeams = () =>
  AuthStore.Following.flatMap(({ type, entityId, sport }) =>
    type === FollowTypes.Team && entityId && sport ? [{ teamId: Number(entityId), sport }] : [],
  ).filter(({ teamId }) => Number.isFinite(teamId));

/** The same teams in another order give the same key. */
const followedTeamsKey = () =>
  followedTeams()
    .map(({ sport, teamId }) => `${sport}:${teamId}`)
    .sort()
    .join('|');

async function register(activity: ActivityToken) {
  const { endActivity } = await Api.Game.RegisterLiveActivity(activity);
  if (endActivity) await nativeModule()?.endActivity(activity.pushToken);
}

async function sendPushToStartToken(token?: string | null) {
  const key = LiveActivityServiceClient.LastSentLiveStartPushTokenKey;
  const userId = AuthStore.UserId;
  if (!token || !userId) return;
  const lastSent = await Storage.Get(key);
  if (isEqual(lastSent, { userId, token }) || AuthStore.UserId !== userId) return;
  await Api.User.UpdateLiveStartPushToken({ token });
  await Storage.Set(key, { userId, token });
}

let lastSend = Promise.resolve();

/**
 * A game on the lock screen and the widget on the home screen, both of iOS. Without the native module it does nothing.
 * What runs unasked fails in silence: the next token, focus or change of account tries again.
 */
export class LiveActivityServiceClient {
  static readonly LastSentLiveStartPushTokenKey = 'last-sent-live-activity-push-to-start-token';

  static get IsSupported() {
    return nativeModule() !== null;
  }

  /** Answers with the function that stops it. */
  static Initialize(): () => void {
    const native = nativeModule();
    if (!native) return noop;
    const { SendLiveStartPushTokenIfNew, SyncHomeWidgetFollowedTeams, SyncHomeWidgetUserId } =
      LiveActivityServiceClient;
    const watches = [
      reaction(followedTeamsKey, SyncHomeWidgetFollowedTeams, { fireImmediately: true }),
      reaction(() => AuthStore.Initialized && (AuthStore.UserId ?? ''), SyncHomeWidgetUserId, {
        fireImmediately: true,
      }),
      reaction(
        () => AuthStore.UserId,
        (userId) => userId && native.getPushToStartToken?.().then(SendLiveStartPushTokenIfNew, noop),
      ),
    ];
    const listeners = [
      native.addListener('onLiveActivityToken', (activity) => register(activity).catch(noop)),
      native.addListener('onLiveActivityPushToStartToken', ({ token }) => SendLiveStartPushTokenIfNew(token)),
    ];
    native.observeAutoStartLifecycle?.().catch(noop);
    return () => {
      for (const stop of watches) stop();
      for (const listener of listeners) listener.remove();
    };
  }

  /** The server learns only now of the activities that the user has swiped away. */
  static async HandleAppFocus() {
    const native = nativeModule();
    if (!native) return;
    LiveActivityServiceClient.SyncHomeWidgetFollowedTeams();
    LiveActivityServiceClient.SyncHomeWidgetUserId();
    native.precacheActiveActivityLogos?.().catch(noop);
    const dismissed = await native.getDismissedActivities().catch(() => []);
    await Promise.allSettled(dismissed.map((activity) => Api.Game.UnregisterLiveActivity(activity)));
  }

  static async IsRegistered({ gameId, sport }: GameKey) {
    return Boolean(await nativeModule()?.getStoredToken(gameId, sport).catch(noop));
  }

  /** Truthy if it has started. Either way the user is told. */
  static async StartLiveActivity(game: GameKey): Promise<unknown> {
    const native = nativeModule();
    if (!native) return;
    try {
      if (!(await native.isAvailable())) {
        return ToastStore.Info({ message: 'Live Activities not supported on this device' });
      }
      const { gameLiveActivity } = await Api.Game.GetGameLiveActivity(game);
      const started = gameLiveActivity ? await native.startActivity(gameLiveActivity) : undefined;
      if (started) ToastStore.Success({ message: 'Activity added' });
      else ToastStore.Info({ message: 'Could not start activity' });
      return started;
    } catch (error) {
      ToastStore.Error({ error });
    }
  }

  /** True if it has ended and the server knows. */
  static async EndLiveActivity({ game: { id, sport } }: { game: { id: Id; sport: SportTypes } }) {
    const native = nativeModule();
    try {
      // Without its token, which comes a while after the start, an activity cannot be named.
      const pushToken = await native?.getStoredToken(id, sport);
      if (!pushToken) return;
      await native?.endActivity(pushToken);
      await Api.Game.UnregisterLiveActivity({ gameId: id, sport, pushToken });
    } catch {
      return;
    }
    ToastStore.Success({ message: 'Activity removed' });
    return true;
  }

  /** One send at a time, so that each sees what the one before has stored. */
  static SendLiveStartPushTokenIfNew(token?: string | null) {
    if (nativeModule()) lastSend = lastSend.then(() => sendPushToStartToken(token)).catch(noop);
    return lastSend;
  }

  static SyncHomeWidgetFollowedTeams() {
    const { ApiEndpoint, MediaEndpoint, Url } = AppConfig;
    nativeModule()
      ?.setHomeWidgetFollowedTeams?.(followedTeams(), ApiEndpoint, MediaEndpoint, Url)
      .catch(noop);
  }

  /** Empty for nobody. Until the accounts are read, the widget keeps whom it has. */
  static SyncHomeWidgetUserId() {
    if (AuthStore.Initialized)
      nativeModule()
        ?.setHomeWidgetUserId?.(AuthStore.UserId ?? '')
        .catch(noop);
  }
}
