import { computed } from 'mobx';
import { observer } from 'mobx-react';
import { type Ref, useMemo } from 'react';
import type { PlayModel } from '@/models/sports/PlayModel';
import { Feed, type FeedProps } from '@/ui/lists/feed/Feed';
import { FeedTools } from '@/ui/lists/feed/FeedTools';
import type { AggregationType } from './ViewFrameTools';

interface PlayFeedProps extends Omit<FeedProps, 'items'> {
  ref?: Ref<Feed>;
  plays: readonly PlayModel[];
  aggregationType: AggregationType;
}

/** Plays in the server's order, without those that slow mode keeps back. */
export const PlayFeed = observer(function PlayFeed({ plays, aggregationType, ...passed }: PlayFeedProps) {
  const rows = useMemo(() => {
    const derive = () => {
      const completePlays = plays.filter(({ isComplete }) => isComplete);
      return aggregationType === 'day'
        ? FeedTools.AggregatePlaysForDay({ plays: completePlays })
        : FeedTools.AggregatePlaysForDefault({ plays: completePlays });
    };
    return computed(derive);
  }, [plays, aggregationType]).get();
  return <Feed {...passed} items={rows} />;
});
