import { observer } from 'mobx-react';
import type { PagedList } from '@/core/screens/PagedList';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { IncrementalLoadFooter } from './IncrementalLoadFooter';
import { PageEnd, type PageEndProps } from './PageEnd';

interface NextPagesProps<Item, Answer> extends Pick<PageEndProps, 'threshold'> {
  list: PagedList<Item, Answer>;
}

/** Stands behind the rows of a paged list in a page's scroll view: loads on as the end comes near, and shows how that goes. */
export const NextPages = observer(function NextPages<Item, Answer>({
  list,
  threshold,
}: NextPagesProps<Item, Answer>) {
  if (list.HasFailed) return <LoadFailed load={list} />;
  return (
    <>
      <IncrementalLoadFooter isLoading={list.IsLoadingMore} alwaysShow />
      <PageEnd onReached={list.CanLoadMore ? list.LoadMore : null} threshold={threshold} />
    </>
  );
});
