import type { RefObject } from 'react';
import type { SportTypes } from '@/constants/SharedConstants';
import type { ScreenProps } from '@/navigation/ScreenProps';

/** What a page offers, if a press on the Explore tab is to take it back to its top. */
export interface ExplorePage {
  readonly scrollOffsetY: number | undefined;
  scrollToTop(): void;
}

export interface ExplorePageProps extends Pick<ScreenProps<'Explore'>, 'navigation'> {
  /** One sport or `SportTypes.All`. Fixed for the life of the page. */
  sport: SportTypes;
}

export interface ScrollingPageProps extends ExplorePageProps {
  scrollRef: RefObject<ExplorePage | null>;
}

/** The smallest value of the plays that the live feed shows. */
export type FeedFilterValue = 'all' | 3 | 4 | 5 | 6;
