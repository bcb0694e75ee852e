import type { StyleProp, ViewStyle } from 'react-native';
import type { PrizeRow } from '@/api/records/contests';
import { standInComponent } from '@/core/standIns';

interface GamePrizeDisplayProps {
  zibPrizes: readonly PrizeRow[];
  zibDetail?: string | null;
  isKarma?: boolean;
  headerAlign?: 'left';
  style?: StyleProp<ViewStyle>;
}

export const GamePrizeDisplay = standInComponent<GamePrizeDisplayProps>('GamePrizeDisplay');
