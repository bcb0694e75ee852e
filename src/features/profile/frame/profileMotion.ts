import type { Animated } from 'react-native';
import type { Motion } from '@/platform/motion/motionProps';
import { StyleConstants } from '@/ui/theme/StyleConstants';

const { HeaderHeight } = StyleConstants;

export const Still: Motion = {};

/**
 * How the top of a profile follows its scrolling. Within a header's height the banner folds to a strip, whose controls
 * stay where they were; the avatar rises, shrinks, and then leaves with the content.
 */
export function profileMotion(offsetY: Animated.Value, bannerHeight: number, topInset: number) {
  const between = (inputRange: number[], outputRange: number[]) =>
    offsetY.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
  const travel = bannerHeight - HeaderHeight - topInset;
  return {
    banner: {
      transform: [
        { translateY: between([0, HeaderHeight], [0, -travel]) },
        { scale: between([-bannerHeight, 0], [1.05, 1]) },
      ],
    },
    controls: { transform: [{ translateY: between([0, HeaderHeight], [0, travel]) }] },
    name: { opacity: between([HeaderHeight, Math.max(bannerHeight, HeaderHeight + 1)], [0, 1]) },
    // Within the content, which moves it along.
    avatar: {
      transform: [
        { translateY: between([0, 16, 32], [0, -4, 12]) },
        { translateX: between([16, 32], [0, -12]) },
        { scale: between([16, 32], [1, 0.8]) },
      ],
    },
  } satisfies Record<string, Motion>;
}

export type BannerMotion = Record<'banner' | 'controls' | 'name', Motion>;
