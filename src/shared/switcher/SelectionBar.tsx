import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ThemeContext } from '@/ui/theme/ThemeContext';

/** Lies along the bottom of a strip's selected entry. The style says from where to where. */
export function SelectionBar({ style }: { style: StyleProp<ViewStyle> }) {
  return <View style={[styles.bar, useContext(ThemeContext).primaryBackground, style]} />;
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', bottom: 0, height: 2, borderRadius: 1 },
});
