/*
 * Shows a drawer with the entered number as its heading, a keypad below and a button that
 * confirms. The number lives in the keypad; the drawer reads it through the keypad's handle, both
 * for the heading and for the answer.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { DrawerScrollView } from '@/ui/modals/DrawerScrollView';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import {
  NumberEntryControl,
  type NumberEntryControlProps,
  type NumberEntryHandle,
} from './NumberEntryControl';

interface NumberEntryControlModalProps
  extends ModalProps<{ value: number }>,
    Pick<NumberEntryControlProps, 'maxValue' | 'defaultValue'> {
  /** Null for none. */
  label?: string | null;
}

/** Asks for a whole number. */
export const NumberEntryControlModal = observer(function NumberEntryControlModal(
  props: NumberEntryControlModalProps,
) {
  // "Position" stands in only for an undefined label. Null and an empty text pass through and hide
  // the line.
  const { maxValue, defaultValue, label = 'Position', onConfirm } = props;
  // State and not a plain ref: the handle arrives after the first render, and setting it causes
  // another one. That render reads the observable `value`, and from then on the observer follows
  // each key. With a plain ref nothing would make the heading start to follow.
  const [keypad, setKeypad] = useState<NumberEntryHandle | null>(null);
  // Gives 0 while there is no handle yet, as `Number(undefined)` is NaN. The heading shows 0 as
  // "Select", but Confirm still answers with 0.
  const entered = () => Number(keypad?.value) || 0;
  return (
    <DrawerScrollView contentContainerStyle={styles.drawer}>
      <View>
        <KivoText type="heading1" bold centered>
          {entered() || 'Select'}
        </KivoText>
        {label ? (
          <KivoText color="secondary" bold centered>
            {label}
          </KivoText>
        ) : null}
      </View>
      <NumberEntryControl ref={setKeypad} maxValue={maxValue} defaultValue={defaultValue} />
      <PrimaryButton text="Confirm" size="lg" onPress={() => onConfirm({ value: entered() })} />
    </DrawerScrollView>
  );
});

const styles = StyleSheet.create({
  drawer: { padding: StyleConstants.ScreenPadding, gap: StyleConstants.VerticalItemPadding },
});
