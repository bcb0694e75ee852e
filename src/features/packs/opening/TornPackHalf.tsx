/*
 * Shows one half of the pack through a clipped window and moves that window with the shared tear
 * value. Two of these side by side look like a whole pack until the value leaves 0.
 */
import { type Animated, StyleSheet } from 'react-native';
import type { PackPurchaseInfo } from '@/api/records/cards';
import { CardHeight, CardWidth } from '@/constants/LayoutSizes';
import { MovingView } from '@/platform/motion/MovingView';
import { PackDisplay } from '@/shared/cards/packs/PackDisplay';

interface TornPackHalfProps {
  pack: PackPurchaseInfo;
  side: 'left' | 'right';
  tearValue: Animated.Value;
}

/** A window on one half of the pack, which slides and tilts outwards. */
export function TornPackHalf({ pack, side, tearValue }: TornPackHalfProps) {
  // The sign mirrors the movement: at the end the left half is at -80 and -12 degrees, the right
  // at 80 and 12.
  const outwards = side === 'left' ? -1 : 1;
  const transform = [
    { translateX: tearValue.interpolate({ inputRange: [0, 1], outputRange: [0, outwards * 80] }) },
    { rotate: tearValue.interpolate({ inputRange: [0, 1], outputRange: ['0deg', `${outwards * 12}deg`] }) },
    { scale: tearValue.interpolate({ inputRange: [0, 0.5, 1], outputRange: [1, 1.02, 0.95] }) },
  ];
  return (
    <MovingView motion={{ transform }} style={styles.window}>
      <PackDisplay pack={pack} packBackgroundSource={pack.packBackgroundSource} style={styles[side]} />
    </MovingView>
  );
}

/**
 * The pack is pinned to the window's outer edge, and what reaches past the inner edge is cut off.
 */
const styles = StyleSheet.create({
  window: { width: CardWidth / 2, height: CardHeight, overflow: 'hidden' },
  left: { position: 'absolute', left: 0 },
  right: { position: 'absolute', right: 0 },
});
