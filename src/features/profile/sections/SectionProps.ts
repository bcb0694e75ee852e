import type { Id } from '@/api/records/common';
import type { UserRecord } from '@/api/records/users';

/** What every section of a profile is given. It reaches from edge to edge, and the list keeps it apart from the next. */
export interface SectionProps {
  /** With the skin laid over it. Of another member it is a `UserModel`. */
  user: UserRecord;
  /** Null for the main profile. Each skin gets its sections anew, and so does each signed-in account. */
  skinId: Id | null;
  /** Only on the own profile. */
  isConfigurable: boolean;
}
