import { type Ref, useMemo } from 'react';
import type { PlayerBoxScoreModel } from '@/models/sports/PlayerBoxScoreModel';
import { Feed, type FeedProps } from '@/ui/lists/feed/Feed';
import { FeedTools } from '@/ui/lists/feed/FeedTools';
import type { AggregationType } from './ViewFrameTools';

interface PlayerPerformancesFeedProps extends Omit<FeedProps, 'items'> {
  ref?: Ref<Feed>;
  playerBoxScores: readonly PlayerBoxScoreModel[];
  aggregationType: AggregationType;
}

/** Players' performances in the server's order. */
export function PlayerPerformancesFeed(props: PlayerPerformancesFeedProps) {
  const { playerBoxScores, aggregationType, ...passed } = props;
  const rows = useMemo(
    () =>
      aggregationType === 'day'
        ? FeedTools.AggregatePlayerBoxScoresForDay({ playerBoxScores })
        : FeedTools.AggregatePlayerBoxScoresForDefault({ playerBoxScores }),
    [playerBoxScores, aggregationType],
  );
  return <Feed {...passed} items={rows} />;
}
