import { Animated } from 'react-native';
import type { MovingViewProps } from './motionProps';

/** A view that follows animated values without being drawn again. */
export function MovingView({ motion, style, ...view }: MovingViewProps) {
  return <Animated.View {...view} style={[style, motion]} />;
}
