/*
 * While a replay is on, two timers run side by side: one drops a random emoji into the floating
 * layer, the other raises two made-up counts held in state. Both stop when the replay ends, when
 * the content or the layer changes, or on unmount. The counts are not reset between runs, so they
 * go on from where they stood.
 */
import { randomInt, sample } from 'es-toolkit';
import { type RefObject, useEffect, useState } from 'react';
import { EmojiStore } from '@/models/fans/EmojiStore';
import type { FloatingLayer } from './FunFloatingEmojis';
import type { InteractionContent } from './InteractionRowProps';

const BigPlayValue = 7;
const crowds = {
  big: { floatMs: 300, countMs: 1000, leastGrowth: 30 },
  usual: { floatMs: 800, countMs: 1800, leastGrowth: 15 },
};

/** Acts out the crowd around a replayed play: emojis float, and the counts that it returns grow. */
export function useReplayCrowd(
  isReplay: boolean | undefined,
  content: InteractionContent | null | undefined,
  layer: RefObject<FloatingLayer | null>,
) {
  const [counts, setCounts] = useState({ emojiCount: 1, commentCount: 1 });

  useEffect(() => {
    if (!isReplay) return;
    const { floatMs, countMs, leastGrowth } =
      (content?.value ?? 0) >= BigPlayValue ? crowds.big : crowds.usual;
    // The upper bound of randomInt is left out, so a tick adds 15 to 29 for a usual play and 30 to
    // 59 for a big one. From 4990 comments a step of 20 is cut to 5000.
    const grown = (count: number, most: number) =>
      Math.min(most, count + randomInt(leastGrowth, 2 * leastGrowth));

    const floating = setInterval(() => {
      if (!content) return;
      // Read at each tick, so memes that load after the timer has started still join in.
      const ids = content.emojis?.length
        ? content.emojis.map(({ emojiId }) => emojiId)
        : EmojiStore.MemeEmojis.map(({ id }) => id);
      if (ids.length > 0) layer.current?.add({ emojiId: sample(ids) });
    }, floatMs);
    const counting = setInterval(() => {
      setCounts((held) => ({
        emojiCount: grown(held.emojiCount, 10_000),
        commentCount: grown(held.commentCount, 5000),
      }));
    }, countMs);

    return () => {
      clearInterval(floating);
      clearInterval(counting);
    };
  }, [isReplay, content, layer]);

  return isReplay ? counts : null;
}
