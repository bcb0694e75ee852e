import { EmojiCatalogue } from '../../src/constants/EmojiCatalogue';
import type { Emoji } from '../../src/constants/Emojis';
import { Refusal } from '../server/Refusal';
import { memes } from './seedMemes';

const all: Emoji[] = [...memes, ...EmojiCatalogue.flatMap(({ emojis }) => emojis)];

/** Every emoji that people can choose, memes too. */
export const emojisById: ReadonlyMap<string, Emoji> = new Map(all.map((emoji) => [emoji.id, emoji]));

export function checkEmoji(id: unknown): void {
  if (!emojisById.has(String(id))) throw new Refusal(400, 'There is no such emoji.');
}

/** By what a comment holds after the colon. */
export const emojisByName: ReadonlyMap<string, Emoji> = new Map(all.map((emoji) => [emoji.name, emoji]));
