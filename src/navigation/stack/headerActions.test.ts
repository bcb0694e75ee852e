/*
 * Checks which icon a route gets and how the card album's icon switches between opening a menu and
 * ending an update. The user id is fixed to 'u1', so album 1 is the user's own and album 2 is not.
 */
import { AuthStore } from '@/core/accounts/AuthStore';
import { AlbumStore } from '@/models/cards/AlbumStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { headerIcon, pressHeaderIcon } from './headerActions';

jest.spyOn(AuthStore, 'UserId', 'get').mockReturnValue('u1');
jest.spyOn(Navigation, 'Push').mockResolvedValue();

AlbumStore.AddAlbums([
  { id: 1, userId: 'u1' },
  { id: 2, userId: 'u2' },
] as never);
// Plain id 2 exists among the albums but not here, which is why `CardAlbum` with id 2 expects no
// icon.
AlbumStore.AddCardAlbums([{ id: 1, userId: 'u1' }] as never);

test.each([
  ['Standings', {}, undefined, null],
  ['Team', {}, undefined, 'share'],
  ['Team', {}, 'cog', 'cog'],
  ['Game', {}, 'cog', 'share'],
  ['Album', { albumId: 1 }, undefined, 'ellipsis'],
  ['Album', { albumId: 2 }, 'cog', null],
  ['CardAlbum', { cardAlbumId: 2 }, undefined, null],
  ['MessageChannel', { channelId: 1 }, undefined, null],
] as const)('the icon of %s with %j, when its screen asks for %s, is %s', (name, params, asked, icon) => {
  expect(headerIcon({ name, params }, asked)).toBe(icon);
});

test('the cards of a gallery are moved until its icon is pressed again', async () => {
  const route = { name: 'CardAlbum', params: { cardAlbumId: 1 } };
  // Not awaited yet: the action runs as far as its open menu, and the promise cannot settle until
  // the next line confirms that menu.
  const press = pressHeaderIcon(route, jest.fn());
  ModalStore.Confirm(ModalStore.modalKeys[0], { value: 'update' });
  await press;
  expect(headerIcon(route)).toBe('checkmark');
  await pressHeaderIcon(route, jest.fn());
  expect(headerIcon(route)).toBe('ellipsis');
  expect(ModalStore.HasActiveModals).toBe(false);
});
