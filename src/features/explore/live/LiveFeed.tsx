import { standInComponent } from '@/core/standIns';
import type { ExplorePageProps, FeedFilterValue } from './ExplorePageProps';

interface LiveFeedProps extends ExplorePageProps {
  minValue: number | null;
  feedFilterValue: FeedFilterValue;
  onFeedFilterChange: (value: FeedFilterValue) => void;
  onShowAllPlays: () => void;
}

export const LiveFeed = standInComponent<LiveFeedProps>('LiveFeed');
