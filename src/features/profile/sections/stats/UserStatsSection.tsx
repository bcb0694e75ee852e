/*
 * Turns a user record into a grid of tappable counts under a header that can lead to friend
 * requests. `statsOf` picks the stats by ownership and by the permissions in `connectionInfo`, and
 * `stat` formats each of them. The section is an observer, so the header's badge follows
 * `ActivityStore`.
 */
import { compact } from 'es-toolkit';
import { observer } from 'mobx-react';
import { View } from 'react-native';
import type { UserRecord } from '@/api/records/users';
import { AllEmojis } from '@/constants/Emojis';
import { ConnectionTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ActivityStore } from '@/core/stores/ActivityStore';
import { StringTools } from '@/core/tools/StringTools';
import type { SectionProps } from '@/features/profile/sections/SectionProps';
import { UserSectionHeader } from '@/features/profile/sections/UserSectionHeader';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import type { UserStat } from './UserStatDisplayItem';
import { UserStatGrid } from './UserStatGrid';

/**
 * A count that is missing or 0 shows as "0" without going through the abbreviation.
 */
const stat = (
  label: string,
  count: number | undefined,
  emojiId: string,
  onPress: () => unknown,
): UserStat => ({
  label,
  display: count ? StringTools.GetNumberAbbreviation(count) : '0',
  emojiId,
  onPress,
});

/**
 * `compact` drops the entries whose condition came out false or undefined, so the rest close up in
 * the grid. With nothing behind them, Games and Upvotes are disabled, while Polls Won and Cards
 * stay tappable and explain how to get some.
 */
function statsOf(user: UserRecord, isOwner: boolean): UserStat[] {
  const { id: userId, userName, gameViews, commentKarma, pollWins, cardCount } = user;
  const { canViewCounts, followingCount, followerCount, friendCount } = user.connectionInfo ?? {};
  const { Modals } = ModalStore;
  // Owners see their own counts whatever `canViewCounts` says. Friends is stricter and is for the
  // owner alone.
  const hasCounts = isOwner || canViewCounts;
  return compact([
    stat('Ranked Days', user.daysTopHundred, AllEmojis.OneHundred, () =>
      Modals.UserRankedDays({ userId, userName }),
    ),
    stat('Ranked Games', user.gamesTopTen, AllEmojis.Trophy, () =>
      Modals.UserRankedGames({ userId, userName }),
    ),
    {
      ...stat('Games', gameViews, AllEmojis.Eyes, () => Modals.UserGameViews({ user })),
      isDisabled: !gameViews,
    },
    {
      ...stat('Upvotes', commentKarma, AllEmojis.UpArrow, () => Modals.UserUpvotes({ user })),
      isDisabled: !commentKarma,
    },
    stat('Polls Won', pollWins, AllEmojis.BarChart, () =>
      pollWins
        ? Modals.UserPollRecords({ user })
        : Modals.GeneralTextDisplay({ body: 'Fill out and win any pre-game or live game poll' }),
    ),
    stat('Cards', cardCount, AllEmojis.Joker, () =>
      cardCount
        ? Navigation.UserCardCollection.Push({ userId, userName })
        : Modals.GeneralTextDisplay({ body: 'Open packs to get cards' }),
    ),
    hasCounts &&
      stat('Following', followingCount, AllEmojis.Smile, () =>
        Modals.ConnectionViewer({ userId, type: ConnectionTypes.Following }),
      ),
    hasCounts &&
      stat('Followers', followerCount, AllEmojis.Sunglasses, () =>
        Modals.ConnectionViewer({ userId, type: ConnectionTypes.Follower }),
      ),
    isOwner &&
      stat('Friends', friendCount, AllEmojis.Handshake, () =>
        Modals.ConnectionViewer({ type: ConnectionTypes.Friend }),
      ),
  ]);
}

/**
 * The refresh has to wait for the viewer's promise, or it would fetch the record before any
 * request was answered.
 */
async function openRequests() {
  await ModalStore.Modals.ConnectionViewer({ type: ConnectionTypes.FriendRequest });
  // Those that were answered there are no longer waiting, and some are friends now.
  AuthStore.GetMe();
}

/** A member's counts, each of which opens what lies behind it. Its owner also finds their friend requests here. */
export const UserStatsSection = observer(function UserStatsSection({
  user,
  isConfigurable: isOwner,
}: SectionProps) {
  const { canViewStats, friendRequestCount: count } = user.connectionInfo ?? {};
  // `canViewCounts` alone is not enough: a visitor without `canViewStats` sees no section at all.
  if (!isOwner && !canViewStats) return null;
  // Unseen requests keep the header's button there even when the record's count is 0 or missing;
  // the text then carries no number. With a count of 2 it reads "2 friend requests".
  const hasUnseen = ActivityStore.HasFriendRequestInfo;
  return (
    <View>
      <UserSectionHeader
        header="Stats"
        viewMoreText={
          count ? `${count} friend ${StringTools.Pluralize({ count, label: 'request' })}` : 'friend request'
        }
        badged={hasUnseen}
        onViewMore={isOwner && (count || hasUnseen) ? openRequests : null}
      />
      <UserStatGrid stats={statsOf(user, isOwner)} />
    </View>
  );
});
