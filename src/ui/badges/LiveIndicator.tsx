/*
 * Draws a small round dot in the primary colour, placed absolutely and closed to touches.
 */
import { memo, useContext, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { createPulse } from './pulse';

/** Marks what is live. All of them pulse in step. */
export const LiveIndicator = memo(function LiveIndicator({ style }: { style?: StyleProp<ViewStyle> }) {
  const { primaryBackground } = useContext(ThemeContext);
  // The function is handed over uncalled, so the style is made on mount and kept. In browsers a
  // call per render would give a new delay each time.
  const [pulse] = useState(createPulse);
  return <Animated.View pointerEvents="none" style={[styles.dot, primaryBackground, style, pulse]} />;
});

const styles = StyleSheet.create({
  dot: { position: 'absolute', width: 6, height: 6, borderRadius: 3 },
});
