import type { UserRecord } from '@/api/records/users';
import type { SportTypes } from '@/constants/SharedConstants';

/** Of a tab that loads once: another sport needs another `key`. */
export interface UserSportProps {
  user: UserRecord;
  /** Null for all of them. */
  sport: SportTypes | null;
}
