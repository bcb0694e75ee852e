/*
 * Presses the friend button of ConnectModal three times, under different outcomes, and checks
 * after each press both the user model and what is on screen.
 */
import { act, screen } from '@testing-library/react';
import { Api } from '@/api/Api';
import { UserModel } from '@/models/fans/UserModel';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { press, showModal } from '@/ui/modals/testing';
import { ConnectModal } from './ConnectModal';

jest.useFakeTimers();
jest.mock('@/navigation/modals/ModalStore', () => ({
  ModalStore: { modalKeys: [], Modals: { Confirmation: jest.fn() } },
}));

test('a friend goes only once the user has confirmed and the server has agreed', async () => {
  const connectionInfo = { canFriend: true, isFriends: true, isFollowing: true };
  const user = new UserModel({ id: '2', userName: 'theo', connectionInfo });
  // Only the first request fails. If the declined round reached the server, it would use up that
  // failure, and the second round would already end the friendship.
  jest
    .spyOn(Api.Connection, 'RemoveFriend')
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue({ ...connectionInfo, isFriends: false });
  showModal(ConnectModal, { user });

  // The rounds build on each other, so their order matters: declined, confirmed but offline, then
  // confirmed and accepted.
  for (const [confirmed, isFriends] of [
    [false, true],
    [true, true],
    [true, false],
  ]) {
    jest.mocked(ModalStore.Modals.Confirmation).mockResolvedValue({ confirmed } as never);
    press('Friends');
    await act(() => jest.advanceTimersByTimeAsync(1000));
    // For a friend the word Following is plain text. It becomes a button once the friendship is
    // over, since the user still follows.
    const unfollow = screen.queryByRole('button', { name: 'Following' });
    expect([user.isFriends, unfollow === null]).toEqual([isFriends, isFriends]);
  }
});
