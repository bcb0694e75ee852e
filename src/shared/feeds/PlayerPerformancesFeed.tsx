import { useMemo } from 'react';
import type { PlayerBoxScoreModel } from '@/models/sports/PlayerBoxScoreModel';
import { FeedTools } from '@/ui/lists/feed/FeedTools';
import { type AggregationType, FramedFeed, type FramedFeedProps } from './FramedFeed';

interface PlayerPerformancesFeedProps extends Omit<FramedFeedProps, 'items' | 'onRefresh'> {
  playerBoxScores?: readonly PlayerBoxScoreModel[] | null;
  /** The name under which a tab hands over its box scores. */
  items?: readonly PlayerBoxScoreModel[] | null;
  aggregationType?: AggregationType;
}

/** Players' performances in the server's order, under the choice of that order. It has no pull to refresh. */
export function PlayerPerformancesFeed(props: PlayerPerformancesFeedProps) {
  const { items, playerBoxScores: given, aggregationType = 'day', ...passed } = props;
  const playerBoxScores = given ?? items;
  const rows = useMemo(
    () =>
      aggregationType === 'day'
        ? FeedTools.AggregatePlayerBoxScoresForDay({ playerBoxScores })
        : FeedTools.AggregatePlayerBoxScoresForDefault({ playerBoxScores }),
    [playerBoxScores, aggregationType],
  );
  return <FramedFeed {...passed} items={rows} onRefresh={undefined} />;
}
