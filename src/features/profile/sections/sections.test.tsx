/*
 * Renders profile sections against stubbed modals and spied API calls, then checks what they show
 * and which requests follow. Timers are fake, so pending promises and delays move on only when
 * `wait` advances the clock. The spies sit on shared objects, hence each `GetMe` spy is cleared
 * before its calls are counted.
 */
import { act, render, screen } from '@testing-library/react';
import { range } from 'es-toolkit';
import { createRef } from 'react';
import { Api } from '@/api/Api';
import type { UserFeedItem } from '@/api/records/users';
import { AuthStore } from '@/core/accounts/AuthStore';
import { UserFeedSection } from '@/features/profile/feed/UserFeedSection';
import { wait } from '@/features/profile/testing';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import { showEnd } from '@/ui/lists/testing';
import { press } from '@/ui/modals/testing';
import { UserFollowingSection } from './favorites/UserFollowingSection';
import { UserStatsSection } from './stats/UserStatsSection';

// `wait` advances Jest's clock, which works only while the fake one is installed.
jest.useFakeTimers();
// The stubs return undefined, so a section that awaits one of these modals goes on at once, as if
// it had been closed.
jest.mock('@/navigation/modals/ModalStore', () => ({
  ModalStore: { modalKeys: [], Modals: { UserFavorites: jest.fn(), ConnectionViewer: jest.fn() } },
}));

const user = { id: '1', userName: 'mara' };

// Six stats are open to whoever may view them, two more need `canViewCounts`, and the ninth is the
// owner's Friends. The tenth button is the header's, for waiting requests. Disabled stats still
// count as buttons.
test.each([
  { connectionInfo: { canViewCounts: true }, isConfigurable: false, buttons: 0 },
  { connectionInfo: { canViewStats: true, friendRequestCount: 1 }, isConfigurable: false, buttons: 6 },
  { connectionInfo: { canViewStats: true, canViewCounts: true }, isConfigurable: false, buttons: 8 },
  { connectionInfo: {}, isConfigurable: true, buttons: 9 },
  { connectionInfo: { friendRequestCount: 1 }, isConfigurable: true, buttons: 10 },
])('the stats show $buttons buttons for $connectionInfo', ({ connectionInfo, isConfigurable, buttons }) => {
  render(
    <UserStatsSection user={{ ...user, connectionInfo }} skinId={null} isConfigurable={isConfigurable} />,
  );
  expect(screen.queryAllByRole('button')).toHaveLength(buttons);
});

test('answered friend requests are no longer counted', async () => {
  const getMe = jest.spyOn(AuthStore, 'GetMe').mockClear().mockResolvedValue();
  render(
    <UserStatsSection
      user={{ ...user, connectionInfo: { friendRequestCount: 2 } }}
      skinId={null}
      isConfigurable
    />,
  );
  press('2 friend requests, Stats');
  await wait();
  expect(getMe).toHaveBeenCalledTimes(1);
});

// Without a skin one `GetMe` is expected and no list request; with skin 7 it is two list requests
// and no `GetMe`.
test.each([
  { skinId: null, records: 1, lists: 0 },
  { skinId: 7, records: 0, lists: 2 },
])(
  'managed favourites are loaded again from where they came, with skin $skinId',
  async ({ skinId, records, lists }) => {
    const getMe = jest.spyOn(AuthStore, 'GetMe').mockClear().mockResolvedValue();
    const getList = jest.spyOn(Api.User, 'GetUserFollowing').mockClear().mockResolvedValue({ following: [] });
    render(<UserFollowingSection user={user} skinId={skinId} isConfigurable />);
    press('Manage, Favorites');
    await wait();
    expect(getMe).toHaveBeenCalledTimes(records);
    expect(getList).toHaveBeenCalledTimes(lists);
  },
);

test('a feed that is cut back while a page is on its way goes on without a gap', async () => {
  const itemOf = (id: number): UserFeedItem => ({
    id,
    type: 'General',
    createdAt: '2020-01-01T00:00:00Z',
    additionalInfo: { display: `#${id}` },
  });
  // Each page holds the twenty ids after `before`: none gives 1 to 20, and 20 gives 21 to 40.
  jest
    .spyOn(Api.User, 'GetFeed')
    .mockImplementation(async ({ before }) => range(1, 21).map((step) => itemOf(Number(before ?? 0) + step)));
  const feed = createRef<UserFeedSection>();
  render(
    <ScreenScrollView testID="page">
      <UserFeedSection ref={feed} user={user} />
    </ScreenScrollView>,
  );
  // The second pass truncates right after reaching the end, with no wait between, so the page just
  // asked for is still pending.
  for (const isCut of [false, true, false]) {
    await wait();
    showEnd(screen.getByTestId('page'));
    if (isCut) act(() => feed.current?.truncateItems());
  }
  await wait();
  // `range` leaves out its end, so this expects 1 to 40, in order and without repeats.
  expect(document.body.textContent?.match(/#\d+/g)).toEqual(range(1, 41).map((id) => `#${id}`));
});
