import { observer } from 'mobx-react';
import { ScrollView, StyleSheet } from 'react-native';
import { WindowStore } from '@/core/stores/WindowStore';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { Icon } from '../icons/Icon';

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
    <ScrollView
      style={{ maxHeight: Math.floor(WindowStore.BoundedHeight - 100) }}
      contentContainerStyle={styles.menu}
      role="menu"
    >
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
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  menu: { paddingVertical: StyleConstants.VerticalItemPadding },
  icon: { marginRight: 12 },
});
