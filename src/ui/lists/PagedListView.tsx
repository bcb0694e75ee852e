import { observer } from 'mobx-react';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PagedList } from '@/core/screens/PagedList';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Loaded } from '@/ui/feedback/Loaded';
import { ListScrollComponent } from './ListScrollComponent';
import { pagingOptions } from './pagingOptions';
import type { ListOptions } from './RecyclerListView';

interface PagedListViewProps<Item, Answer> extends ListOptions {
  list: PagedList<Item, Answer>;
  /** Shown when the answer holds no rows. */
  empty?: ReactNode;
  /** False for no pull to refresh. */
  canRefresh?: boolean;
  /** Draws the rows, of which there is at least one: a `Feed` or a `RecyclerListView` with `options` spread on it. */
  children: (items: readonly Item[], options: ListOptions) => ReactNode;
}

/**
 * Loads a paged list and shows how far it has come: the spinner, a failure, the empty state, or the rows with their
 * refresh and their next pages. Its other props go to the scroll view, in each of these states.
 */
export const PagedListView = observer(function PagedListView<Item, Answer>(
  props: PagedListViewProps<Item, Answer>,
) {
  const { list, empty = <EmptyState />, canRefresh = true, children, ...passed } = props;
  useEffect(() => list.Follow(), [list]);

  const options: ListOptions = {
    ...passed,
    onRefresh: canRefresh && list.HasLoaded ? list.Refresh : null,
    isRefreshing: list.IsRefreshing,
  };
  if (list.HasLoaded && !list.IsEmpty) return children(list.Items, { ...options, ...pagingOptions(list) });
  return (
    <ListScrollComponent {...options} contentHeight={null}>
      <View style={styles.panel}>
        <Loaded load={list}>{() => empty}</Loaded>
      </View>
    </ListScrollComponent>
  );
});

const styles = StyleSheet.create({ panel: { flexGrow: 1, minHeight: 248 } });
