/*
 * Turns the pushes of the signed-in user's connection into changes of the stores. Each listener
 * pairs an event with an action that takes the payload apart and hands it to `ActivityStore` or
 * `HomeStore`; challenges, activity and messages also go to `ToastStore`, while the other events
 * change their store silently. Nothing is kept here between pushes.
 */
import type { ActivityChallengeInfo, ActivityInfo, ActivityMessageRequestInfo } from '@/api/records/activity';
import type { Id, MediaSource } from '@/api/records/common';
import type { LiveGameInfo } from '@/api/records/content';
import { serverIcon } from '@/constants/IconName';
import { UserSocketEvents } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ActivityStore } from '@/core/stores/ActivityStore';
import { HomeStore } from '@/core/stores/HomeStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { isSameId } from '@/core/tools/isSameId';
import { Navigation } from '@/navigation/Navigation';
import { Screens } from '@/navigation/ScreenNames';
import type { SocketManager } from './Socket';

/** What happened to one of the device's accounts. Without a message it only changes the badges. */
interface UserPush {
  userId: string;
  message?: string;
  path?: string;
}

const ToastDelayMs = 4000;

/**
 * Both the route and its parameter must match, since another screen may carry a `channelId` too,
 * and the channel screen may show a different channel. The route may have no parameters, hence the
 * null in the cast.
 */
function isChannelOpen(channelId: Id): boolean {
  const { activeRouteName, activeRouteParams } = Navigation;
  return (
    activeRouteName === Screens.Shared.MessageChannel &&
    isSameId((activeRouteParams as { channelId?: Id } | null)?.channelId, channelId)
  );
}

export const UserSocketManager: SocketManager = {
  Listeners: [
    {
      event: UserSocketEvents.ActivityChallengesUpdated,
      action: (push: UserPush & { activityChallengeInfo?: ActivityChallengeInfo | null }) => {
        const { userId, activityChallengeInfo, message, path } = push;
        ActivityStore.SetActivityChallengeInfo({ userId, activityChallengeInfo });
        ToastStore.Add({ message, path, delay: ToastDelayMs, userId });
      },
    },
    {
      event: UserSocketEvents.ActivityUpdated,
      action: (
        push: UserPush & { activityInfo: ActivityInfo | null; icon?: string; source?: MediaSource },
      ) => {
        // These defaults fill in only what is undefined; a null that was sent stays null, so both
        // cases reach the toast alike.
        const { userId, activityInfo, message, path, icon = null, source = null } = push;
        ActivityStore.SetActivityInfo({ userId, activityInfo });
        ToastStore.Add({
          message,
          path,
          delay: ToastDelayMs,
          userId,
          canClearActivity: isSameId(userId, AuthStore.UserId),
          icon: serverIcon(icon),
          source,
        });
      },
    },
    {
      event: UserSocketEvents.ActivityMessagesUpdated,
      action: ({ userId, channelId, message, path }: UserPush & { channelId: Id }) => {
        // Leaves before both steps below: a message for the channel on screen neither raises its
        // count nor shows a toast.
        if (isChannelOpen(channelId)) return;
        ActivityStore.IncrementActivityMessageChannelInfo({ userId, channelId });
        ToastStore.Add({ message, path, delay: ToastDelayMs });
      },
    },
    {
      event: UserSocketEvents.ActivityMessageRequestsUpdated,
      action: (push: { userId: string; activityMessageRequestInfo: ActivityMessageRequestInfo | null }) =>
        ActivityStore.SetActivityMessageRequestInfo(push),
    },
    {
      event: UserSocketEvents.LiveGameInfoUpdated,
      // A push without `liveGameInfo` still reaches the store, as undefined.
      action: ({ liveGameInfo }: { liveGameInfo?: LiveGameInfo }) => HomeStore.SetLiveGameInfo(liveGameInfo),
    },
    {
      event: UserSocketEvents.CardPullCountUpdated,
      action: ({ cardPullCount }: { cardPullCount?: number }) =>
        ActivityStore.SetCardPullCount(cardPullCount),
    },
  ],
};
