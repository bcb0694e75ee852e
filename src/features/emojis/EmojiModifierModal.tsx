/*
 * Offers the emoji modifiers as a menu and answers with the chosen one, wrapped as `{ modifier }`.
 */
import { lowerCase, upperFirst } from 'es-toolkit';
import { StyleSheet } from 'react-native';
import { EmojiModifierDisplay } from '@/constants/Emojis';
import type { EmojiModifiers } from '@/constants/SharedConstants';
import { Menu } from '@/ui/menus/Menu';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface EmojiModifierModalProps extends ModalProps<{ modifier: EmojiModifiers }> {
  modifier?: EmojiModifiers;
}

/**
 * Built once, when the module loads. The label for screen readers is made from the value: one
 * spelt `MediumLight` would be read as "Medium light".
 */
const options = Object.values(EmojiModifierDisplay).map((option) => ({
  ...option,
  'aria-label': upperFirst(lowerCase(option.value)),
}));

/** The choice of a skin tone. */
export function EmojiModifierModal({ modifier, onConfirm }: EmojiModifierModalProps) {
  return (
    <Menu
      options={options}
      selectedValue={modifier}
      style={styles.menu}
      onConfirm={(value) => onConfirm({ modifier: value })}
    />
  );
}

const styles = StyleSheet.create({ menu: { paddingVertical: StyleConstants.VerticalItemPadding } });
