import { sumBy } from 'es-toolkit';
import type { EmojiCountRecord } from '../../src/api/records/content';
import { AllEmojis } from '../../src/constants/Emojis';
import { Random } from '../Random';
import type { Play } from './simulator/played';

const cheers = [AllEmojis.Fire, AllEmojis.OneHundred, AllEmojis.Goat, AllEmojis.Rocket, AllEmojis.Hands];
const groans = [AllEmojis.Dead, AllEmojis.Crying, AllEmojis.Brick];

/** What people put on such a play. */
export const moodOf = ({ value }: Pick<Play, 'value'>) => (value >= 0 ? cheers : groans);

/** How lively it is around a play or a performance: the number of its reactions. */
export function pulseOf({ emojis }: Pick<Play, 'emojis'>): string | null {
  const reactions = sumBy(emojis ?? [], ({ count }) => count);
  return reactions > 0 ? String(reactions) : null;
}

/** The reactions that a play or a performance got before the backend started: none unless it mattered. */
export function earlierReactions(feat: Pick<Play, 'id' | 'value' | 'createdAt'>): EmojiCountRecord[] {
  const { id, value, createdAt } = feat;
  if (Math.abs(value) < 5) return [];
  const random = new Random(id);
  const crowd = Math.round(value ** 2 * (0.5 + random.next()));
  return random
    .shuffled(moodOf(feat))
    .slice(0, random.between(1, 3))
    .map((emojiId, place) => ({ emojiId, count: Math.ceil(crowd / 3 ** place), createdAt }));
}

export function seedReactions(plays: readonly Play[]): void {
  for (const play of plays) {
    const emojis = earlierReactions(play);
    if (emojis.length > 0) play.emojis = emojis;
  }
}
