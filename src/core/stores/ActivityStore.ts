/*
 * Holds marks of unseen things under each user's id and derives the active account's badges from
 * them. A setter copies the record of all users with one entry changed, and skips the write when
 * there is no user. The getters look up the entry of AuthStore.UserId, so a switch of accounts
 * recomputes them without any reloading. Two flags beside the records hide things early, until
 * newer info arrives. Where the server has to hear that something was seen, the local mark goes
 * first and the request follows.
 */
import { actionBound, computed, computedStruct, observable, observableRef, observableStruct } from 'mobx';
import { Api } from '@/api/Api';
import type {
  ActivityChallengeInfo,
  ActivityInfo,
  ActivityMessageInfo,
  ActivityMessageRequestInfo,
} from '@/api/records/activity';
import type { Id } from '@/api/records/common';
import type { GroupUnseenInfo } from '@/api/records/groups';
import type { ActivityConnectionInfo } from '@/api/records/users';
import { mayFail } from '@/api/tools/mayFail';
import { AppConfig } from '@/core/AppConfig';
import { AuthStore } from '@/core/accounts/AuthStore';

/**
 * Read-only, because a change is made by putting a new record in place of the old one.
 */
type ByUser<Value> = Readonly<Record<string, Value>>;

/**
 * Callers may pass AuthStore.UserId as it is, even when nobody is signed in: the setters check it.
 */
interface ForUser {
  userId: string | null | undefined;
}

/**
 * Copies the record without one key and leaves the original untouched. Null gives an empty record,
 * and a numeric id matches its text key: without 7, { 7: a, 8: b } becomes { 8: b }.
 */
function without<Value>(record: Readonly<Record<string, Value>> | null, key: Id): Record<string, Value> {
  const { [key]: _, ...others } = record ?? {};
  return others;
}

/**
 * Reads AuthStore.UserId on each call, which is what ties the computed getters to the active
 * account. An account never heard of and one whose entry was cleared both give null, while a
 * stored 0 stays 0.
 */
function ofActiveUser<Value>(byUser: ByUser<Value>): Value | null {
  return byUser[AuthStore.UserId ?? ''] ?? null;
}

/**
 * What waits unseen for each account on this device. Every getter tells of the active one, so that its badges
 * are there at once after a switch.
 */
class ActivityStoreClass {
  @observableStruct accessor activityInfo: ByUser<ActivityInfo | null> = {};
  @observableStruct accessor activityMessageInfo: ByUser<ActivityMessageInfo | null> = {};
  @observableStruct accessor activityChallengeInfo: ByUser<Record<string, ActivityChallengeInfo>> = {};
  @observableStruct accessor activityMessageRequestInfo: ByUser<ActivityMessageRequestInfo | null> = {};
  @observableStruct accessor activityConnectionInfo: ByUser<ActivityConnectionInfo | null> = {};
  @observableStruct accessor activityCardOfferInfo: ByUser<number> = {};
  @observableStruct accessor activityCardPullInfo: ByUser<number> = {};
  @observableRef accessor groupUnseenInfo: ByUser<GroupUnseenInfo | null> = {};
  /** Rises whenever an open inbox may be out of date. */
  @observable accessor messagesNonce = 0;
  /** Hides the badge while the user looks at the activity; what is unseen stays marked there. */
  @observable accessor optimisticallyClearedActivityInfo = false;
  /**
   * Raised by ClearUserConnectionInfoOptimistically and lowered by the next
   * SetActivityConnectionInfo. HasFriendRequestInfo does not take it into account.
   */
  @observable accessor optimisticallyClearedActivityConnectionInfo = false;

  @computed get UserActivityInfo() {
    return ofActiveUser(this.activityInfo);
  }

  /**
   * Missing info counts as 0, so a cleared account shows no badge.
   */
  @computed get UserActivityCount() {
    return this.UserActivityInfo?.count ?? 0;
  }

  @computed get UserActivityInfoClearedOptimistically() {
    return this.optimisticallyClearedActivityInfo;
  }

  @computed get ShowActivityBadge() {
    return !this.optimisticallyClearedActivityInfo && this.UserActivityCount !== 0;
  }

  /**
   * The check for a user comes first, so that news for nobody leaves a hidden badge hidden.
   * Otherwise the flag is lowered even if the info equals the old one: the server has told of it
   * anew, and the badge has to return.
   */
  @actionBound SetActivityInfo({ userId, activityInfo }: ForUser & { activityInfo: ActivityInfo | null }) {
    if (!userId) return;
    this.optimisticallyClearedActivityInfo = false;
    this.activityInfo = { ...this.activityInfo, [userId]: activityInfo };
  }

  @actionBound ClearActivityInfo() {
    this.SetActivityInfo({ userId: AuthStore.UserId, activityInfo: null });
  }

  /**
   * Touches the flag alone. UserActivityInfo keeps its value, so the activity can still mark what
   * is new.
   */
  @actionBound ClearUserActivityInfoOptimistically() {
    this.optimisticallyClearedActivityInfo = true;
    return true;
  }

  @computed get UserActivityMessageInfo() {
    return ofActiveUser(this.activityMessageInfo);
  }

  /**
   * Counts channels, not messages: { 7: { count: 1 }, 8: { count: 1 } } gives 2.
   */
  @computed get ActivityMessageUnreadBadgeNumber() {
    return Object.keys(this.UserActivityMessageInfo ?? {}).length;
  }

  /** All message requests together count as one. */
  @computed get ActivityMessageBadgeNumber() {
    return this.ActivityMessageUnreadBadgeNumber + (this.UserActivityMessageRequestInfo ? 1 : 0);
  }

  /**
   * Replaces all channels of the user at once; to change a single one, pass a copy of the others
   * along, as the methods below do.
   */
  @actionBound SetActivityMessageInfo(args: ForUser & { activityMessageInfo: ActivityMessageInfo | null }) {
    const { userId, activityMessageInfo } = args;
    if (!userId) return;
    this.activityMessageInfo = { ...this.activityMessageInfo, [userId]: activityMessageInfo };
  }

  /** Marks the channel as unseen. It counts once, however many messages arrive. */
  @actionBound IncrementActivityMessageChannelInfo({ userId, channelId }: ForUser & { channelId: Id }) {
    const channels = this.activityMessageInfo[userId ?? ''] ?? {};
    // A channel that is marked already keeps its count, and a new one starts at 1. Nothing is
    // added up here.
    const count = channels[channelId]?.count ?? 1;
    this.SetActivityMessageInfo({ userId, activityMessageInfo: { ...channels, [channelId]: { count } } });
    // Needed even when the marks stay equal: a second message in a marked channel changes no
    // count, but an open inbox still lacks it.
    this.TellOfMessages();
  }

  @actionBound TellOfMessages() {
    this.messagesNonce++;
  }

  /**
   * Works on the active account only. A channel without a mark is no error; the others are written
   * back as they were.
   */
  @actionBound ClearActivityMessageChannelInfo({ channelId }: { channelId: Id }) {
    this.SetActivityMessageInfo({
      userId: AuthStore.UserId,
      activityMessageInfo: without(this.UserActivityMessageInfo, channelId),
    });
  }

  @actionBound ClearAllActivityMessageChannelInfo() {
    this.SetActivityMessageInfo({ userId: AuthStore.UserId, activityMessageInfo: null });
  }

  /**
   * The mark goes before the request is sent, so the badge does not wait for the network. If the
   * request fails, the mark stays removed and the caller hears nothing of it.
   */
  readonly MarkMessageChannelSeen = async ({ channelId }: { channelId: Id }) => {
    this.ClearActivityMessageChannelInfo({ channelId });
    await mayFail(Api.Message.MarkMessageChannelSeen({ channelId }));
  };

  /**
   * The record's presence is what ActivityMessageBadgeNumber looks at, not what is in it. To take
   * that one off the badge, the entry has to become null.
   */
  @computedStruct get UserActivityMessageRequestInfo() {
    return ofActiveUser(this.activityMessageRequestInfo);
  }

  @actionBound SetActivityMessageRequestInfo(
    args: ForUser & { activityMessageRequestInfo: ActivityMessageRequestInfo | null },
  ) {
    const { userId, activityMessageRequestInfo } = args;
    if (!userId) return;
    this.activityMessageRequestInfo = {
      ...this.activityMessageRequestInfo,
      [userId]: activityMessageRequestInfo,
    };
  }

  @actionBound ClearActivityMessageRequestInfo() {
    this.SetActivityMessageRequestInfo({ userId: AuthStore.UserId, activityMessageRequestInfo: null });
  }

  /**
   * Same order as in MarkMessageChannelSeen: first the local mark, then a request that may fail.
   */
  readonly MarkMessageChannelRequestsSeen = async () => {
    this.ClearActivityMessageRequestInfo();
    await mayFail(Api.Message.MarkMessageChannelRequestsSeen());
  };

  @computed get UserActivityConnectionInfo() {
    return ofActiveUser(this.activityConnectionInfo);
  }

  /**
   * Asks only whether the record is there, so an empty friendRequestInfo counts too.
   */
  @computed get HasFriendRequestInfo() {
    return Boolean(this.UserActivityConnectionInfo?.friendRequestInfo);
  }

  @computed get UserActivityConnectionInfoClearedOptimistically() {
    return this.optimisticallyClearedActivityConnectionInfo;
  }

  /**
   * As with SetActivityInfo, new info ends the optimistic clearing, and a missing user changes
   * nothing.
   */
  @actionBound SetActivityConnectionInfo(
    args: ForUser & { activityConnectionInfo: ActivityConnectionInfo | null },
  ) {
    const { userId, activityConnectionInfo } = args;
    if (!userId) return;
    this.optimisticallyClearedActivityConnectionInfo = false;
    this.activityConnectionInfo = { ...this.activityConnectionInfo, [userId]: activityConnectionInfo };
  }

  @actionBound ClearActivityConnectionInfo() {
    this.SetActivityConnectionInfo({ userId: AuthStore.UserId, activityConnectionInfo: null });
  }

  @actionBound ClearUserConnectionInfoOptimistically() {
    this.optimisticallyClearedActivityConnectionInfo = true;
    return true;
  }

  /**
   * Adds to what is there instead of replacing it: after NBA and then NFL both are kept, while a
   * second NBA takes the place of the first. Null is ignored, since the sport to file it under
   * comes from the info itself.
   */
  @actionBound SetActivityChallengeInfo(
    args: ForUser & { activityChallengeInfo: ActivityChallengeInfo | null | undefined },
  ) {
    const { userId, activityChallengeInfo } = args;
    if (!userId || !activityChallengeInfo) return;
    const bySport = {
      ...this.activityChallengeInfo[userId],
      [activityChallengeInfo.sport]: activityChallengeInfo,
    };
    this.activityChallengeInfo = { ...this.activityChallengeInfo, [userId]: bySport };
  }

  @computed get CardOffersUnseenCount() {
    return ofActiveUser(this.activityCardOfferInfo) ?? 0;
  }

  @computed get CardPullCount() {
    return ofActiveUser(this.activityCardPullInfo) ?? 0;
  }

  /** Of the active user: only that one's pulls are told of. */
  @actionBound SetCardCounts(args: ForUser & { cardOffersUnseenCount?: number; cardPullCount?: unknown }) {
    // A missing offer count is stored as 0 and so wipes the former one. Offers go to the user
    // named here, pulls to the active one.
    const { userId, cardOffersUnseenCount = 0, cardPullCount } = args;
    if (userId)
      this.activityCardOfferInfo = { ...this.activityCardOfferInfo, [userId]: cardOffersUnseenCount };
    this.SetCardPullCount(cardPullCount);
  }

  /**
   * Removes the entry, which CardOffersUnseenCount then reads as 0.
   */
  @actionBound SetCardOffersSeen() {
    this.activityCardOfferInfo = without(this.activityCardOfferInfo, AuthStore.UserId ?? '');
  }

  /**
   * Accepts whatever was sent: '3' becomes 3, and what is no number, such as 'many' or undefined,
   * becomes 0 instead of NaN.
   */
  @actionBound SetCardPullCount(count: unknown) {
    const userId = AuthStore.UserId;
    if (userId) this.activityCardPullInfo = { ...this.activityCardPullInfo, [userId]: Number(count) || 0 };
  }

  /** The web app's tabs have no headers: what waits behind those of the phones is found in its main menu. */
  @computed get IsMenuBadged() {
    // The message number includes the requests, so a lone request is enough.
    const isWaiting = this.ShowActivityBadge || this.ActivityMessageBadgeNumber > 0;
    return AppConfig.IsWeb && (isWaiting || this.CardPullCount > 0 || this.CardOffersUnseenCount > 0);
  }

  @computed get GroupUnseenInfo() {
    return ofActiveUser(this.groupUnseenInfo);
  }

  /**
   * Leaving out groupUnseenInfo clears the user's entry to null.
   */
  @actionBound SetGroupUnseenInfo(args: ForUser & { groupUnseenInfo?: GroupUnseenInfo | null }) {
    const { userId, groupUnseenInfo = null } = args;
    if (userId) this.groupUnseenInfo = { ...this.groupUnseenInfo, [userId]: groupUnseenInfo };
  }

  /**
   * Spreading null is harmless, so this works for an account without marks too. Marking a group
   * twice leaves one key.
   */
  @actionBound MarkGroupAsUpdated({ groupId }: { groupId: Id }) {
    this.SetGroupUnseenInfo({
      userId: AuthStore.UserId,
      groupUnseenInfo: { ...this.GroupUnseenInfo, [groupId]: true },
    });
  }

  /**
   * Drops the key instead of setting it to false, so the keys left are the groups still unseen.
   */
  @actionBound MarkGroupAsSeen({ groupId }: { groupId: Id }) {
    this.SetGroupUnseenInfo({
      userId: AuthStore.UserId,
      groupUnseenInfo: without(this.GroupUnseenInfo, groupId),
    });
  }

  /**
   * Leaves an empty record, not null, and GroupUnseenInfo passes that difference on.
   */
  @actionBound MarkAllGroupsSeen() {
    this.SetGroupUnseenInfo({ userId: AuthStore.UserId, groupUnseenInfo: {} });
  }
}

export const ActivityStore = new ActivityStoreClass();
