/*
 * Frames the sliders given as children with a heading above and the Clear and Submit buttons
 * below. It holds no value itself: the parent keeps the numbers and decides in `onClear` and
 * `onSubmit` what to answer.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ModalButtons } from '@/ui/modals/ModalButtons';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/**
 * Kept apart from the handlers so that a range input can extend its own props with these and
 * spread them into the form.
 */
export interface RangeFormLook {
  header?: string | null;
  description?: string | null;
  /**
   * Counts as true when left out. False passes no cancel handler to `ModalButtons`, so Submit
   * stands alone across the whole row.
   */
  hasClear?: boolean;
}

interface RangeFormProps extends RangeFormLook {
  onClear: () => unknown;
  onSubmit: () => unknown;
  children: ReactNode;
}

/** The heading above one or two sliders, and the buttons under them. */
export function RangeForm({
  header,
  description,
  hasClear = true,
  onClear,
  onSubmit,
  children,
}: RangeFormProps) {
  return (
    <View style={styles.column}>
      <View style={styles.heading}>
        {header ? (
          <KivoText type="heading4" bold centered numberOfLines={4} role="heading">
            {header}
          </KivoText>
        ) : null}
        {description ? (
          <KivoText color="secondary" centered numberOfLines={4}>
            {description}
          </KivoText>
        ) : null}
      </View>
      {children}
      <ModalButtons
        cancelText="Clear"
        onCancel={hasClear ? onClear : undefined}
        confirmText="Submit"
        onConfirm={onSubmit}
      />
    </View>
  );
}

/**
 * The fixed width sets the length of the sliders and the room for both buttons.
 */
const styles = StyleSheet.create({
  column: { width: 240, alignSelf: 'center', paddingVertical: StyleConstants.ScreenPadding, gap: 8 },
  heading: { gap: 4, marginBottom: 8 },
});
