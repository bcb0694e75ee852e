import { action, observable } from 'mobx';
import { createRef } from 'react';
import type { UserFeedSection } from './UserFeedSection';

/** Ties the activity at a profile's foot to the page's scrolling. Opening a profile costs no feed: the first scroll does. */
export class FeedDriver {
  @observable accessor hasScrolled = false;
  readonly feed = createRef<UserFeedSection>();

  /** For the page's wrapper. */
  readonly handlers = {
    onScroll: action(() => {
      this.hasScrolled = true;
    }),
    onScrolledToTop: () => this.feed.current?.truncateItems(),
  };
}
