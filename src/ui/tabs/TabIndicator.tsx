import { type ComponentProps, useContext } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { ThemeContext } from '@/ui/theme/ThemeContext';

/** The line under the selected tab. */
export function TabIndicator({ style }: Pick<ComponentProps<typeof Animated.View>, 'style'>) {
  const { primaryBackground } = useContext(ThemeContext);
  return <Animated.View style={[styles.line, primaryBackground, style]} />;
}

const styles = StyleSheet.create({
  line: { position: 'absolute', left: 0, bottom: 0, height: 2, borderRadius: 1, pointerEvents: 'none' },
});
