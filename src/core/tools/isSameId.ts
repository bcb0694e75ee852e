import type { Id } from '@/api/records/common';

/** Ids come as numbers and as texts. */
export const isSameId = (a: Id | null | undefined, b: Id | null | undefined) => String(a) === String(b);
