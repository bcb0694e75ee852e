import type { StyleProp, ViewStyle } from 'react-native';
import type { OptionRecord } from '@/api/records/common';
import { Selector } from '@/ui/inputs/Selector';

interface PositionSelectorProps {
  /** Null for all positions. */
  position: string | null;
  positionOptions: readonly OptionRecord[];
  onChange: (position: string | null) => unknown;
  style?: StyleProp<ViewStyle>;
}

const All = 'all';

export function PositionSelector({ position, positionOptions, onChange, style }: PositionSelectorProps) {
  const options = positionOptions.map(({ value, label }) => ({ value: String(value), label }));
  return (
    <Selector
      options={[{ value: All, label: 'All positions' }, ...options]}
      selectedValue={position ?? All}
      onChange={({ value }) => onChange(value === All ? null : value)}
      style={style}
    />
  );
}
