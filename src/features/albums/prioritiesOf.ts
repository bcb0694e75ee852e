import type { Id, PriorityRecord } from '@/api/records/common';

/** Albums and their items count from 0. */
export const prioritiesOf = (ordered: readonly { id: Id }[]): PriorityRecord[] =>
  ordered.map(({ id }, priority) => ({ id, priority }));
