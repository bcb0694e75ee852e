/*
 * Offers the time windows of the market data in a drop-down and reports the chosen one as a
 * number.
 */
import type { FmvData } from '@/api/records/marketplace';
import { Selector } from '@/ui/inputs/Selector';

interface FmvWindowPickerProps extends Pick<FmvData, 'windowPicker'> {
  onWindowChange: (days: number) => void;
  isDisabled?: boolean;
}

/** How many days the figures look back. */
export function FmvWindowPicker({ windowPicker, onWindowChange, isDisabled }: FmvWindowPickerProps) {
  if (!windowPicker?.options?.length) return null;
  // The selector works with strings, so keys are converted both ways: 30 goes in as '30' and comes
  // out as 30. Without an active window the selected value is an empty string.
  return (
    <Selector
      options={windowPicker.options.map(({ key, label }) => ({ value: String(key), label }))}
      selectedValue={String(windowPicker.activeWindowDays ?? '')}
      onChange={({ value }) => onWindowChange(Number(value))}
      menuHeader="Time window"
      type="default"
      asButton
      isDisabled={isDisabled}
    />
  );
}
