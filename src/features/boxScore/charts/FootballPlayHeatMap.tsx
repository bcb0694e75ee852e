import type { FootballPlayHeatMapInfo } from '@/api/records/performanceCharts';
import type { SportTypes } from '@/constants/SharedConstants';
import { standInComponent } from '@/core/standIns';

interface FootballPlayHeatMapProps {
  footballPlayHeatMapInfo: FootballPlayHeatMapInfo;
  sport: SportTypes;
  viewWidth?: number;
}

export const FootballPlayHeatMap = standInComponent<FootballPlayHeatMapProps>('FootballPlayHeatMap');
