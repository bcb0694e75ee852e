import type { TagRecord } from '../../src/api/records/stats';
import { ActivityEntities, SportTypes } from '../../src/constants/SharedConstants';

/** Labels that people put on plays. */
const rows = [
  { id: 1, sport: SportTypes.NBA, label: 'Posterized' },
  { id: 2, sport: SportTypes.NBA, label: 'Ankle breaker' },
  { id: 3, sport: SportTypes.NFL, label: 'One-handed catch' },
  { id: 4, sport: SportTypes.MLB, label: 'Bat flip' },
  { id: 5, sport: SportTypes.NHL, label: 'Top shelf' },
  { id: 6, sport: SportTypes.Soccer, label: 'Nutmeg' },
];

export const tags: TagRecord[] = rows.map((row) => ({ ...row, type: ActivityEntities.Play }));
