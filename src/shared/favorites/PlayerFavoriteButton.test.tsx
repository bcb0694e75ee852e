/*
 * Follows a favourite from the press to the server's answer, with the request held open so that
 * each test can settle it. Before each test an account without follows signs in and presses the
 * button. The tests then accept, refuse or lose the request and look at the label and the error
 * toasts.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Api } from '@/api/Api';
import type { SuccessAnswer } from '@/api/records/common';
import type { FollowRecord, UserRecord } from '@/api/records/users';
import { FollowTypes, SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { PlayerFavoriteButton } from './PlayerFavoriteButton';

jest.mock('@/platform/device/secrets', () => ({ readSecret: async () => null, writeSecret: async () => {} }));
jest.useFakeTimers();

/**
 * Settles the latest `FollowPlayer` call; set by the replacement in `beforeEach`.
 */
let request: { resolve(answer: SuccessAnswer): void; reject(error: Error): void };

const player = { type: FollowTypes.Player, sport: SportTypes.NBA };

/**
 * Loses the answer while deciding what the server holds: `following` is what the account's record
 * shows when it is fetched afterwards. `GetMe` has to be replaced before the rejection sets that
 * off.
 */
function lose(following: FollowRecord[]) {
  const user = { id: 'mara', following } as UserRecord;
  jest.spyOn(Api.User, 'GetMe').mockResolvedValue({ user, activityConnectionInfo: null });
  request.reject(new Error('Offline'));
}

const aMoment = () => act(() => jest.advanceTimersByTimeAsync(100));
const label = () => screen.getByRole('button').textContent;
const signIn = (userId: string) =>
  act(() =>
    AuthStore.Login({
      info: { id: userId, following: [] as UserRecord['following'] } as UserRecord,
      authInfo: { userId, token: 't', deviceId: 'd' },
    }),
  );

beforeEach(async () => {
  // The reset clears earlier calls, so each case counts its toasts from zero.
  jest.spyOn(ToastStore, 'Error').mockReset().mockImplementation();
  jest.spyOn(Api.Player, 'FollowPlayer').mockImplementation(
    () =>
      new Promise((resolve, reject) => {
        request = { resolve, reject };
      }),
  );
  await aMoment();
  signIn('mara');
  render(<PlayerFavoriteButton entityId={7} sport={SportTypes.NBA} />);
  fireEvent.click(screen.getByRole('button'));
  await aMoment();
});

// The last two columns are the label afterwards and the number of toasts. A lost answer is no
// proof of a lost follow, hence the two cases for it.
test.each([
  ['stays when it is accepted', () => request.resolve({ success: true }), 'Favorited', 0],
  ['is undone when it is refused', () => request.resolve({ success: false }), 'Favorite', 1],
  ['is undone when it was lost', () => lose([]), 'Favorite', 1],
  ['stays when only the answer was lost', () => lose([{ entityId: 7, ...player }]), 'Favorited', 0],
])('a new favourite shows at once, and %s', async (_, settle, after, toasts) => {
  expect(label()).toBe('Favorited');
  await act(async () => settle());
  expect(label()).toBe(after);
  expect(ToastStore.Error).toHaveBeenCalledTimes(toasts);
});

// The second account follows nobody, so its label must read as not followed, whatever happens to
// the first account's request.
test('a failure after a switch of account leaves the new account alone', async () => {
  signIn('theo');
  await act(async () => request.reject(new Error('Offline')));
  expect(label()).toBe('Favorite');
});
