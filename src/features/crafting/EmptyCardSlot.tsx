/*
 * Draws a dashed frame of a compact card's size with a hint inside. As an observer it follows
 * changes in the observable window and theme values it reads.
 */
import { observer } from 'mobx-react';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { WindowStore } from '@/core/stores/WindowStore';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';

interface EmptyCardSlotProps {
  style?: StyleProp<ViewStyle>;
  /** Its text. */
  children?: ReactNode;
}

/** Where a card is still to be put. */
export const EmptyCardSlot = observer(function EmptyCardSlot({ style, children }: EmptyCardSlotProps) {
  // `style` comes last, so the caller can override the size and the border. The default hint
  // stands in for null or undefined children; an empty string would leave the frame blank.
  return (
    <View style={[styles.slot, WindowStore.CompactCardStyle, ThemeStore.Borders.Gray1, style]}>
      <KivoText color="secondary" centered numberOfLines={null}>
        {children ?? 'Select card(s) below'}
      </KivoText>
    </View>
  );
});

const styles = StyleSheet.create({
  slot: {
    borderWidth: 4,
    borderStyle: 'dashed',
    borderRadius: StyleConstants.BorderRadius,
    padding: StyleConstants.ScreenPadding,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
