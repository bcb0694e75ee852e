/*
 * Places the view selector above a paged list and turns the loaded items into feed rows. The
 * choice and the list both come in as props and a new choice goes out through `onViewChange`, so
 * no state is kept here. The view also decides how the rows are aggregated.
 */
import { StyleSheet, View } from 'react-native';
import { PlayFeedViewAggregationTypes } from '@/constants/EntityDisplay';
import type { PagedList } from '@/core/screens/PagedList';
import { ViewFrameSelector } from '@/shared/feeds/ViewFrameSelector';
import type { ViewChoice } from '@/shared/feeds/ViewFrameTools';
import { Feed } from '@/ui/lists/feed/Feed';
import { PagedTab, type PagedTabPageProps } from '@/ui/tabs/PagedTab';
import type { TagProps } from './TagProps';
import { type Tagged, taggedRows } from './taggedRows';

interface TagFeedProps extends PagedTabPageProps, TagProps, ViewChoice {
  list: PagedList<Tagged>;
  onViewChange: (choice: ViewChoice) => void;
}

/**
 * `passed` also carries `tagId` and `sport` on to `PagedTab`.
 */
export function TagFeed({ tag, list, view, viewFrame, onViewChange, ...passed }: TagFeedProps) {
  return (
    <View style={styles.page}>
      <ViewFrameSelector view={view} viewFrame={viewFrame} onChange={onViewChange} />
      <PagedTab {...passed} list={list}>
        {(items, options) => (
          <Feed {...options} items={taggedRows(tag.type, items, PlayFeedViewAggregationTypes[view])} />
        )}
      </PagedTab>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
