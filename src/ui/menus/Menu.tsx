import { useContext, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { MenuItem } from './MenuItem';
import { identityOf, keyOf, type MenuOption, type MenuRow, type OnChoose } from './MenuOption';

interface MenuProps<Value> extends Pick<MenuRow, 'hasChevron' | 'rowSize'> {
  options: readonly MenuOption<Value>[];
  /** The row that is marked at first; null is a value too. From then on the mark follows the presses. */
  selectedValue?: unknown;
  onConfirm: OnChoose<Value>;
  style?: StyleProp<ViewStyle>;
}

/** A column of options. What an option says of itself wins over what the menu says. */
export function Menu<const Value>(props: MenuProps<Value>) {
  const { options, selectedValue, hasChevron, rowSize, onConfirm, style } = props;
  const { gray0Border } = useContext(ThemeContext);
  const [selected, setSelected] = useState(() => selectedValue);
  const showsSelection = selectedValue !== undefined;

  const handleSelect: OnChoose<Value> = (value, controlValue) => {
    if (showsSelection) setSelected(() => value);
    return onConfirm(value, controlValue);
  };

  return (
    <View role={options.every(({ isCheckbox }) => isCheckbox) ? 'group' : 'menu'} style={style}>
      {options.map((option, index) => (
        <MenuItem<Value>
          key={keyOf(option, index)}
          onConfirm={handleSelect}
          rowSize={rowSize}
          hasChevron={hasChevron}
          isSelected={showsSelection ? selected === identityOf(option) : undefined}
          style={option.isLastOfSection && [styles.divider, gray0Border]}
          {...option}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ divider: { borderBottomWidth: 1 } });
