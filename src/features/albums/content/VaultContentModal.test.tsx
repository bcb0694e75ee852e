/*
 * Checks the album chooser when its first load fails: an album can still be created, but saving
 * waits for a successful load. After the retry, the ticks from the server and the user's own are
 * merged and sent together.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { Api } from '@/api/Api';
import { ActivityEntities } from '@/constants/SharedConstants';
import { VaultContentModal } from './VaultContentModal';

// CreateAlbum answers at once with album 3, so no modal has to be driven.
jest.mock('@/navigation/modals/ModalStore', () => ({
  ModalStore: {
    modalKeys: [],
    Modals: { CreateAlbum: async () => ({ confirmed: true, album: { id: 3, name: 'New' } }) },
  },
}));

test('nothing is saved before it is known which albums hold the play, and those keep it', async () => {
  const type = ActivityEntities.Play;
  const albums = [1, 2].map((id) => ({ id, name: `Album ${id}` }));
  // The first load fails and later ones succeed, with the play already in album 2.
  jest
    .spyOn(Api.Vault, 'GetVaultInfo')
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue({ albums, contents: [{ id: 9, albumId: 2, type }] });
  jest.spyOn(Api.Vault, 'VaultContent').mockResolvedValue({ success: true });
  const onConfirm = jest.fn();
  const props = { contentId: 5, type, onConfirm } as unknown as ComponentProps<typeof VaultContentModal>;
  await act(async () => render(<VaultContentModal {...props} />));

  fireEvent.click(screen.getByText('Create album'));
  await screen.findByText('New');
  // The new album is ticked by now, so the failed load is what keeps the button disabled.
  expect(screen.getByRole('button', { name: 'Add play' }).getAttribute('aria-disabled')).toBe('true');

  fireEvent.click(screen.getByText('Try again'));
  await screen.findByText('Album 1');
  // The new album was in the list before the retry and stays first; album 2 follows because it
  // holds the play.
  expect(screen.getAllByRole('checkbox').map(({ textContent }) => textContent)).toEqual([
    'New',
    'Album 2',
    'Album 1',
  ]);
  fireEvent.click(screen.getByText('Add play'));
  await waitFor(() => expect(onConfirm).toHaveBeenCalledWith({ albumIds: [2, 3] }));
});
