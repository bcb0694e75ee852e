import { observer } from 'mobx-react';
import { type ReactNode, type Ref, useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { PagedList } from '@/core/screens/PagedList';
import { Loaded } from '@/ui/feedback/Loaded';
import { pagingOptions } from '@/ui/lists/pagingOptions';
import type { ListOptions } from '@/ui/lists/RecyclerListView';
import type { TabPageProps } from './TabbedComponent';
import { TabScrollComponent } from './TabScrollComponent';

/** What a page gets from its tabs and hands on. */
export type PagedTabPageProps = Omit<TabPageProps, 'items'> & { ref?: Ref<never> };

interface PagedTabProps<Item, Answer> extends PagedTabPageProps {
  list: PagedList<Item, Answer>;
  style?: StyleProp<ViewStyle>;
  /** Draws an answer, also one without rows: a feed with `options` spread on it. */
  children: (items: readonly Item[], options: ListOptions & { ref?: Ref<never> }) => ReactNode;
}

/** A `PagedListView` for a page under a collapsing header, which it keeps in place while the list loads. */
export const PagedTab = observer(function PagedTab<Item, Answer>(props: PagedTabProps<Item, Answer>) {
  const { list, children, ...page } = props;
  const { isVisible } = page;
  useEffect(() => list.Follow(), [list]);
  useEffect(() => {
    if (isVisible) list.Retry();
  }, [list, isVisible]);

  if (list.HasLoaded) return children(list.Items, { ...page, ...pagingOptions(list) });
  return (
    <TabScrollComponent {...page}>
      <Loaded load={list}>{() => null}</Loaded>
    </TabScrollComponent>
  );
});
