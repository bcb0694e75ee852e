import { useMemo } from 'react';
import type { PlayModel } from '@/models/sports/PlayModel';
import { FeedTools } from '@/ui/lists/feed/FeedTools';
import { type AggregationType, FramedFeed, type FramedFeedProps } from './FramedFeed';

interface PlayFeedProps extends Omit<FramedFeedProps, 'items' | 'recentDisabled'> {
  plays?: readonly PlayModel[] | null;
  /** The name under which a tab hands over its plays. */
  items?: readonly PlayModel[] | null;
  aggregationType?: AggregationType;
}

/** Plays in the server's order, under the choice of that order. */
export function PlayFeed({ items, plays: given, aggregationType = 'day', ...passed }: PlayFeedProps) {
  const plays = given ?? items;
  const rows = useMemo(
    () =>
      aggregationType === 'day'
        ? FeedTools.AggregatePlaysForDay({ plays })
        : FeedTools.AggregatePlaysForDefault({ plays }),
    [plays, aggregationType],
  );
  return <FramedFeed {...passed} items={rows} />;
}
