/*
 * Changes the account while a photo is being chosen, and checks that picking ends as a
 * cancellation.
 */
import { AuthStore } from '@/core/accounts/AuthStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { choosePhoto, releasePhoto } from '@/platform/photos/photos';
import { pickImage } from './pickImage';

// A plain object, so that the test can swap the user id.
jest.mock('@/core/accounts/AuthStore', () => ({ AuthStore: { UserId: 'mara' } }));
jest.mock('@/platform/photos/photos', () => ({ choosePhoto: jest.fn(), releasePhoto: jest.fn() }));

test('a photo that one account was choosing is not cropped for the next', async () => {
  const photo = { uri: 'photo' } as never;
  jest.mocked(choosePhoto).mockImplementation(async () => {
    Object.assign(AuthStore, { UserId: 'theo' });
    return photo;
  });
  const open = jest.spyOn(ModalStore, 'Open');
  await expect(pickImage({ width: 1, height: 1 })).rejects.toMatchObject({ code: 'E_PICKER_CANCELLED' });
  // The crop modal was never opened, yet the photo was released exactly once.
  expect([open.mock.calls, jest.mocked(releasePhoto).mock.calls]).toEqual([[], [[photo]]]);
});
