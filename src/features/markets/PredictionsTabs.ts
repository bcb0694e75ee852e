/*
 * Declares the two tabs of the predictions area, portfolio and markets, for the tab base class to
 * show.
 */
import { AuthStore } from '@/core/accounts/AuthStore';
import { PredictionMarketsFeed } from '@/features/markets/browse/PredictionMarketsFeed';
import { PredictionPortfolioFeed } from '@/features/markets/portfolio/PredictionPortfolioFeed';
import { TabbedComponent } from '@/ui/tabs/TabbedComponent';
import { TabsEnabled } from '@/ui/tabs/TabsEnabled';

@TabsEnabled
export class PredictionsTabs extends TabbedComponent<object, 'Default' | 'Markets'> {
  Tabs = [
    { id: 'Default', label: 'Portfolio' },
    { id: 'Markets', label: 'Markets' },
  ] as const;
  /**
   * The keys must match the ids in Tabs.
   */
  TabToComponent = { Default: PredictionPortfolioFeed, Markets: PredictionMarketsFeed };
  TabProps = {};

  /** Another account must see nothing of this one's positions. */
  override get Keys() {
    // The user id serves as the portfolio tab's key; signed out, null becomes undefined.
    return { Default: AuthStore.UserId ?? undefined };
  }
}
