/*
 * Shows a count, a label and moving dots in a pill that fades in while it rises. One animated
 * value drives both opacity and position, and it is started once after mounting. The pill does not
 * hide itself at a count of 0; the owner has to unmount it.
 */
import { useContext, useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { AnimationTools } from '@/ui/AnimationTools';
import { MovingDots } from '@/ui/feedback/MovingDots';
import { KivoText } from '@/ui/text/KivoText';
import { RotatingText } from '@/ui/text/RotatingText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface TypingIndicatorProps {
  count: number;
  label?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * The distance the pill travels, and also the range of the animated value, which runs from -32 to
 * 0.
 */
const Rise = 32;

/** How many others are typing: a pill that rises into its place. */
export function TypingIndicator({ count, label = 'typing', style }: TypingIndicatorProps) {
  const { primaryBackground, textOnPrimaryBackground } = useContext(ThemeContext);
  // Kept in state so that a new count renders with the same animated value and does not restart
  // the rise.
  const [{ value, rising }] = useState(() => {
    const value = new Animated.Value(-Rise);
    // At -16, halfway, the opacity is 0.5 and the pill is 16 below its place. Clamping holds it at
    // 1 and 0 if the spring swings past the end.
    const between = (from: number, to: number) =>
      value.interpolate({ inputRange: [-Rise, 0], outputRange: [from, to], extrapolate: 'clamp' });
    return { value, rising: { opacity: between(0, 1), transform: [{ translateY: between(Rise, 0) }] } };
  });
  useEffect(() => AnimationTools.SpringToValue(value), [value]);

  return (
    <Animated.View style={[styles.pill, primaryBackground, style, rising]}>
      <RotatingText text={count} isThrottled type="label" color="onPrimary" textStyle={styles.count} />
      <KivoText type="label" color="onPrimary" style={styles.label}>
        {label}
      </KivoText>
      <MovingDots background={textOnPrimaryBackground} style={styles.dots} />
    </Animated.View>
  );
}

/**
 * The minimum width and right alignment of the count keep the label from shifting between narrow
 * digits.
 */
const styles = StyleSheet.create({
  pill: { ...StyleConstants.Row, height: 24, paddingHorizontal: 10, pointerEvents: 'none' },
  count: { minWidth: 12, textAlign: 'right' },
  label: { marginLeft: 4 },
  dots: { marginTop: 7 },
});
