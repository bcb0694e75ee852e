import { act, render, screen } from '@testing-library/react';
import { Api } from '@/api/Api';
import type { UserRecord } from '@/api/records/users';
import { AuthStore } from '@/core/accounts/AuthStore';
import { AlbumStore } from '@/models/AlbumStore';
import { UserCardAlbumScreen } from './UserCardAlbumScreen';

const owner = { id: 'u1', userName: 'u1' } as UserRecord;
const save = jest.spyOn(Api.Vault, 'UpdateCardAlbumContent');
const load = jest.spyOn(Api.Vault, 'GetCardAlbumContent');

beforeAll(() => AuthStore.Login({ info: owner, authInfo: { userId: 'u1', token: 't', deviceId: 'd' } }));

beforeEach(() => {
  save.mockReset().mockResolvedValue({ success: true });
  load.mockReset().mockImplementation(async ({ cardAlbumId: id }) => ({
    cardAlbumInfo: {
      id,
      name: 'Wall',
      user: id === 1 ? owner : { ...owner, id: 'u2' },
      cards: {},
      numRows: 1,
      numColumns: 1,
      maxRows: 5,
      maxColumns: 5,
    },
  }));
});

const open = (cardAlbumId = 1) => act(async () => render(<UserCardAlbumScreen cardAlbumId={cardAlbumId} />));
const setFlag = (value: boolean) => act(async () => AlbumStore.SetIsUpdatingGallery(value));
const editors = () => screen.queryAllByLabelText('Add row').length;

test('clearing the flag saves, a refusal keeps the editing, and leaving saves nothing', async () => {
  const { unmount } = await open();
  await setFlag(true);
  save.mockResolvedValueOnce({ success: false });
  await setFlag(false);
  expect(editors()).toBe(1);

  await setFlag(true);
  await setFlag(false);
  expect(editors()).toBe(0);

  await setFlag(true);
  unmount();
  expect([save.mock.calls.length, AlbumStore.isUpdatingGallery]).toEqual([2, false]);
});

test('of two screens of one gallery the upper edits and saves, and the lower loads anew after it', async () => {
  await open();
  const upper = await open();
  await setFlag(true);
  expect(editors()).toBe(1);
  await setFlag(false);
  await act(async () => upper.unmount());
  expect([save.mock.calls.length, load.mock.calls.length]).toEqual([1, 3]);
});

test("a look at somebody else's gallery neither edits that nor ends the editing below", async () => {
  await open();
  await setFlag(true);
  const upper = await open(2);
  expect(editors()).toBe(1);
  await act(async () => upper.unmount());
  expect([editors(), save.mock.calls.length, AlbumStore.isUpdatingGallery]).toEqual([1, 0, true]);
});
