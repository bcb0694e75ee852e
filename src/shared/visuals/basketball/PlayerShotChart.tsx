import type { ShotRecord } from '@/api/records/boxScores';
import type { Id } from '@/api/records/common';
import type { SportTypes } from '@/constants/SharedConstants';
import { standInComponent } from '@/core/standIns';

interface PlayerShotChartProps {
  shots: readonly ShotRecord[];
  /** The shot that pulses. */
  shotHighlight?: ShotRecord | null;
  /** The play in view: its marker does not open it again. */
  shotHighlightId?: Id | null;
  sport: SportTypes;
  hideAssists?: boolean;
}

export const PlayerShotChart = standInComponent<PlayerShotChartProps>('PlayerShotChart');
