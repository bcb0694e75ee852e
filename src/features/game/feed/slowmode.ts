import { maxBy } from 'es-toolkit';
import type { Timestamp } from '@/api/records/common';
import type { GameModel } from '@/models/sports/GameModel';
import type { PlayModel } from '@/models/sports/PlayModel';
import { PlayStore } from '@/models/sports/PlayStore';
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

/** Of each game's plays the last whose score was told. It outlives the game's page. */
const lastTold = new WeakMap<GameModel, PlayModel>();

/** The play whose score slow mode shows. Staff may delete it, and what it has scored still counts. */
export function scoringPlay(game: GameModel, plays: readonly PlayModel[]): PlayModel | null {
  const last = lastTold.get(game);
  const former = last && PlayStore.Get(last.id) === last ? last : null;
  const soFar = playsBefore(former ? [...plays, former] : plays, game.slowmodeTimestamp);
  const isTold = ({ progress }: PlayModel) => progress !== 'unknown';
  const latest = latestPlay(soFar);
  if (latest && isTold(latest)) {
    lastTold.set(game, latest);
    return latest;
  }
  // What a play has come to may be unknown after a start: until it is told, the score stands.
  const start = instantOf(former?.kivoCreatedAt);
  return latestPlay(soFar.filter((play) => instantOf(play.kivoCreatedAt) >= start && isTold(play)));
}

/** The feed as it stood at that time. Rows that have no time tell of the present, and go. */
export function rowsBefore(rows: readonly FeedItem[], before: Timestamp): FeedItem[] {
  const end = instantOf(before);
  return rows
    .filter((row) => 'createdAt' in row && instantOf(row.createdAt as Timestamp) < end)
    .map((row, index) => ({ ...row, isExpanded: index === 0 }));
}
