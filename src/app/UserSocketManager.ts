/*
 * Turns what the server pushes over the user's socket into store updates and, for some events, a
 * toast. Handlers that toast update their store first, so a badge is right even where the toast is
 * left out. They keep no state of their own: what is on screen and who is signed in is read from
 * Navigation and AuthStore at each push.
 */
import type { Id } from '@/api/records/common';
import type { SocketListeners } from '@/api/sockets/SocketProtocol';
import { serverIcon } from '@/constants/IconName';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ActivityStore } from '@/core/stores/ActivityStore';
import { HomeStore } from '@/core/stores/HomeStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { isSameId } from '@/core/tools/isSameId';
import { isSpoiler } from '@/navigation/links/isSpoiler';
import { Navigation } from '@/navigation/Navigation';
import { Screens } from '@/navigation/ScreenNames';

const ToastDelayMs = 4000;

function isChannelOpen(channelId: Id): boolean {
  const { activeRouteName, activeRouteParams } = Navigation;
  return (
    activeRouteName === Screens.Shared.MessageChannel &&
    isSameId((activeRouteParams as { channelId?: Id } | null)?.channelId, channelId)
  );
}

export const UserSocketManager: SocketListeners<'User'> = {
  ActivityChallengesUpdated: ({ userId, activityChallengeInfo, message, path }) => {
    ActivityStore.SetActivityChallengeInfo({ userId, activityChallengeInfo });
    ToastStore.Add({ message, path, delay: ToastDelayMs, userId });
  },
  ActivityUpdated: ({ userId, activityInfo, message, path, icon = null, source = null }) => {
    ActivityStore.SetActivityInfo({ userId, activityInfo });
    // The activity is already stored at this point, so a spoiler costs only the toast.
    if (isSpoiler(path)) return;
    // The push may concern another user than the active one; only for the active one may the toast
    // clear the activity.
    const canClearActivity = isSameId(userId, AuthStore.UserId);
    ToastStore.Add({
      message,
      path,
      delay: ToastDelayMs,
      userId,
      canClearActivity,
      icon: serverIcon(icon),
      source,
    });
  },
  ActivityMessagesUpdated: ({ userId, channelId, message, path }) => {
    // Whoever has this channel open is reading the message already, so it neither counts as unseen
    // nor brings a toast.
    if (isChannelOpen(channelId)) return;
    ActivityStore.IncrementActivityMessageChannelInfo({ userId, channelId });
    ToastStore.Add({ message, path, delay: ToastDelayMs });
  },
  ActivityMessageRequestsUpdated: (push) => ActivityStore.SetActivityMessageRequestInfo(push),
  LiveGameInfoUpdated: ({ liveGameInfo }) => HomeStore.SetLiveGameInfo(liveGameInfo),
  CardPullCountUpdated: ({ cardPullCount }) => ActivityStore.SetCardPullCount(cardPullCount),
};
