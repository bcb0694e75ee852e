import type { StyleProp, ViewStyle } from 'react-native';
import type { LineupPlayer } from '@/api/records/contests';
import type { SportTypes } from '@/constants/SharedConstants';
import { standInComponent } from '@/core/standIns';

interface PlayerRatingLineupProps {
  lineup: readonly LineupPlayer[];
  lineupSize?: number;
  sport?: SportTypes;
  isCondensed?: boolean;
  isMultiDay?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The drafted players of one entry. */
export const PlayerRatingLineup = standInComponent<PlayerRatingLineupProps>('PlayerRatingLineup');
