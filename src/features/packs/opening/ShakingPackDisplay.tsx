/*
 * Shakes the pack in a loop for as long as it is mounted. A single value between -1 and 1 drives
 * both the sideways shift and the tilt, so the two stay in step.
 */
import { Animated } from 'react-native';
import type { PackPurchaseInfo } from '@/api/records/cards';
import { MovingView } from '@/platform/motion/MovingView';
import { PackDisplay } from '@/shared/cards/packs/PackDisplay';
import { useNativeDriver } from '@/ui/AnimationTools';
import { usePlayedOnce } from '@/ui/usePlayedOnce';

/**
 * One round takes 260 ms. It dies down and ends at 0, where the next begins, so the loop has no
 * jump.
 */
const Swings = [
  { toValue: 1, duration: 60 },
  { toValue: -1, duration: 60 },
  { toValue: 0.7, duration: 50 },
  { toValue: -0.5, duration: 50 },
  { toValue: 0, duration: 40 },
];

const shakeOn = (value: Animated.Value) =>
  Animated.loop(
    Animated.sequence(Swings.map((swing) => Animated.timing(value, { ...swing, useNativeDriver }))),
  );

/** The pack while its mint is under way. */
export function ShakingPackDisplay({ pack }: { pack: PackPurchaseInfo }) {
  const shake = usePlayedOnce(shakeOn);
  // A swing to 0.7 shifts the pack by 2.8 and tilts it by 1.05 degrees.
  const inputRange = [-1, 1];
  const transform = [
    { translateX: shake.interpolate({ inputRange, outputRange: [-4, 4] }) },
    { rotate: shake.interpolate({ inputRange, outputRange: ['-1.5deg', '1.5deg'] }) },
  ];
  return (
    <MovingView motion={{ transform }}>
      <PackDisplay pack={pack} packBackgroundSource={pack.packBackgroundSource} />
    </MovingView>
  );
}
