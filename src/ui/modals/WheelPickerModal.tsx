/*
 * Offers the options on a wheel with a Done button, and falls back to a plain menu if the wheel
 * throws while it is drawn. Turning the wheel only updates `value`; Done sends it to the opener.
 * In the menu a press confirms directly.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { ErrorBoundary } from '@/ui/feedback/ErrorBoundary';
import { Menu } from '@/ui/menus/Menu';
import type { MenuOption } from '@/ui/menus/MenuOption';
import { WheelPicker } from '@/ui/pickers/WheelPicker';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { DrawerScrollView } from './DrawerScrollView';
import type { ModalProps } from './ModalProps';

export interface WheelPickerModalProps<Value> extends ModalProps<{ value: Value; controlValue?: unknown }> {
  options: readonly MenuOption<Value>[];
  /** The answer while the wheel is not turned, even if no option has it. */
  selectedValue?: unknown;
  header?: string | null;
}

/** Lets the user turn a wheel to one of the options. */
export function WheelPickerModal<Value>(props: WheelPickerModalProps<Value>) {
  const { options, selectedValue, header, onConfirm } = props;
  // The wheel does not report its starting row. With options 1 to 4 and a `selectedValue` of 9 it
  // stands at 1, yet Done answers 9 until it settles on another row.
  const [value, setValue] = useState(selectedValue as Value);

  // Marks `value` and not `selectedValue`, so a choice already made on the wheel is still marked
  // if the wheel fails later.
  const plainMenu = (
    <DrawerScrollView>
      <Menu
        options={options}
        selectedValue={value}
        onConfirm={(chosen, controlValue) => onConfirm({ value: chosen, controlValue })}
      />
    </DrawerScrollView>
  );

  // The button sits inside the boundary so that it goes when the wheel does. The header is outside
  // and stays above the menu.
  return (
    <View style={styles.content}>
      {header ? (
        <KivoText type="heading4" bold centered role="heading">
          {header}
        </KivoText>
      ) : null}
      <ErrorBoundary fallback={plainMenu}>
        <WheelPicker options={options} selectedValue={selectedValue} onChange={setValue} />
        <PrimaryButton text="Done" size="lg" onPress={() => onConfirm({ value })} />
      </ErrorBoundary>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { padding: StyleConstants.ScreenPadding, gap: StyleConstants.VerticalItemPadding },
});
