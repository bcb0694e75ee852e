import type { StyleProp, ViewStyle } from 'react-native';
import type { TeamPassingInfo } from '@/api/records/performanceCharts';
import { standInComponent } from '@/core/standIns';

interface SoccerTeamPassingMatrixProps extends TeamPassingInfo {
  style?: StyleProp<ViewStyle>;
}

export const SoccerTeamPassingMatrix =
  standInComponent<SoccerTeamPassingMatrixProps>('SoccerTeamPassingMatrix');
