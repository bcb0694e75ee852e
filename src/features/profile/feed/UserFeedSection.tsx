import type { Ref } from 'react';
import type { UserRecord } from '@/api/records/users';
import { standInComponent } from '@/core/standIns';

/** What a reference to it offers. */
export interface UserFeedSection {
  /** Asks for the next page. */
  Request(): unknown;
  /** Keeps only the first page. */
  truncateItems(): void;
}

interface UserFeedSectionProps {
  ref?: Ref<UserFeedSection>;
  user: UserRecord;
}

export const UserFeedSection = standInComponent<UserFeedSectionProps>('UserFeedSection');
