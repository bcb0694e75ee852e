/*
 * Lays its children out in a row, which becomes a touchable only when there is a handler. Without
 * one it is a plain view, so a press is left to whatever lies around it.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';

interface StatLineProps {
  onPress?: () => unknown;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Values side by side, which may be pressed as a whole. */
export function StatLine({ onPress, style, children }: StatLineProps) {
  if (!onPress) return <View style={[styles.line, style]}>{children}</View>;
  return (
    <KivoTouchable testID="stat-line" hitSlop={null} onPress={onPress} style={[styles.line, style]}>
      {children}
    </KivoTouchable>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'flex-start' },
});
