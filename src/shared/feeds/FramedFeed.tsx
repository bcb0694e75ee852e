import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ViewFrameInfo } from '@/api/records/common';
import { Feed, type FeedProps } from '@/ui/lists/feed/Feed';
import { ViewFrameSelector } from './ViewFrameSelector';
import type { ViewChoice } from './ViewFrameTools';

export interface FramedFeedProps extends FeedProps, Partial<ViewChoice> {
  /** The feed itself, for `scrollToTop` and `scrollOffsetY`. */
  ref?: Ref<Feed>;
  hasViewFrame?: boolean;
  viewFrameInfo?: ViewFrameInfo | null;
  recentDisabled?: boolean;
  onViewChange?: (choice: ViewChoice) => unknown;
}

/** "day" puts a header before each day's entries. `PlayFeedViewAggregationTypes` has the type for each view. */
export type AggregationType = 'day' | 'default';

/** A feed under the choice of its order and span. Its owner loads and pages, and keys it by that choice. */
export function FramedFeed(props: FramedFeedProps) {
  const {
    hasViewFrame = true,
    view,
    viewFrame,
    viewFrameInfo,
    recentDisabled,
    onViewChange,
    style,
    ...feed
  } = props;
  return (
    <View style={[styles.frame, style]}>
      {hasViewFrame && (
        <ViewFrameSelector
          view={view}
          viewFrame={viewFrame}
          viewFrameInfo={viewFrameInfo}
          recentDisabled={recentDisabled}
          onChange={onViewChange}
        />
      )}
      <Feed {...feed} />
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1 } });
