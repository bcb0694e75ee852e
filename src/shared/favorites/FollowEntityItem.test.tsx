/*
 * Renders the row against the real `AuthStore`, with the server call replaced. It checks that a
 * press on the row reaches the follow toggle, and when the move to the top is offered.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Api } from '@/api/Api';
import type { UserRecord } from '@/api/records/users';
import { ExploreEntities, FollowTypes, SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { FollowEntityItem } from './FollowEntityItem';

// Stored secrets read as absent and writes are dropped, so no test depends on the device.
jest.mock('@/platform/device/secrets', () => ({ readSecret: async () => null, writeSecret: async () => {} }));
jest.useFakeTimers();

const sport = SportTypes.NBA;
const row = { id: 1, entityType: ExploreEntities.Tag, entityId: 1, sport, label: 'Posterized' };
const aMoment = () => act(() => jest.advanceTimersByTimeAsync(100));

test("under a skin, a tag's row shows and toggles the account's follow", async () => {
  const unfollow = jest.spyOn(Api.Tag, 'UnfollowTag').mockResolvedValue({ success: true });
  await aMoment();
  AuthStore.Login({
    info: { id: 'mara', following: [{ type: FollowTypes.Tag, entityId: 1, sport }] } as UserRecord,
    authInfo: { userId: 'mara', token: 't', deviceId: 'd' },
  });
  // The follow was stored without a skin, yet a row with skin 5 must find it.
  render(<FollowEntityItem {...row} skinId={5} toggleFollowOnPress />);
  expect(screen.queryByLabelText('Favorited')).not.toBeNull();
  fireEvent.click(screen.getByText('Posterized'));
  await aMoment();
  expect(unfollow).toHaveBeenCalledWith({ tagId: 1, sport });
  expect(AuthStore.Following).toEqual([]);
});

// `minBumpIndex` stays at its default of 9: index 8 falls short, 9 is enough, and a drag under way
// withdraws the offer.
test.each([
  [{ index: 8 }, false],
  [{ index: 9 }, true],
  [{ index: 9, draggingId: 3 }, false],
])('with %j it offers the move to the top: %s', (props, isOffered) => {
  render(<FollowEntityItem {...row} {...props} onBumpToTop={() => {}} />);
  expect(screen.queryByLabelText('Move to top') !== null).toBe(isOffered);
});
