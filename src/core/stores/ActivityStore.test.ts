/*
 * Checks that marks are kept per account, and that badges, counts and optimistic hiding follow
 * from them. Each test signs in through AuthStore, feeds the store as the server's news would, and
 * reads the getters. All share one store that nothing resets, so marks left by one test are still
 * there in the next.
 */
import { Api } from '@/api/Api';
import { SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ActivityStore } from './ActivityStore';

// Jest hoists this call above the imports, so whatever they load gets the mocked module.
jest.mock('@/platform/device/secrets');

const signIn = (id: string) =>
  AuthStore.Login({ info: { id, userName: id }, authInfo: { userId: id, deviceId: 'd', token: 't' } });

test("each account keeps its own marks; the badges show the active one's", () => {
  signIn('ann');
  // Bob is not signed in yet. His marks are stored under his id and must not show while ann is
  // active.
  ActivityStore.SetActivityInfo({ userId: 'bob', activityInfo: { count: 2 } });
  ActivityStore.SetActivityConnectionInfo({
    userId: 'bob',
    activityConnectionInfo: { friendRequestInfo: {} },
  });
  // Pulls go to the active account, here ann. Text becomes a number: '3' gives 3, 'many' gives 0
  // and '4' gives 4, which is why bob still has 0 below.
  ActivityStore.SetCardPullCount('3');
  ActivityStore.SetCardPullCount('many');
  ActivityStore.SetCardPullCount('4');
  expect(ActivityStore).toMatchObject({
    ShowActivityBadge: false,
    HasFriendRequestInfo: false,
    CardPullCount: 4,
  });
  signIn('bob');
  expect(ActivityStore).toMatchObject({
    ShowActivityBadge: true,
    HasFriendRequestInfo: true,
    CardPullCount: 0,
  });
});

test('the badge hides while the activity is looked at, until the server tells of more', () => {
  signIn('ann');
  const activityInfo = { count: 1, bumpedAt: '2024-01-01T00:00:00Z' };
  ActivityStore.SetActivityInfo({ userId: 'ann', activityInfo });
  ActivityStore.ClearUserActivityInfoOptimistically();
  // Without a user the setter returns before it lowers the flag, so the badge stays hidden.
  ActivityStore.SetActivityInfo({ userId: null, activityInfo });
  expect(ActivityStore).toMatchObject({ ShowActivityBadge: false, UserActivityInfo: activityInfo });
  // The same info again, now for ann, is enough to bring the badge back.
  ActivityStore.SetActivityInfo({ userId: 'ann', activityInfo });
  expect(ActivityStore.ShowActivityBadge).toBe(true);
});

test('a channel counts once, and is seen before the server has heard of it', async () => {
  signIn('ann');
  const seen = jest.spyOn(Api.Message, 'MarkMessageChannelSeen').mockImplementation(async ({ channelId }) => {
    expect(ActivityStore.UserActivityMessageInfo).not.toHaveProperty(`${channelId}`);
    // The request fails, yet the call below must resolve and the mark must stay removed.
    throw new TypeError('Network request failed');
  });
  // Channel 7 comes twice and keeps the count 1.
  for (const channelId of [7, 7, 8])
    ActivityStore.IncrementActivityMessageChannelInfo({ userId: 'ann', channelId });
  ActivityStore.SetActivityMessageRequestInfo({
    userId: 'ann',
    activityMessageRequestInfo: { bumpedAt: '2024-01-01T00:00:00Z' },
  });
  expect(ActivityStore.UserActivityMessageInfo).toEqual({ 7: { count: 1 }, 8: { count: 1 } });
  // Two channels, plus one for the message requests.
  expect(ActivityStore.ActivityMessageBadgeNumber).toBe(3);

  await ActivityStore.MarkMessageChannelSeen({ channelId: 7 });
  expect(seen).toHaveBeenCalledTimes(1);
  // Channel 8 is left; this number leaves the message requests out.
  expect(ActivityStore.ActivityMessageUnreadBadgeNumber).toBe(1);
});

test('sports and groups are marked one by one', () => {
  signIn('ann');
  for (const sport of [SportTypes.NBA, SportTypes.NFL])
    ActivityStore.SetActivityChallengeInfo({ userId: 'ann', activityChallengeInfo: { sport } });
  // The second sport is added beside the first instead of replacing it.
  expect(Object.keys(ActivityStore.activityChallengeInfo.ann)).toEqual(['NBA', 'NFL']);

  ActivityStore.MarkGroupAsUpdated({ groupId: 1 });
  ActivityStore.MarkGroupAsUpdated({ groupId: 2 });
  ActivityStore.MarkGroupAsSeen({ groupId: 1 });
  // A group that has been seen loses its key; it is not set to false.
  expect(ActivityStore.GroupUnseenInfo).toEqual({ 2: true });
});
