import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../icons/Icon';
import { KivoText } from '../KivoText';
import { KivoTouchable } from '../KivoTouchable';
import { StyleConstants } from '../StyleConstants';

interface MenuOption {
  id?: string | number;
  value?: unknown;
  label: string;
  icon?: string;
}

interface MenuModalProps {
  options: MenuOption[];
  onConfirm: (values: { value: unknown }) => void;
}

/** Lets the user choose one of a few things. */
export const MenuModal = observer(function MenuModal({ options, onConfirm }: MenuModalProps) {
  return (
    <View style={styles.menu} role="menu">
      {options.map((option) => (
        <KivoTouchable
          key={option.id ?? String(option.value)}
          role="menuitem"
          hitSlop={null}
          style={[StyleConstants.Row, StyleConstants.ItemPadding]}
          onPress={() => onConfirm({ value: option.value ?? option.id })}
        >
          {option.icon && <Icon name={option.icon} size={18} style={styles.icon} />}
          <KivoText bold>{option.label}</KivoText>
        </KivoTouchable>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  menu: { paddingVertical: StyleConstants.VerticalItemPadding },
  icon: { marginRight: 12 },
});
