import { sumBy } from 'es-toolkit';
import { AllEmojis } from '../../src/constants/Emojis';
import { Random } from '../Random';
import type { Play } from './simulator/played';

const cheers = [AllEmojis.Fire, AllEmojis.OneHundred, AllEmojis.Goat, AllEmojis.Rocket, AllEmojis.Hands];
const groans = [AllEmojis.Dead, AllEmojis.Crying, AllEmojis.Brick];

/** What people put on such a play. */
export const moodOf = ({ value }: Play) => (value >= 0 ? cheers : groans);

/** How lively it is around a play: the number of its reactions. */
export function pulseOf({ emojis }: Play): string | null {
  const reactions = sumBy(emojis ?? [], ({ count }) => count);
  return reactions > 0 ? String(reactions) : null;
}

/** The reactions that the plays which mattered got before the backend started. */
export function seedReactions(plays: readonly Play[]): void {
  for (const play of plays.filter(({ value }) => Math.abs(value) >= 5)) {
    const random = new Random(play.id);
    const crowd = Math.round(play.value ** 2 * (0.5 + random.next()));
    play.emojis = random
      .shuffled(moodOf(play))
      .slice(0, random.between(1, 3))
      .map((emojiId, place) => ({
        emojiId,
        count: Math.ceil(crowd / 3 ** place),
        createdAt: play.createdAt,
      }));
  }
}
