/** @jest-environment node */
import { AllEmojis, SkinToneHands, StandardCategoryEmojiId, UsefulEmojis } from '../../src/constants/Emojis';
import { drawEmoji } from './drawEmoji';
import { emojisById, emojisByName } from './knownEmojis';

test('every emoji that can be chosen, or that the app names, has a picture', async () => {
  const named = [AllEmojis, UsefulEmojis, SkinToneHands].flatMap((table) => Object.values(table));
  const without: string[] = [];
  // An id without layers ends up in the list, while a picture file that cannot be read rejects and
  // fails the test at once.
  for (const id of [...emojisById.keys(), ...named, StandardCategoryEmojiId]) {
    if (!(await drawEmoji(id))) without.push(id);
  }
  expect(without).toEqual([]);
});

test('a name in a comment means one emoji', () => {
  // Both maps come from one list, so a repeated name would overwrite an entry and leave this one
  // smaller.
  expect(emojisByName.size).toBe(emojisById.size);
  expect([...emojisByName.keys()].filter((name) => !/^[a-z_]+$/.test(name))).toEqual([]);
});
