import { standInComponent } from '@/core/standIns';
import type { ExplorePageProps } from './ExplorePageProps';

export const LiveFeedPolls = standInComponent<ExplorePageProps>('LiveFeedPolls');
