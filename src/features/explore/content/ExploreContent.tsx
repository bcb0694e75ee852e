import { standInComponent } from '@/core/standIns';
import type { ScrollingPageProps } from './ExplorePageProps';

export const ExploreContent = standInComponent<ScrollingPageProps>('ExploreContent');
