/*
 * Draws a keypad, with a row of presets above four rows of keys, and keeps the number in a
 * `NumberEntry` of its own. Each press goes to that entry along with the current limit. The holder
 * gets the same entry through `ref` and reads the observable `value` from it, so no change
 * callback is needed.
 */
import { observer } from 'mobx-react';
import { type Ref, useContext, useImperativeHandle, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { WindowStore } from '@/core/stores/WindowStore';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoText } from '@/ui/text/KivoText';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { NumberEntry, type NumberKey, type NumberPreset } from './NumberEntry';
import { NumberEntryControlButton } from './NumberEntryControlButton';

/** What a keypad's holder sees of it: an observable `value`. */
export type NumberEntryHandle = Readonly<Pick<NumberEntry, 'value'>>;

export interface NumberEntryControlProps {
  ref?: Ref<NumberEntryHandle>;
  /**
   * The labels serve as keys, so they must differ within one keypad.
   */
  presets?: readonly NumberPreset[] | null;
  /** A million when it is absent or 0. */
  maxValue?: number | null;
  /** Read once. */
  defaultValue?: number | string | null;
  style?: StyleProp<ViewStyle>;
}

/**
 * `as const` keeps the literal types, so that 'clear' and 'backspace' fit `NumberKey` and do not
 * widen to string. The first key of a row also identifies the row.
 */
const KeyRows = [
  [1, 2, 3],
  [4, 5, 6],
  [7, 8, 9],
  ['clear', 0, 'backspace'],
] as const;

/** A keypad for whole amounts. It does not show the number: its holder does. */
export const NumberEntryControl = observer(function NumberEntryControl(props: NumberEntryControlProps) {
  const { ref, presets, maxValue, defaultValue, style } = props;
  const { primary33Background } = useContext(ThemeContext);
  // Made in the state initialiser, so one entry lasts as long as the keypad and a new render does
  // not lose what was typed.
  const [entry] = useState(() => new NumberEntry(defaultValue));
  useImperativeHandle(ref, () => entry, [entry]);
  // The limit is read at each press, so a changed `maxValue` does not touch a number already
  // there. With 80 entered and the limit lowered to 50, it stays 80 until the next key: a 1 makes
  // 801, which is cut to 50.
  const press = (key: NumberKey) => entry.Press(key, maxValue);

  return (
    <View style={style}>
      <View style={styles.row}>
        {presets?.map((preset) => (
          <KivoTouchable
            key={preset.label}
            hitSlop={null}
            onPress={() => press(preset)}
            style={[styles.preset, primary33Background]}
          >
            <KivoText type={WindowStore.IsLow ? 'heading5' : 'heading3'} color="primary" bold>
              {preset.label}
            </KivoText>
          </KivoTouchable>
        ))}
      </View>
      {KeyRows.map((keys) => (
        <View key={keys[0]} style={[styles.row, WindowStore.Height < 640 ? styles.lowKeys : styles.keys]}>
          {keys.map((key) => (
            <NumberEntryControlButton key={key} payload={key} onPress={press} />
          ))}
        </View>
      ))}
    </View>
  );
});

/**
 * The keys set no height of their own and stretch to that of their row. In a window lower than 640
 * the four rows take 160 instead of 208.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  keys: { height: 52 },
  /** On a small phone they leave room for what the number means. */
  lowKeys: { height: 40 },
  preset: { flex: 1, height: 56, margin: 4, borderRadius: 8, alignItems: 'center', justifyContent: 'center' },
});
