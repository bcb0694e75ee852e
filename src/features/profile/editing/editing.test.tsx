/*
 * Checks the editing of the own profile through its modals, with the API calls replaced by spies
 * and the results read back from AuthStore. The cases cover what "Done" sends, which account or
 * skin an answer lands on, and which rows the banner drawer offers. Each test begins by signing
 * in, since the modals and the upload work on the active account.
 */
import { fireEvent, screen } from '@testing-library/react';
import { Api } from '@/api/Api';
import { MediaServiceApi } from '@/api/MediaServiceApi';
import type { SkinMap } from '@/api/records/users';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { signIn, wait } from '@/features/profile/testing';
import { press, showModal } from '@/ui/modals/testing';
import { EditProfileModal } from './EditProfileModal';
import { KivoImageService } from './KivoImageService';
import { ProfileBannerModal } from './ProfileBannerModal';

jest.useFakeTimers();
// Stands in for the picker, so that an upload goes straight on to the mocked media service.
jest.mock('@/shared/images/pickImage', () => ({ pickImage: async () => ({}) }));

const type = (placeholder: string, value: string) =>
  fireEvent.change(screen.getByPlaceholderText(placeholder), { target: { value } });
const rows = () => screen.getAllByRole('menuitem').map(({ textContent }) => textContent);

/**
 * Skin 7 has two extra banners of its own, unlike the profile's, so a test can tell which of the
 * two was used.
 */
const skins: SkinMap = {
  7: { id: 7, skinId: 7, userId: 'mara', displayInfo: { extraBannerKeys: ['x', 'y'] } },
};

test('"Done" sends what was typed or emptied, and a failure keeps it for the next press', async () => {
  signIn('mara', { additionalInfo: { twitter: 'old', youtube: null } });
  // The first request fails and later ones succeed, which is why "Done" is pressed twice below.
  const save = jest
    .spyOn(Api.User, 'UpdateProfile')
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue({ user: { id: 'mara', userName: 'mara', name: 'Saved' }, skins });
  const showError = jest.spyOn(ToastStore, 'Error');
  const { answer } = showModal(EditProfileModal, {});
  // One character over the limit: the toast appears and no request is made, as the count of calls
  // at the end confirms.
  type('Name', 'x'.repeat(81));
  press('Done');
  await wait();
  expect(showError).toHaveBeenCalledWith({ message: 'Name must be 80 characters or less' });

  type('Name', 'x'.repeat(80));
  type('Twitter handle', '');
  for (const _try of [1, 2]) {
    press('Done');
    await wait();
  }
  // Both presses send the same fields. The emptied handle goes as '' and not left out, while the
  // untouched youtube is absent.
  const sent = [{ name: 'x'.repeat(80), twitter: '', skinId: null }];
  expect(save.mock.calls).toEqual([sent, sent]);
  expect([await answer, AuthStore.Info?.name, AuthStore.Skins]).toEqual([{ success: true }, 'Saved', skins]);
});

test.each([null, 7])(
  'a banner (skin %s) that arrives after a switch stays with its account',
  async (skinId) => {
    signIn('mara');
    jest.spyOn(MediaServiceApi.User, 'UploadBanner').mockImplementation(async () => {
      // The switch happens while the upload is under way, so theo is active when the answer
      // arrives.
      signIn('theo');
      return { bannerKey: 'new', extraBannerKeys: [], karma: 5, skins };
    });
    await KivoImageService.UploadUserBanner({ index: 0, skinId });
    // Accounts stand in the order of signing in: mara, then theo. Without a skin mara gets 'new';
    // with skin 7 neither profile's own banner changes.
    expect(AuthStore.accounts.map(({ info }) => info.bannerKey)).toEqual([
      undefined,
      skinId ? undefined : 'new',
    ]);
    expect(AuthStore.Skins).toEqual({});
  },
);

// At 999 an extra banner that exists is still not offered; at 1000 one can be added, until four
// extras make five banners in all.
test.each([
  [999, ['a'], ['Update']],
  [1000, [], ['Update', 'Add another banner']],
  [1000, ['a', 'b', 'c', 'd'], ['Update', 'Update 2nd', 'Update 3rd', 'Update 4th', 'Update 5th']],
])('with %i karma and the extra banners %j the drawer offers %j', (karma, extraBannerKeys, labels) => {
  signIn('mara', { karma, extraBannerKeys });
  showModal(ProfileBannerModal, {});
  expect(rows()).toEqual(labels);
});

test("removing a skin's banner changes that skin, and not the profile", async () => {
  signIn('mara', { karma: 1000, extraBannerKeys: ['a'] });
  AuthStore.UpdateSkins({ skins });
  AuthStore.SetSelectedSkinId(7);
  const remove = jest.spyOn(Api.User, 'RemoveExtraBannerKey').mockResolvedValue({ extraBannerKeys: ['y'] });
  showModal(ProfileBannerModal, {});
  // The main banner counts as the first, so the 2nd is the first extra: 'x' on skin 7, where the
  // profile would have 'a'.
  press('Remove 2nd');
  await wait();
  expect(remove).toHaveBeenCalledWith({ bannerKey: 'x', skinId: 7 });
  expect([AuthStore.ExtraBannerKeys, AuthStore.Info?.extraBannerKeys]).toEqual([['y'], ['a']]);
});
