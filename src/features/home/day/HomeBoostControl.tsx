import type { Day } from '@/api/records/common';
import type { SportTypes } from '@/constants/SharedConstants';
import { standInComponent } from '@/core/standIns';

interface HomeBoostControlProps {
  sport: SportTypes;
  day: Day;
  cohort: number;
}

export const HomeBoostControl = standInComponent<HomeBoostControlProps>('HomeBoostControl');
