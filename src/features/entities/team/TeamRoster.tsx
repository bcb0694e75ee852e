/*
 * Joins the paged roster to PlayerFeed: PagedTab hands over the players and the list options, and
 * the category passes through from the parent.
 */
import type { PlayerRecord, RosterInfo } from '@/api/records/stats';
import type { PagedList } from '@/core/screens/PagedList';
import { PagedTab, type PagedTabPageProps } from '@/ui/tabs/PagedTab';
import { PlayerFeed } from './PlayerFeed';

interface TeamRosterProps extends PagedTabPageProps {
  list: PagedList<PlayerRecord>;
  /**
   * Null until the roster is loaded; PlayerFeed then shows neither pills nor a filter.
   */
  info: RosterInfo | null;
  category: string | null;
  onCategoryChange: (category: string) => void;
}

export function TeamRoster({ info, category, onCategoryChange, ...tab }: TeamRosterProps) {
  return (
    <PagedTab {...tab}>
      {(players, options) => (
        <PlayerFeed
          {...options}
          players={players}
          info={info}
          category={category}
          onCategoryChange={onCategoryChange}
          neverHolds
        />
      )}
    </PagedTab>
  );
}
