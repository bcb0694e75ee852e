/*
 * Turns plays into the rows of a framed feed, leaving out those that are not complete. The
 * filtering runs in a computed value read by an observer, so the rows follow observable changes in
 * the plays even when the same array is passed again.
 */
import { computed } from 'mobx';
import { observer } from 'mobx-react';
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
export const PlayFeed = observer(function PlayFeed(props: PlayFeedProps) {
  const { items, plays: given, aggregationType = 'day', ...passed } = props;
  // The memo keeps one computed value, and with it its cache, until an input changes.
  const rows = useMemo(() => {
    const derive = () => {
      // `plays` wins over `items`.
      const plays = (given ?? items)?.filter(({ isComplete }) => isComplete);
      return aggregationType === 'day'
        ? FeedTools.AggregatePlaysForDay({ plays })
        : FeedTools.AggregatePlaysForDefault({ plays });
    };
    return computed(derive);
  }, [given, items, aggregationType]).get();
  return <FramedFeed {...passed} items={rows} />;
});
