/*
 * Lays out one or two buttons of equal width. Both handlers are called through a wrapper that
 * drops the press event, so a function with optional parameters can be passed as it is.
 */
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';

interface ModalButtonsProps {
  cancelText?: string | null;
  /** Without it the other button stands alone. */
  onCancel?: () => unknown;
  /**
   * Matters only together with `onCancel`, as the button is not drawn otherwise.
   */
  isCancelDisabled?: boolean;
  confirmText?: string | null;
  onConfirm: () => unknown;
  isDisabled?: boolean;
}

/** The row of answers at the foot of a drawer. */
export function ModalButtons({
  cancelText,
  onCancel,
  isCancelDisabled,
  confirmText,
  onConfirm,
  isDisabled,
}: ModalButtonsProps) {
  return (
    <View style={styles.row}>
      {onCancel && (
        <PrimaryButton
          text={cancelText || undefined}
          size="lg"
          inverted
          isNarrow
          isDisabled={isCancelDisabled}
          onPress={() => onCancel()}
          style={styles.button}
        />
      )}
      <PrimaryButton
        text={confirmText || undefined}
        size="lg"
        isNarrow
        isDisabled={isDisabled}
        onPress={() => onConfirm()}
        style={styles.button}
      />
    </View>
  );
}

/**
 * The buttons share what the gap leaves: in a row 240 wide each gets (240 - 16) / 2 = 112. A
 * single button fills the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16, marginTop: 8 },
  button: { flex: 1 },
});
