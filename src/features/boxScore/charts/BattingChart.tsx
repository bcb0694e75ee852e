import type { StyleProp, ViewStyle } from 'react-native';
import type { BattingChartInfo } from '@/api/records/performanceCharts';
import type { SportTypes } from '@/constants/SharedConstants';
import { standInComponent } from '@/core/standIns';

interface BattingChartProps extends BattingChartInfo {
  sport: SportTypes;
  style?: StyleProp<ViewStyle>;
}

export const BattingChart = standInComponent<BattingChartProps>('BattingChart');
