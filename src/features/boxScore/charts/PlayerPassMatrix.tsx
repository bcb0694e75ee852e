import type { StyleProp, ViewStyle } from 'react-native';
import type { PlayerChartInfo } from '@/api/records/performanceCharts';
import { standInComponent } from '@/core/standIns';
import type { PlayerBoxScoreModel } from '@/models/PlayerBoxScoreModel';

interface PlayerPassMatrixProps {
  additionalInfo: PlayerChartInfo;
  playerBoxScore: PlayerBoxScoreModel;
  style?: StyleProp<ViewStyle>;
}

export const PlayerPassMatrix = standInComponent<PlayerPassMatrixProps>('PlayerPassMatrix');
