/*
 * Drives the member screen with stubbed requests: when the feed appears, which skin comes first,
 * what a retry and a change of account do, and when a block replaces the profile. `open` sets the
 * answers, signs in and renders; the tests then scroll or press and read the page's text.
 * Sections, feed and modals are replaced, so that the results depend on the screen and its frame.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Api } from '@/api/Api';
import { signIn, wait } from '@/features/profile/testing';
import type { UserModel } from '@/models/fans/UserModel';
import { ModalStore } from '@/navigation/modals/ModalStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { press } from '@/ui/modals/testing';
import { UserScreen } from './UserScreen';

/**
 * Records the props of each draw, for counting draws and for reaching the current user model. The
 * `mock` prefix lets the hoisted `jest.mock` factory refer to it.
 */
const mockSections = jest.fn((_props: { user: UserModel }) => null);

jest.useFakeTimers();
jest.mock('@/navigation/modals/ModalStore', () => ({
  ModalStore: { modalKeys: [], LeaveAccount() {}, Modals: { Menu: jest.fn(), Confirmation: jest.fn() } },
}));
// Memoised, so that a call means a changed prop; without `memo` a redraw of the screen alone would
// count.
jest.mock('@/features/profile/sections/UserProfileSections', () => ({
  UserProfileSections: require('react').memo((props: { user: UserModel }) => mockSections(props)),
}));
jest.mock('@/features/profile/feed/UserFeedSection', () => ({ UserFeedSection: () => 'the feed' }));

const shown = () => document.body.textContent;

async function scrollTo(scrollTop: number) {
  fireEvent.scroll(screen.getByTestId('profile-page'), { target: { scrollTop } });
  await wait();
}

async function open({ isActive = false, failsFirst = false } = {}) {
  const request = jest.spyOn(Api.User, 'GetUser').mockResolvedValue({
    user: { id: '2', userName: 'theo', name: 'Theo', connectionInfo: { canViewFeed: true } },
    skins: { 7: { id: 7, skinId: 7, userId: '2', isActive, displayInfo: { name: 'On ice' } } },
  });
  // Queued ahead of the lasting answer: the first request fails and the retry gets the profile.
  if (failsFirst) request.mockRejectedValueOnce(new Error('offline'));
  jest.spyOn(Api.Collecting, 'GetUserOpenListingCount').mockResolvedValue({ count: 0 });
  signIn('mara');
  render(<UserScreen {...({ route: { params: { userName: 'theo' } } } as ScreenProps<'User'>)} />);
  await wait();
  return request;
}

test('the first scroll brings the feed, and none draws the sections again', async () => {
  await open();
  expect(shown()).not.toContain('the feed');
  mockSections.mockClear();
  // The last offset returns to the top, where the feed must remain once it has been brought in.
  for (const offset of [10, 60, 300, 0]) await scrollTo(offset);
  expect(shown()).toContain('the feed');
  expect(mockSections).not.toHaveBeenCalled();
});

test('it opens on the active skin, which has no feed, and a follow outlasts the switch', async () => {
  await open({ isActive: true });
  await scrollTo(60);
  expect(shown()).toContain('On ice');
  expect(shown()).not.toContain('the feed');
  // The follow is set on the model alone. The press below builds a new model, which must take it
  // over.
  act(() => mockSections.mock.lastCall?.[0].user.setConnectionInfo({ isFollowing: true, canViewFeed: true }));
  press('Main profile');
  await wait();
  expect(shown()).toMatch(/Theo@theo.*Following.*the feed/);
});

test('a failed load can be tried again, and another account sees nothing before its own answer', async () => {
  const request = await open({ failsFirst: true });
  press('Try again');
  await wait();
  expect(shown()).toContain('@theo');
  // A promise that never settles holds the second account's load open, so that the page can be
  // read before its answer.
  request.mockReturnValue(new Promise(() => {}));
  act(() => signIn('ines'));
  await wait();
  expect(shown()).not.toContain('@theo');
});

test.each([true, false])('a block that goes through (%s) takes the place of the profile', async (success) => {
  await open();
  // The menu picks `block` and the confirmation agrees, so the two runs differ only in the
  // server's `success`.
  jest.mocked(ModalStore.Modals.Menu).mockResolvedValue({ confirmed: true, value: 'block' });
  jest.mocked(ModalStore.Modals.Confirmation).mockResolvedValue({ confirmed: true } as never);
  jest.spyOn(Api.User, 'BlockUser').mockResolvedValue({ success });
  press('More');
  await wait();
  expect(shown()?.includes('You have blocked this member')).toBe(success);
});
