import type { Id } from '@/api/records/common';
import type { TagRecord } from '@/api/records/stats';
import type { SportTypes } from '@/constants/SharedConstants';

/** What each piece of the page is given. */
export interface TagProps {
  tag: TagRecord;
  tagId: Id;
  sport: SportTypes;
}
