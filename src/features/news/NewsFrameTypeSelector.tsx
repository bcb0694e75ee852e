/*
 * Lets the user narrow news to one kind, with the choice held by the owner. The owner's null
 * becomes 'all' on the way to the selector and turns back into null on the way out.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { NewsTypes } from '@/constants/SharedConstants';
import { Selector } from '@/ui/inputs/Selector';

interface NewsFrameTypeSelectorProps {
  /** Null for all kinds. */
  type: NewsTypes | null;
  onChange: (type: NewsTypes | null) => unknown;
  style?: StyleProp<ViewStyle>;
}

/**
 * Without `as const` the value 'all' would widen to string and no longer fit the selector's type.
 */
const TypeOptions = [
  { label: 'All types', value: 'all' },
  { label: 'Injuries', value: NewsTypes.Injury },
  { label: 'Moves', value: NewsTypes.Trade },
  { label: 'Birthdays', value: NewsTypes.Birthday },
  { label: 'General', value: NewsTypes.General },
  { label: 'Streaks', value: NewsTypes.Streak },
] as const;

export function NewsFrameTypeSelector({ type, onChange, style }: NewsFrameTypeSelectorProps) {
  return (
    <Selector<NewsTypes | 'all'>
      options={TypeOptions}
      selectedValue={type ?? 'all'}
      onChange={({ value }) => onChange(value === 'all' ? null : value)}
      style={style}
    />
  );
}
