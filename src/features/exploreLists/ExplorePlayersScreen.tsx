/*
 * Pages through the players of one sport and turns those loaded so far into feed rows at each
 * render.
 */
import { useState } from 'react';
import { Api } from '@/api/Api';
import type { PlayerRecord } from '@/api/records/stats';
import { SportTypes } from '@/constants/SharedConstants';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { Feed } from '@/ui/lists/feed/Feed';
import { FeedTools } from '@/ui/lists/feed/FeedTools';
import { PagedListView } from '@/ui/lists/PagedListView';

const topPlayersOf = (sport: SportTypes) =>
  new PagedList({
    // The same ranking that the rows show is the cursor: the next page starts after the last
    // player's tertiaryRanking.
    request: ({ last }: Cursor<PlayerRecord>) =>
      Api.Explore.GetPlayers({ sport, before: last?.rankings?.tertiaryRanking }),
    itemsOf: ({ players }) => players,
  });

/** A sport's players by their form of the last days. */
export function ExplorePlayersScreen({ route }: ScreenProps<'Top players'>) {
  // The initializer runs once, so renders share one list and its loaded pages; a sport that
  // changes later in the params does not replace it.
  const [list] = useState(() => topPlayersOf(route.params?.sport ?? SportTypes.All));
  return (
    <PagedListView list={list} canRefresh={false}>
      {(players, options) => (
        <Feed
          {...options}
          items={FeedTools.AggregatePlayersForFeed({ players, numberType: 'tertiaryRanking' })}
        />
      )}
    </PagedListView>
  );
}
