import type { MemeEmojiRecord } from '../../src/api/records/users';
import { BuiltInMemeEmojis } from '../../src/constants/Emojis';

/** On a square of 36: an emoji's picture at a place, or a letter as one thick line. */
export type Layer = [unicode: string, x: number, y: number, size: number] | { line: string; color: string };

const [dub, success, cooked] = BuiltInMemeEmojis;

const meme = (name: string, id: string, ...layers: Layer[]): MemeEmojiRecord & { layers: Layer[] } => ({
  id,
  name,
  layers,
});

/** Raise it with each change of the list: clients then load it again. */
export const memeEmojiVersion = 2;

export const memes = [
  meme(dub.name, dub.id, { line: 'M5 8l6 21 7-16 7 16 6-21', color: '#2fb457' }),
  meme(success.name, success.id, ['😤', 6, 0, 30], ['✊', 0, 16, 20]),
  meme(cooked.name, cooked.id, ['🔥', 0, 0, 36], ['💀', 7, 13, 22]),
  meme('loss', '5d1c0e7a9b3f4c62a8e07d41f6b2c935', { line: 'M11 6v24h16', color: '#e5383b' }),
  meme('goated', 'b7e24f90c1a84d3e95f6027ac8d13b54', ['🐐', 2, 4, 33], ['👑', 1, 0, 14]),
  meme('drama', '3a98d5c27e014b6fb2c4e19d70f8a6e1', ['😳', 0, 0, 30], ['🍿', 15, 15, 21]),
  meme('buckets', 'c40f6b18d92e47a5831d5e7b0a9c2f76', ['🏀', 8, 0, 20], ['🪣', 4, 8, 28]),
  meme('icy', '91d7a3e5406c4f28be53c8f21d6a07b9', ['🧊', 0, 0, 36], ['🕶', 3, 3, 30]),
  meme('clutch', '6f2b8c04a7d9413e80a1f5d3c96e7b28', ['🔥', 0, 0, 36], ['⏰', 7, 14, 22]),
  meme('ref', 'e83c51f6b02a49d7a64e9b07c5d2f813', ['🦓', 0, 0, 36], ['❓', 20, 0, 16]),
  meme('bricked', '27a6e9d0f4b3485c9c72d0e8b1f5a364', ['😭', 3, 7, 29], ['🧱', 0, 0, 18]),
  meme('fam', 'b37d41c10ad31aef3c79a762d269fc47', ['🤗', 0, 4, 32], ['💙', 20, 0, 16]),
];
