/*
 * Renders a plain view and hands its motion to `useAnimatedStyle`, whose callback turns each
 * moment's numbers into CSS on the element.
 */
import { useImperativeHandle, useRef } from 'react';
import { View, type ViewInstance } from 'react-native';
import { elementOf } from '@/platform/views/elementOf';
import type { MovingViewProps } from './motionProps';
import { useAnimatedStyle } from './useAnimatedStyle';

interface Moment {
  opacity?: number;
  transform?: Record<string, number | string>[];
}

/**
 * Only translations need a unit: 50 becomes `translateX(50px)`, while a scale of 2 or an angle of
 * "12deg" goes in as it is.
 */
const toCss = ([name, amount]: [string, number | string]) =>
  `${name}(${amount}${name.startsWith('translate') ? 'px' : ''})`;

/** A browser's `Animated.View` goes through React on every frame. This one writes to its element. */
export function MovingView({ motion, ref, ...view }: MovingViewProps) {
  const own = useRef<ViewInstance>(null);
  // The caller's `ref` shares the view that is needed here for painting.
  useImperativeHandle(ref, () => own.current as ViewInstance, []);
  useAnimatedStyle<Moment>(motion, ({ opacity, transform = [] }) => {
    const style = elementOf(own.current)?.style;
    if (!style) return;
    // An opacity of 0 is kept; a missing one clears what was written before.
    style.opacity = String(opacity ?? '');
    style.transform = transform.flatMap(Object.entries).map(toCss).join(' ');
  });
  return <View {...view} ref={own} />;
}
