import type { PlayRecord } from '@/api/records/content';
import { StatsStore } from '@/core/stores/StatsStore';
import type { PlayModel } from '@/models/sports/PlayModel';

export class ClientPlayDisplayTools {
  /** In the units that the user has chosen for the sport. */
  static GetLabel(play: PlayModel | Pick<PlayRecord, 'sport' | 'label' | 'metricLabel'>) {
    const isMetric = StatsStore.GetIsMetricForSport(play.sport);
    if ('GetDisplayLabel' in play) return play.GetDisplayLabel(isMetric);
    return (isMetric && play.metricLabel) || play.label;
  }
}
