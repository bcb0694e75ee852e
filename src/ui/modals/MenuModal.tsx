import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import type { IconName } from '@/constants/IconName';
import { WindowStore } from '@/core/stores/WindowStore';
import { ScrollView } from '@/platform/ScrollView';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import type { ModalProps } from './ModalProps';

/** An option without a value answers with its id. */
export type MenuOption<Value> = { label: string; icon?: IconName } & (
  | { value: Value; id?: string | number }
  | { value?: undefined; id: Value & (string | number) }
);

export interface MenuModalProps<Value> extends ModalProps<{ value: Value }> {
  options: readonly MenuOption<Value>[];
}

const chosenBy = <Value,>(option: MenuOption<Value>) => (option.value ?? option.id) as Value;

/** Lets the user choose one of a few things. */
export const MenuModal = observer(function MenuModal<Value>({ options, onConfirm }: MenuModalProps<Value>) {
  return (
    <ScrollView
      style={{ maxHeight: Math.floor(WindowStore.BoundedHeight - 100) }}
      contentContainerStyle={styles.menu}
      role="menu"
    >
      {options.map((option) => (
        <KivoTouchable
          key={option.id ?? String(chosenBy(option))}
          role="menuitem"
          hitSlop={null}
          style={[StyleConstants.Row, StyleConstants.ItemPadding]}
          onPress={() => onConfirm({ value: chosenBy(option) })}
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
