import type { BarChartRecord } from '@/api/records/stats';
import type { FeedItem } from '@/ui/lists/feed/FeedItem';

/** One row, or none without a chart. */
export const chartRows = (id: string, chart?: BarChartRecord): FeedItem[] =>
  chart ? [{ type: 'BarChartItem', id, header: chart.title, data: chart.data }] : [];
