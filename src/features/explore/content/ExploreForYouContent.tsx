import { standInComponent } from '@/core/standIns';
import type { ScrollingPageProps } from './ExplorePageProps';

export const ExploreForYouContent = standInComponent<ScrollingPageProps>('ExploreForYouContent');
