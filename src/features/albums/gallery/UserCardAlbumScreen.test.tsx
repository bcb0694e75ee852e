/*
 * Renders the gallery screen against mocked requests and drives it through the shared editing
 * flag, as a header would. The tests count save and load calls and visible editors, which shows
 * which of several mounted screens obeys the flag. User u1 is logged in, so gallery 1 is their own
 * and other ids belong to u2.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Api } from '@/api/Api';
import type { GalleryCards } from '@/api/records/albums';
import type { UserRecord } from '@/api/records/users';
import { AuthStore } from '@/core/accounts/AuthStore';
import { AlbumStore } from '@/models/cards/AlbumStore';
import type { CompactEntityCardDisplayProps } from '@/shared/cards/CompactEntityCardDisplay';
import { UserCardAlbumScreen } from './UserCardAlbumScreen';

// One button replaces the card, so that a sale can be triggered without the real card's menu.
jest.mock('@/shared/cards/CompactEntityCardDisplay', () => ({
  CompactEntityCardDisplay: ({ card, onCardQuickSold }: CompactEntityCardDisplayProps) => (
    <input type="button" value={`Sell ${card.id}`} onClick={() => onCardQuickSold?.(card.id)} />
  ),
}));

const owner = { id: 'u1', userName: 'u1' } as UserRecord;
let cards: GalleryCards;
const save = jest.spyOn(Api.Vault, 'UpdateCardAlbumContent');
const load = jest.spyOn(Api.Vault, 'GetCardAlbumContent');

beforeAll(() => AuthStore.Login({ info: owner, authInfo: { userId: 'u1', token: 't', deviceId: 'd' } }));

beforeEach(() => {
  // The load mock reads this variable when it is called, so a test can fill it before opening the
  // screen. An empty object still counts as a gallery, unlike missing cards.
  cards = {};
  save.mockReset().mockResolvedValue({ success: true });
  load.mockReset().mockImplementation(async ({ cardAlbumId: id }) => ({
    cardAlbumInfo: {
      id,
      name: 'Wall',
      user: id === 1 ? owner : { ...owner, id: 'u2' },
      cards,
      numRows: 1,
      numColumns: 2,
      maxRows: 5,
      maxColumns: 5,
    },
  }));
});

const open = (cardAlbumId = 1) => act(async () => render(<UserCardAlbumScreen cardAlbumId={cardAlbumId} />));
const setFlag = (value: boolean) => act(async () => AlbumStore.SetIsUpdatingGallery(value));
/**
 * A screen draws one such button while it edits, so this counts the editing screens.
 */
const editors = () => screen.queryAllByLabelText('Add row').length;

test('clearing the flag saves, a refusal keeps the editing, and leaving saves nothing', async () => {
  const { unmount } = await open();
  await setFlag(true);
  // After the refusal the flag is down while the editor still edits, so it has to be raised again
  // before another clearing can save.
  save.mockResolvedValueOnce({ success: false });
  await setFlag(false);
  expect(editors()).toBe(1);

  await setFlag(true);
  await setFlag(false);
  expect(editors()).toBe(0);

  await setFlag(true);
  unmount();
  // Two saves are the refused one and the accepted one; unmounting adds none.
  expect([save.mock.calls.length, AlbumStore.isUpdatingGallery]).toEqual([2, false]);
});

test('of two screens of one gallery the upper edits and saves, and the lower loads anew after it', async () => {
  await open();
  const upper = await open();
  await setFlag(true);
  expect(editors()).toBe(1);
  await setFlag(false);
  await act(async () => upper.unmount());
  // Three loads: one for each mount, and one more by the lower screen when it is uncovered.
  expect([save.mock.calls.length, load.mock.calls.length]).toEqual([1, 3]);
});

test("a look at somebody else's gallery neither edits that nor ends the editing below", async () => {
  await open();
  await setFlag(true);
  const upper = await open(2);
  expect(editors()).toBe(1);
  // Unmounting the upper screen clears the flag, and the lower one raises it again instead of
  // saving.
  await act(async () => upper.unmount());
  expect([editors(), save.mock.calls.length, AlbumStore.isUpdatingGallery]).toEqual([1, 0, true]);
});

test('a card that is sold from its menu leaves a gap, and the next save does without it', async () => {
  cards = Object.fromEntries(
    [7, 8].map((id, col) => [`0_${col}`, { row: 0, col, card: { id } }]),
  ) as GalleryCards;
  await open();
  fireEvent.click(screen.getByDisplayValue('Sell 7'));
  expect(screen.queryByDisplayValue('Sell 7')).toBeNull();
  await setFlag(true);
  await setFlag(false);
  // Card 8 keeps column 1, since a sale does not close up the row.
  expect(save.mock.lastCall?.[0].cards).toMatchObject([{ cardId: 8, col: 1 }]);
});
