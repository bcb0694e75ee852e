/*
 * Pins the parts of the catalogue that depend on names and ids matching across separate tables.
 */
import { EmojiCatalogue } from './EmojiCatalogue';
import { AllEmojis } from './Emojis';

test('the selections find all their emojis, and the standard ones are those that the app names', () => {
  expect(EmojiCatalogue.slice(0, 5).map(({ emojis }) => emojis.length)).toEqual([22, 10, 10, 10, 10]);
  // Rests on key order: the first 22 entries of `AllEmojis` must stay in the order of the standard
  // selection.
  expect(EmojiCatalogue[0].emojis.map(({ id }) => id)).toEqual(Object.values(AllEmojis).slice(0, 22));
});

test('a table that is made anew keeps the ids that favourites store', () => {
  const alien = EmojiCatalogue[1].emojis[0];
  expect(alien).toMatchObject({ name: 'alien', unicode: '👽', id: 'ed18e1f537c48eae08eb4669eaca9541' });
});
