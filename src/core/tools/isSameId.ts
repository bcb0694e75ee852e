import type { Id } from '@/api/records/common';

/** An id from a link is a text, the same one from the server often a number. Within one record `===` will do. */
export const isSameId = (a: Id | null | undefined, b: Id | null | undefined) => String(a) === String(b);
