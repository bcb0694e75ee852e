import type { Day } from '@/api/records/common';
import type { SquadRecord } from '@/api/records/stats';
import type { SportTypes } from '@/constants/SharedConstants';
import { standInComponent } from '@/core/standIns';

export interface SquadsChange {
  sport: SportTypes;
  squads: readonly SquadRecord[];
}

interface HomeSquadsDisplayProps {
  sport: SportTypes;
  day: Day;
  /** Rises with each refresh. */
  nonce: number;
  defaultSquads?: readonly SquadRecord[];
  onSquadsChange: (change: SquadsChange) => void;
}

export const HomeSquadsDisplay = standInComponent<HomeSquadsDisplayProps>('HomeSquadsDisplay');
