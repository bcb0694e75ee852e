import { Animated } from 'react-native';
import { Path } from 'react-native-svg';
import type { GrowingPathProps } from './motionProps';

const AnimatedPath = Animated.createAnimatedComponent(Path);

/** A line inside an `Svg` that is drawn from its start: one dash as long as itself. */
export function GrowingPath({ length, hidden, ...path }: GrowingPathProps) {
  return <AnimatedPath {...path} fill="none" strokeDasharray={[length, length]} strokeDashoffset={hidden} />;
}
