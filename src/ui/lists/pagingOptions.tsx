import type { PagedList } from '@/core/screens/PagedList';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { IncrementalLoadFooter } from './IncrementalLoadFooter';
import type { FooterParams } from './ListScrollComponent';
import type { ListOptions } from './RecyclerListView';

function Footer({ failed, ...loading }: FooterParams) {
  return failed ? <LoadFailed load={failed} /> : <IncrementalLoadFooter {...loading} />;
}

/** What makes a list ask for its next pages, show at its end how they are coming, and rest after a row has gone. */
export function pagingOptions<Item, Answer>(list: PagedList<Item, Answer>): ListOptions {
  return {
    // Null meanwhile, so that the list tells of its end again after a page that brought nothing new.
    onEndReached: list.CanLoadMore ? list.LoadMore : null,
    footer: Footer,
    footerParams: {
      isLoading: list.IsLoadingMore,
      alwaysShow: !list.HasEnded,
      failed: list.HasFailed ? list : undefined,
    },
    settlesAfter: list.Moves,
  };
}
