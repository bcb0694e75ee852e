/*
 * Draws the line as a single dash and shifts it on the element itself as `hidden` moves.
 */
import { useRef } from 'react';
import type { GrowingPathProps } from './motionProps';
import { useAnimatedStyle } from './useAnimatedStyle';

export function GrowingPath({ length, hidden, ...path }: GrowingPathProps) {
  const ref = useRef<SVGPathElement>(null);
  // With a `length` of 100, an offset of 100 leaves only the gap in sight, and 0 shows the whole
  // line.
  useAnimatedStyle<{ offset: number }>({ offset: hidden }, ({ offset }) =>
    ref.current?.setAttribute('stroke-dashoffset', String(offset)),
  );
  return <path {...path} ref={ref} fill="none" strokeDasharray={length} />;
}
