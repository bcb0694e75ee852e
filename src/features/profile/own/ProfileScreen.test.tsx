/*
 * Checks which skin the user's own profile opens on, over a first visit, a second one and a change
 * of account. `AuthStore` is not replaced and outlives the unmounted screen, which is what the
 * second visit depends on.
 */
import { act, render } from '@testing-library/react';
import { Api } from '@/api/Api';
import { AuthStore } from '@/core/accounts/AuthStore';
import { signIn, wait } from '@/features/profile/testing';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { press } from '@/ui/modals/testing';
import { ProfileScreen } from './ProfileScreen';

jest.useFakeTimers();
jest.mock('@/features/profile/sections/UserProfileSections', () => ({ UserProfileSections: () => null }));

const shown = () => document.body.textContent;

async function open() {
  const view = render(<ProfileScreen {...({} as ScreenProps<'Profile'>)} />);
  await wait();
  return view;
}

test("only an account's first visit opens on its active skin, also after a switch under the open screen", async () => {
  jest.spyOn(Api.User, 'GetMe').mockRejectedValue(new Error('offline'));
  jest.spyOn(Api.User, 'GetChecklistsAndInfo').mockResolvedValue({ checklists: [] });
  // The skin's name carries the id that was asked for, so the page's text tells whose skins
  // arrived.
  jest.spyOn(Api.User, 'GetProfileSkins').mockImplementation(async ({ userId }) => ({
    skins: {
      7: {
        id: 7,
        skinId: 7,
        userId: String(userId),
        isActive: true,
        displayInfo: { name: `${userId} on ice` },
      },
    },
  }));
  signIn('mara');
  const first = await open();
  expect(shown()).toMatch(/mara on ice.*Edit skin/);
  // This is the pick that the second visit must keep, although the answer still calls skin 7
  // active.
  press('Main profile');
  await wait();
  first.unmount();

  await open();
  expect([shown()?.includes('Edit profile'), AuthStore.SelectedSkinId]).toEqual([true, null]);
  // The screen stays mounted, and for the new account this counts as a first visit.
  act(() => signIn('theo'));
  await wait();
  expect(shown()).toMatch(/theo on ice.*Edit skin/);
});
