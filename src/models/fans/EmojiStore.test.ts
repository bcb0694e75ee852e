/*
 * These tests share one EmojiStore, so their order matters: the first needs the catalogue not yet
 * loaded, and the later group loads it once for all its tests. Favourites and memes are kept by
 * account, so a test signs in under a fresh id where it needs an empty start.
 */
import { autorun, when } from 'mobx';
import { Api } from '@/api/Api';
import { AllEmojis, BuiltInMemeEmojis } from '@/constants/Emojis';
import { AuthStore } from '@/core/accounts/AuthStore';
import { EmojiStore } from './EmojiStore';

const { Fire, Goat, Skull } = AllEmojis;

const signIn = (id: string) =>
  AuthStore.Login({
    info: { id },
    authInfo: { userId: id, deviceId: 'phone', token: 'token' },
  } as never);
const add = (...ids: string[]) => {
  for (const emojiId of ids) EmojiStore.AddFavoriteEmoji({ emojiId });
};

beforeAll(() => when(() => EmojiStore.Initialized && AuthStore.Initialized));

test('the catalogue loads only for who needs it, and favourites are offered before it is there', async () => {
  signIn('1');
  // The autorun gives the getter an observer, without which reading it could not start a load.
  // With no favourites, the getter does not reach the catalogue.
  const stop = autorun(() => EmojiStore.FrequentEmojiIds);
  await new Promise((resolve) => setTimeout(resolve));
  expect(EmojiStore.catalogue).toBeNull();

  add(Fire, 'a meme that is gone');
  expect(EmojiStore.FrequentEmojiIds[0]).toBe(Fire);
  await when(() => EmojiStore.FavoriteEmojis.length > 0);
  // The unknown id was offered while the catalogue was awaited; now that ids can be looked up, it
  // is left out.
  expect(EmojiStore.FrequentEmojiIds).toEqual([Fire, ...BuiltInMemeEmojis.map(({ id }) => id)]);
  stop();
});

describe('with the catalogue', () => {
  beforeAll(() => EmojiStore.LoadCatalogue());

  test('favourites keep their order, belong to the account and stay on the device', () => {
    signIn('2');
    expect(EmojiStore.DefaultRows.slice(0, 2)).toMatchObject([{ name: 'Favorites' }, { type: 'Empty' }]);
    // Adding Fire again moves it to the end: Goat, Skull, Fire, then Skull, Fire once Goat is
    // removed.
    add(Fire, Goat, Skull, Fire);
    EmojiStore.RemoveFavoriteEmoji({ emojiId: Goat });
    expect(EmojiStore.FavoriteEmojis.map(({ name }) => name)).toEqual(['skull', 'fire']);

    signIn('3');
    const ids = Array.from({ length: 51 }, (_, index) => `id${index}`);
    add(...ids);
    // The limit is 50: id50 meets a list of id0 to id49, of which the first 49 stay and id49 gives
    // way.
    expect(EmojiStore.FavoriteEmojiIds).toEqual([...ids.slice(0, 49), 'id50']);
    expect(JSON.parse(localStorage.getItem('favoriteEmojisByUser') ?? '')[2]).toEqual([Skull, Fire]);
  });

  test.each([
    [' Sweat_Smile ', ['grinning_face_with_sweat']],
    ['100', ['hundred_points']],
    ['goat', ['goat']],
    ['cook', ['cooked', 'cook', 'man_cook', 'woman_cook']],
  ])('"%s" finds each emoji once, memes first', (query, names) => {
    // The expected names contain neither sweat_smile nor 100, so those two must be found by tag.
    EmojiStore.SetQuery(query);
    expect(EmojiStore.SearchEmojis.slice(0, 4).map(({ name }) => name)).toEqual(names);
    expect(EmojiStore.Rows).toEqual(EmojiStore.SearchRows);
  });

  test('a draft that ends in a smiley leaves the picker its categories', () => {
    EmojiStore.SetQuery(')');
    expect(EmojiStore.Rows).toEqual(EmojiStore.DefaultRows);
  });

  test('memes go to the account that asked, and a failure leaves them as they are', async () => {
    const request = jest.spyOn(Api.User, 'GetMemeEmojis');
    signIn('4');
    EmojiStore.SetCurrentMemeEmojiVersion(7);
    request.mockRejectedValueOnce(new Error('offline'));
    await EmojiStore.CheckLoadMemeEmojis();
    expect(EmojiStore.MemeEmojis).toEqual(BuiltInMemeEmojis);

    let answer = (_: { memeEmojiVersion: number; memeEmojis: [] }) => {};
    request.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
    const loading = EmojiStore.CheckLoadMemeEmojis();
    // The account changes while the request is under way; the answer must still be filed under 4,
    // the id read before the wait.
    signIn('5');
    answer({ memeEmojiVersion: 7, memeEmojis: [] });
    await loading;
    expect(EmojiStore.MemeEmojis).toEqual(BuiltInMemeEmojis);
    signIn('4');
    // A loaded list that is empty differs from no entry: it hides the meme category, while account
    // 5 falls back to the built-in memes.
    expect([EmojiStore.EmojiMemeCategories, EmojiStore.CurrentEmojiMemeVersionForActiveUser]).toEqual([
      [],
      7,
    ]);
  });
});
