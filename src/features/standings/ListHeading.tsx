/*
 * A bordered bar with a bold label and room for children, such as a button, to the right of it.
 */
import { observer } from 'mobx-react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';

export const ListHeading = observer(function ListHeading(props: { label: string; children?: ReactNode }) {
  return (
    <View style={[styles.bar, ThemeStore.ItemBorderedStyle]}>
      <KivoText bold numberOfLines={null} style={styles.label}>
        {props.label}
      </KivoText>
      {props.children}
    </View>
  );
});

/**
 * The label may shrink, so a long one wraps within the bar instead of pushing the children out of
 * it.
 */
const styles = StyleSheet.create({
  bar: {
    ...StyleConstants.Row,
    gap: 6,
    paddingHorizontal: StyleConstants.ScreenPadding,
    paddingVertical: 12,
  },
  label: { flexShrink: 1 },
});
