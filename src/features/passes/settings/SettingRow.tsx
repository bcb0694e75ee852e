/*
 * Lays out one setting as a row: the texts take the free width on the left, and a control stands
 * at the right. The control is the children when they are given, and otherwise a small button made
 * from the button text and handler.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface SettingRowProps {
  title: string;
  description: string;
  buttonText?: string;
  /**
   * Whatever it returns is dropped, a promise too, so a handler that can fail has to deal with
   * that itself.
   */
  onPress?: () => unknown;
  /** In place of the button. */
  children?: ReactNode;
}

/**
 * The button gives way to children by `??`, so null and undefined bring it back, while `false`
 * counts as given and leaves the row without a control.
 */
export function SettingRow({ title, description, buttonText, onPress, children }: SettingRowProps) {
  return (
    <View role="group" aria-label={title} style={styles.row}>
      <View style={styles.texts}>
        <KivoText type="heading4">{title}</KivoText>
        <KivoText type="label" color="secondary" numberOfLines={null}>
          {description}
        </KivoText>
      </View>
      {children ?? (
        <PrimaryButton
          text={buttonText}
          size="sm"
          isNarrow
          onPress={() => void onPress?.()}
          style={styles.button}
        />
      )}
    </View>
  );
}

const { ScreenPadding } = StyleConstants;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    paddingHorizontal: ScreenPadding,
    gap: ScreenPadding,
  },
  texts: { flex: 1 },
  button: { minWidth: 72 },
});
