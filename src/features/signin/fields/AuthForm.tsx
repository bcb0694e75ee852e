import { observer } from 'mobx-react';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { WindowStore } from '@/core/stores/WindowStore';
import { FormScrollView } from '@/ui/inputs/FormScrollView';
import { StyleConstants } from '@/ui/theme/StyleConstants';

const { ScreenPadding, VerticalItemPadding } = StyleConstants;

interface AuthFormProps {
  /** With twice the space at its sides. */
  isNarrow?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A column of fields that scrolls, and whose button takes the first tap while the keyboard is up. */
export const AuthForm = observer(function AuthForm({ isNarrow, style, children }: AuthFormProps) {
  return (
    <FormScrollView
      style={style}
      keyboardShouldPersistTaps="handled"
      alwaysBounceVertical={false}
      contentContainerStyle={[
        styles.form,
        isNarrow && styles.narrow,
        { paddingBottom: ScreenPadding + WindowStore.insets.bottom },
      ]}
    >
      {children}
    </FormScrollView>
  );
});

const styles = StyleSheet.create({
  form: { padding: ScreenPadding, gap: VerticalItemPadding },
  narrow: { paddingHorizontal: 2 * ScreenPadding },
});
