/*
 * Shows the loaded items of a PagedList in a plain scroll view, with NextPages after the last row
 * to bring in more. PagedListView decides between the list and the empty content, and pulling to
 * refresh is off.
 */
import { observer } from 'mobx-react';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { PagedList } from '@/core/screens/PagedList';
import { NextPages } from '@/ui/lists/NextPages';
import { PagedListView } from '@/ui/lists/PagedListView';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';

interface PagedScrollViewProps<Item, Answer> {
  list: PagedList<Item, Answer>;
  empty: ReactNode;
  /** Gives its row a key. */
  renderItem: (item: Item) => ReactNode;
  contentStyle: StyleProp<ViewStyle>;
}

/** A paged list that stays short, and whose rows find their own height: nothing is recycled. */
export const PagedScrollView = observer(function PagedScrollView<Item, Answer>(
  props: PagedScrollViewProps<Item, Answer>,
) {
  // Every loaded row stays mounted, so the cost grows with each page; a long list needs another
  // component.
  const { list, empty, renderItem, contentStyle } = props;
  return (
    <PagedListView list={list} empty={empty} canRefresh={false}>
      {(items) => (
        <ScreenScrollView contentContainerStyle={contentStyle} removeClippedSubviews>
          {items.map(renderItem)}
          <NextPages list={list} />
        </ScreenScrollView>
      )}
    </PagedListView>
  );
});
