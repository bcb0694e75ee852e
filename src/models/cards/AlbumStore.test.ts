/*
 * Adds, looks up and re-adds albums in the shared store.
 */
import { AlbumStore } from './AlbumStore';

it('keeps albums and card galleries apart, and updates the settings of known ones', () => {
  const [twice, album] = AlbumStore.AddAlbums([
    { id: 1, name: 'First', priority: 1 },
    { id: 1, name: 'Goals', priority: 2, background: 'grass' },
  ]);
  // Both records have id 1, so one model, made from the later, fills both places.
  expect(album).toBe(twice);
  const [gallery] = AlbumStore.AddCardAlbums([{ id: 1, name: 'Cards' }]);
  expect([AlbumStore.GetAlbum(1), AlbumStore.GetAlbum('1', true), AlbumStore.GetAlbum(2)]).toEqual([
    album,
    gallery,
    null,
  ]);

  AlbumStore.AddAlbums([{ id: 1, name: 'Best goals', priority: 9 }]);
  // The missing background falls back to null, while priority stays 2 although 9 was sent.
  expect(album).toMatchObject({ name: 'Best goals', priority: 2, background: null });
});
