/*
 * Draws a small dot whose opacity follows `AnimationTools.SharedValue`, which makes every dot
 * pulse together without a timer of its own.
 */
import { useContext } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { AnimationTools } from './AnimationTools';
import { ThemeContext } from './ThemeContext';

/**
 * Made once for all dots. A shared value of 0 gives 0.5 and one of 0.5 gives 0.75, so a dot never
 * fades out fully.
 */
const pulse = AnimationTools.SharedValue.interpolate({ inputRange: [0, 1], outputRange: [0.5, 1] });

/** Marks what is live. All of them pulse in step. */
export function LiveIndicator({ style }: { style?: StyleProp<ViewStyle> }) {
  const { primaryBackground } = useContext(ThemeContext);
  return (
    <Animated.View pointerEvents="none" style={[styles.dot, primaryBackground, style, { opacity: pulse }]} />
  );
}

const styles = StyleSheet.create({
  dot: { position: 'absolute', width: 6, height: 6, borderRadius: 3 },
});
