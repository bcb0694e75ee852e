/*
 * Translates between a view with its span and the single string that a `Selector` works with. The
 * current choice is joined into the selected value, and the value picked is split before
 * `onChange` hears of it.
 */
import { memo } from 'react';
import { Selector, type SelectorProps } from '@/ui/inputs/Selector';
import { type ViewChoice, ViewFrameTools } from './ViewFrameTools';

export interface ViewSelectorProps
  extends Partial<ViewChoice>,
    Omit<SelectorProps<string>, 'selectedValue' | 'onChange'> {
  onChange?: (choice: ViewChoice) => unknown;
}

/** Shows a list's order and span of time, and offers the given others. */
export const ViewSelector = memo(function ViewSelector({
  view,
  viewFrame,
  onChange,
  ...passed
}: ViewSelectorProps) {
  return (
    <Selector
      {...passed}
      selectedValue={ViewFrameTools.Join({ view, viewFrame })}
      onChange={({ value }) => onChange?.(ViewFrameTools.Split(value))}
    />
  );
});
