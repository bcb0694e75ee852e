/*
 * Mounts a floating layer and adds a single emoji to it through its ref once a timer runs out.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { type FloatingLayer, FunFloatingEmojis, type FunFloatingEmojisProps } from './FunFloatingEmojis';

interface AutoFloatingEmojisProps extends Omit<FunFloatingEmojisProps, 'ref' | 'throttleMs'> {
  emojiId: string;
  delay?: number;
}

/** Floats one emoji, shortly after it is mounted. */
export function AutoFloatingEmojis({ emojiId, delay, ...layerProps }: AutoFloatingEmojisProps) {
  const layer = useRef<FloatingLayer>(null);
  const float = useEffectEvent(() => layer.current?.add({ emojiId }));
  // Keeps the delay of the first render; later changes are ignored. A delay of 0 also becomes 100.
  const firstDelay = useRef(delay || 100);
  // Unmounting before the time is up cancels the float.
  useEffect(() => {
    const timer = setTimeout(() => float(), firstDelay.current);
    return () => clearTimeout(timer);
  }, []);
  return <FunFloatingEmojis {...layerProps} ref={layer} />;
}
