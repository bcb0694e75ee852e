import { observer } from 'mobx-react';
import { PillToggle, type PillToggleProps } from '@/ui/inputs/PillToggle';
import { ThemeStore } from '@/ui/theme/ThemeStore';

/** The tabs of a sheet, over a line. */
export const SheetTabs = observer(function SheetTabs<Tab>(props: PillToggleProps<Tab>) {
  return <PillToggle {...props} style={ThemeStore.ItemBorderedStyle} />;
});
