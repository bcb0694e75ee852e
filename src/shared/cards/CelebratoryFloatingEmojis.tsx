import { useEffect, useEffectEvent, useRef } from 'react';
import { CelebratoryEmojis } from '@/constants/Emojis';
import { ArrayTools } from '@/core/tools/ArrayTools';
import {
  type FloatingImage,
  type FloatingLayer,
  FunFloatingEmojis,
  type FunFloatingEmojisProps,
} from '@/shared/emojis/FunFloatingEmojis';

interface CelebratoryFloatingEmojisProps
  extends Pick<FunFloatingEmojisProps, 'style' | 'distance' | 'isHorizontal'> {
  count?: number;
  /** Each is drawn by lot from these: ids of emojis, or any pictures of the layer. */
  floaters?: readonly (string | FloatingImage)[];
  /** The last one has faded: time to remove the burst. */
  onComplete: () => void;
}

const GapMs = 500;
const FadeMs = 3000;

/** Emojis that float out one after another, once: a second burst needs a new mount. */
export function CelebratoryFloatingEmojis(props: CelebratoryFloatingEmojisProps) {
  const { count = 10, floaters = CelebratoryEmojis, isHorizontal = true, onComplete, ...placement } = props;
  const layer = useRef<FloatingLayer>(null);
  const total = useRef(count);

  const complete = useEffectEvent(onComplete);
  const float = useEffectEvent(() => {
    const floater = ArrayTools.GetRandomElement(floaters);
    if (floater) layer.current?.add(typeof floater === 'string' ? { emojiId: floater } : floater);
  });

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const step = (left: number) => {
      if (left > 0) float();
      timer = left > 0 ? setTimeout(() => step(left - 1), GapMs) : setTimeout(() => complete(), FadeMs);
    };
    step(total.current);
    return () => clearTimeout(timer);
  }, []);

  return <FunFloatingEmojis ref={layer} isHorizontal={isHorizontal} {...placement} />;
}
