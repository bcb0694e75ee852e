import type { StyleProp, ViewStyle } from 'react-native';
import { standInComponent } from '@/core/standIns';

interface VirtualCurrencyEntryFeeDisplayProps {
  zibEntry: string;
  /** "Entry fee" when left out; null for none. */
  zibEntryHeader?: string | null;
  zibEntryDetails?: string | null;
  style?: StyleProp<ViewStyle>;
}

export const VirtualCurrencyEntryFeeDisplay = standInComponent<VirtualCurrencyEntryFeeDisplayProps>(
  'VirtualCurrencyEntryFeeDisplay',
);
