/*
 * Draws a small round dot at a given place and animates it with `useRipple`. The colour comes from
 * the theme in context, so it follows a change of theme. Touches pass through the dot to whatever
 * lies beneath.
 */
import { useContext } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { useRipple } from './useRipple';

interface PulseIndicatorProps {
  type?: keyof typeof backgrounds;
  left: number;
  bottom: number;
  style?: StyleProp<ViewStyle>;
}

export const PulseSize = 12;

/**
 * The values are names of theme styles, looked up when the dot renders.
 */
const backgrounds = { primary: 'primaryBackground', blue: 'blueBackground', error: 'redBackground' } as const;

/** A dot that spreads and fades, again and again. */
export function PulseIndicator({ type = 'primary', left, bottom, style }: PulseIndicatorProps) {
  const background = useContext(ThemeContext)[backgrounds[type]];
  const ripple = useRipple();
  // Later styles win: `style` can override the place and colour, and the ripple overrides them
  // all.
  return <Animated.View testID="pulse" style={[styles.dot, background, { left, bottom }, style, ripple]} />;
}

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    width: PulseSize,
    height: PulseSize,
    borderRadius: PulseSize / 2,
    pointerEvents: 'none',
  },
});
