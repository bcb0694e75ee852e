import { standInComponent } from '@/core/standIns';

export const ExploreSearch = standInComponent<object>('ExploreSearch');
