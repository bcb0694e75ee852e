/*
 * Shows the options of a menu under their categories, with at most one category open at a time.
 * The open category is state of this modal, while the selected value comes in from outside and is
 * passed on as it is. A chosen value goes straight to `onConfirm`.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { View } from 'react-native';
import { WindowStore } from '@/core/stores/WindowStore';
import { AnimationTools } from '@/ui/AnimationTools';
import { AccordionMenuButton } from '@/ui/menus/AccordionMenuButton';
import { type MenuOption, reportedBy } from '@/ui/menus/MenuOption';
import type { ModalProps } from './ModalProps';

export interface AccordionMenuModalProps<Value> extends ModalProps<{ value: Value }> {
  /** Each names its `category`. */
  options: readonly MenuOption<Value>[];
  categories: readonly string[];
  selectedValue?: unknown;
}

/** A long menu in categories, of which one is open. */
export const AccordionMenuModal = observer(function AccordionMenuModal<Value>(
  props: AccordionMenuModalProps<Value>,
) {
  const { options, categories, selectedValue, onConfirm } = props;
  // Worked out once, on the first render. With 7 selected and its option in "Numbers", that
  // category opens; without a match, the first one does.
  const [openCategory, setOpenCategory] = useState(
    () => options.find((option) => reportedBy(option) === selectedValue)?.category ?? categories[0],
  );

  // Given the category that is already open, this changes nothing and starts no animation.
  const handleSelectCategory = (category: string) => {
    if (category !== openCategory) AnimationTools.LayoutDefault();
    setOpenCategory(category);
  };

  return (
    <View style={WindowStore.LargeDrawerHeightStyle}>
      {categories.map((category, index) => (
        <AccordionMenuButton
          key={category}
          category={category}
          isSelected={category === openCategory}
          hasTopBorder={index > 0}
          options={options}
          selectedValue={selectedValue}
          onSelectCategory={handleSelectCategory}
          onSelectValue={(value) => onConfirm({ value })}
        />
      ))}
    </View>
  );
});
