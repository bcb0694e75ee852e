import { maxBy } from 'es-toolkit';
import type { Timestamp } from '@/api/records/common';
import type { PlayModel } from '@/models/sports/PlayModel';
import type { FeedItem } from '@/ui/lists/feed/FeedItem';

/** No time is neither before nor after any other. */
const instantOf = (time?: Timestamp | null) => Date.parse(time ?? '');

export function playsBefore(plays: readonly PlayModel[], before?: Timestamp | null) {
  const end = before ? instantOf(before) : Number.POSITIVE_INFINITY;
  return plays.filter(({ kivoCreatedAt }) => instantOf(kivoCreatedAt) < end);
}

/** By its time, not by its place: a correction brings an old play to the front of the list. */
export function latestPlay(plays: readonly PlayModel[], before?: Timestamp | null) {
  return maxBy(playsBefore(plays, before), ({ kivoCreatedAt }) => instantOf(kivoCreatedAt)) ?? null;
}

/** The feed as it stood at that time. Rows that have no time tell of the present, and go. */
export function rowsBefore(rows: readonly FeedItem[], before: Timestamp): FeedItem[] {
  const end = instantOf(before);
  return rows
    .filter((row) => 'createdAt' in row && instantOf(row.createdAt as Timestamp) < end)
    .map((row, index) => ({ ...row, isExpanded: index === 0 }));
}
