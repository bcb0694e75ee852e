/*
 * Checks what a draft does when a save breaks off halfway, with the requests mocked. An album is
 * written in several requests, so the tests look at what a failure leaves behind: whether a second
 * try repeats the creation, whether the profile still hears of the album, and whether the shared
 * model stays untouched.
 */
import { Api } from '@/api/Api';
import { MediaServiceApi } from '@/api/MediaServiceApi';
import { ProductStore } from '@/core/stores/ProductStore';
import { AlbumModel } from '@/models/cards/AlbumModel';
import { AlbumDraft } from './AlbumDraft';

afterEach(() => jest.restoreAllMocks());

/**
 * The creation succeeds and the first cover upload rejects, while later uploads go through. The
 * draft comes back after its failed save, with album 7 already created.
 */
async function createWithFailingCover() {
  const create = jest.spyOn(Api.Vault, 'CreateAlbum').mockResolvedValue({ album: { id: 7, name: 'Dunks' } });
  jest.spyOn(Api.Vault, 'UpdateAlbum').mockResolvedValue({ success: true });
  jest
    .spyOn(MediaServiceApi.User, 'UploadAlbumAvatar')
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue({ avatar: 'key' });
  const draft = new AlbumDraft(null, false);
  draft.change({ name: 'Dunks', pendingAvatar: { path: 'cover' } });
  expect(await draft.save()).toBeNull();
  return { draft, create };
}

test('a second try after a failed upload finishes the album that the first created', async () => {
  const { draft, create } = await createWithFailingCover();
  expect(await draft.save()).toMatchObject({ id: 7, avatar: 'key' });
  // The second try goes through UpdateAlbum with id 7 instead.
  expect(create).toHaveBeenCalledTimes(1);
});

test('giving up after a failed upload still shows the album on the profile', async () => {
  const key = ProductStore.profileAlbumKey;
  (await createWithFailingCover()).draft.close();
  expect(ProductStore.profileAlbumKey).toBe(key + 1);
});

test('the shared model changes only with a whole save, and keeps its cover and its views', async () => {
  const kept = { avatar: 'cover', impressionCount: 9 };
  const gallery = new AlbumModel({ id: 1, name: 'Old', background: 'hall', ...kept });
  jest.spyOn(Api.Vault, 'UpdateCardAlbum').mockResolvedValue({ success: true });
  // The new name is accepted on the first try, but the refused clearing leaves the save
  // incomplete, so the model must still show its old values.
  jest
    .spyOn(Api.Vault, 'ClearCardAlbumBackground')
    .mockResolvedValueOnce({ success: false })
    .mockResolvedValue({ success: true });
  const draft = new AlbumDraft(gallery, true);
  draft.change({ name: 'New', shouldClearBackground: true });

  await draft.save();
  expect(gallery).toMatchObject({ name: 'Old', background: 'hall' });
  await draft.save();
  expect(gallery).toMatchObject({ name: 'New', background: null, ...kept });
});
