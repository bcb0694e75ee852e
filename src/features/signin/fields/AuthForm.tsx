import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ScrollView } from '@/platform/scrolling/ScrollView';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface AuthFormProps {
  /** With twice the space at its sides. */
  isNarrow?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A column of fields that scrolls, and whose button takes the first tap while the keyboard is up. */
export function AuthForm({ isNarrow, style, children }: AuthFormProps) {
  return (
    <ScrollView
      style={style}
      keyboardShouldPersistTaps="handled"
      alwaysBounceVertical={false}
      contentContainerStyle={[styles.form, isNarrow && styles.narrow]}
    >
      {children}
    </ScrollView>
  );
}

const { ScreenPadding, VerticalItemPadding } = StyleConstants;

const styles = StyleSheet.create({
  form: { padding: ScreenPadding, gap: VerticalItemPadding },
  narrow: { paddingHorizontal: 2 * ScreenPadding },
});
