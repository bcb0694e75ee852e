/*
 * Draws one row with a title, an optional selector and the caller's children, in that order. The
 * row keeps no state: it shows the value it is given and reports a new choice through onChange, so
 * the caller has to store the choice and pass it back.
 */
import { type ReactNode, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Id, OptionRecord } from '@/api/records/common';
import { Selector } from '@/ui/inputs/Selector';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface ShopHeadingProps {
  title?: string;
  /**
   * Missing or empty, it leaves the selector out. An option's value falls back to its id and then
   * to its label, so { id: 4, label: 'Four' } is chosen as 4. Only null and undefined fall
   * through, so a value of 0 is kept.
   */
  options?: readonly OptionRecord[];
  value?: Id;
  onChange?: (value: Id) => unknown;
  hasBorder?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The title of a section of the Cards tab, with the choice of what it shows. */
export function ShopHeading(props: ShopHeadingProps) {
  const { title, options, value, onChange, hasBorder, style, children } = props;
  const { gray0Border } = useContext(ThemeContext);
  return (
    <View style={[styles.row, hasBorder && [styles.bordered, gray0Border], style]}>
      <KivoTextHeader>{title}</KivoTextHeader>
      {options?.length ? (
        <Selector<Id>
          options={options.map(({ id, value, label }) => ({ value: value ?? id ?? label, label }))}
          selectedValue={value}
          onChange={(choice) => onChange?.(choice.value)}
          style={styles.selector}
        />
      ) : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, height: 44, paddingHorizontal: StyleConstants.ScreenPadding },
  bordered: { marginTop: StyleConstants.ScreenPadding, borderTopWidth: 1 },
  selector: { height: 32, paddingHorizontal: 12, borderBottomWidth: 0 },
});
