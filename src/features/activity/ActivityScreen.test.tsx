/*
 * Opens the screen as ann with a count of 2 and closes it again, after a load that worked and
 * after one that failed, to see what becomes of the badge.
 */
import { act, render } from '@testing-library/react';
import { Api } from '@/api/Api';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ActivityStore } from '@/core/stores/ActivityStore';
import { ActivityScreen } from './ActivityScreen';

const props = { navigation: { addListener: () => () => {} } } as unknown as ActivityScreen['props'];
const answer = { activities: [], announcements: [], notifications: [], activityInfo: null, userId: 'ann' };

test.each([
  ['marks what it has shown as seen', async () => answer, true],
  ['that could not load gives the badge back', () => Promise.reject(new Error('offline')), false],
])('closing a screen %s', async (_, request, isSeen) => {
  jest.spyOn(AuthStore, 'LoggedIn', 'get').mockReturnValue(true);
  jest.spyOn(AuthStore, 'UserId', 'get').mockReturnValue('ann');
  jest.spyOn(Api.Activity, 'GetActivity').mockImplementation(request);
  const clear = jest
    .spyOn(Api.Activity, 'ClearActivityInfo')
    .mockClear()
    .mockResolvedValue({ success: true });
  ActivityStore.SetActivityInfo({ userId: 'ann', activityInfo: { count: 2 } });

  // The asynchronous act lets the request settle, so a successful load has been reported before
  // the screen closes.
  const { unmount } = await act(async () => render(<ActivityScreen {...props} />));
  // Opening hides the badge but keeps the count, which is how it can be given back.
  expect(ActivityStore).toMatchObject({ ShowActivityBadge: false, UserActivityCount: 2 });
  unmount();
  // One or the other: the server is told, or the badge returns.
  expect([clear.mock.calls.length > 0, ActivityStore.ShowActivityBadge]).toEqual([isSeen, !isSeen]);
});
