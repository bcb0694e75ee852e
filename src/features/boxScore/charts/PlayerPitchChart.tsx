import type { StyleProp, ViewStyle } from 'react-native';
import type { PlayerChartInfo } from '@/api/records/performanceCharts';
import { standInComponent } from '@/core/standIns';

interface PlayerPitchChartProps {
  info: PlayerChartInfo;
  style?: StyleProp<ViewStyle>;
}

export const PlayerPitchChart = standInComponent<PlayerPitchChartProps>('PlayerPitchChart');
