/*
 * Drives the skin modal through the props it gives to a stubbed list, first with a deletion that
 * the server refuses and then with one it accepts.
 */
import '@testing-library/react';
import { Api } from '@/api/Api';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { signIn, wait } from '@/features/profile/testing';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { DraggableList } from '@/ui/lists/draggable/DraggableList';
import type { FeedItemFields } from '@/ui/lists/feed/FeedItem';
import { showModal } from '@/ui/modals/testing';
import { ManageProfileSkinsModal } from './ManageProfileSkinsModal';

jest.useFakeTimers();
// Renders nothing, but records its props, which `rows` reads.
jest.mock('@/ui/lists/draggable/DraggableList', () => ({ DraggableList: jest.fn(() => null) }));
jest.mock('@/navigation/modals/ModalStore', () => ({
  ModalStore: { modalKeys: [], Modals: { Confirmation: jest.fn() } },
}));

/**
 * Skin 1 is the active one, while skin 2 gets selected and later deleted.
 */
const [active, selected] = [1, 2].map((id) => ({ id, skinId: id, userId: 'mara', isActive: id === 1 }));
/**
 * Takes the items of the latest render, so call it again after each change.
 */
const rows = () =>
  jest.mocked(DraggableList).mock.lastCall?.[0].items as unknown as FeedItemFields['ProfileSkinListItem'][];

test('a deletion that fails says so; one that goes through leaves the profile on the active skin', async () => {
  const [error, showError] = [new Error('offline'), jest.spyOn(ToastStore, 'Error')];
  signIn('mara');
  AuthStore.UpdateSkins({ skins: { 1: active, 2: selected } });
  AuthStore.SetSelectedSkinId(2);
  jest.mocked(ModalStore.Modals.Confirmation).mockResolvedValue({ confirmed: true } as never);
  // The first call rejects and later ones succeed with only skin 1 left.
  jest
    .spyOn(Api.User, 'DeleteProfileSkin')
    .mockRejectedValueOnce(error)
    .mockResolvedValue({ skins: { 1: active } });
  showModal(ManageProfileSkinsModal, { user: { id: 'mara', userName: 'mara' }, skins: [active, selected] });

  rows()[1].onDelete?.(selected);
  await wait();
  expect(showError).toHaveBeenCalledWith({ error });
  expect(rows()).toHaveLength(2);
  rows()[1].onDelete?.(selected);
  await wait();
  // One row remains, and the selection has moved from the deleted skin 2 to the active skin 1.
  expect([rows().length, AuthStore.SelectedSkinId]).toEqual([1, 1]);
});
