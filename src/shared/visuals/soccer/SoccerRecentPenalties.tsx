import type { StyleProp, ViewStyle } from 'react-native';
import { standInComponent } from '@/core/standIns';
import type { PlayModel } from '@/models/PlayModel';

interface SoccerRecentPenaltiesProps {
  play: PlayModel;
  viewWidth?: number;
  /** In a card, where it has no title. */
  isExpanded?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** How the taker's last penalties went. */
export const SoccerRecentPenalties = standInComponent<SoccerRecentPenaltiesProps>('SoccerRecentPenalties');
