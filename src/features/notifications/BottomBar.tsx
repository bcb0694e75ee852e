/*
 * Wraps its children in a bar with a line along its top. The bottom padding is the window's inset
 * plus 8: an inset of 34 gives 42, and one of 0 still leaves 8.
 */
import { observer } from 'mobx-react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { WindowStore } from '@/core/stores/WindowStore';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';

/** Keeps a page's one button in reach, below what scrolls. */
export const BottomBar = observer(function BottomBar({ children }: { children: ReactNode }) {
  const paddingBottom = WindowStore.insets.bottom + 8;
  return <View style={[styles.bar, ThemeStore.Borders.Gray0, { paddingBottom }]}>{children}</View>;
});

const styles = StyleSheet.create({
  bar: { borderTopWidth: 1, paddingTop: 8, paddingHorizontal: StyleConstants.ScreenPadding },
});
