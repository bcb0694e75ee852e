/*
 * Lists a member's draft lineups page by page, turning each entry into a feed item. The route's
 * parameters choose the member, sport, season and kind of stat.
 */
import { pick } from 'es-toolkit';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import type { ContestEntryInfo } from '@/api/records/contests';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { Feed } from '@/ui/lists/feed/Feed';
import type { FeedItem } from '@/ui/lists/feed/FeedItem';
import { PagedListView } from '@/ui/lists/PagedListView';

const idOf = ({ info }: ContestEntryInfo) => info.contest.id;

const rowOf = (contestInfo: ContestEntryInfo): FeedItem => ({
  type: 'PlayerRatingContestFeedItem',
  id: idOf(contestInfo),
  contestInfo,
});

/** A member's daily lineups of one kind, back through the days. */
export function UserDraftLineupsScreen({ route: { params } }: ScreenProps<'UserDraftLineups'>) {
  // The initializer runs once, so the list and its loaded pages survive later renders. It keeps
  // the parameters of the first render.
  const [lineups] = useState(
    () =>
      new PagedList({
        // The contest day of the last loaded entry marks where the next page begins. The first
        // page has no last entry, so it is asked for without a day.
        request: ({ last }: Cursor<ContestEntryInfo>) =>
          Api.User.GetUserDraftLineups({
            ...pick(params, ['sport', 'season', 'draftStatType']),
            userId: params.userId ?? params.id,
            beforeDay: last?.info.contest.day,
          }),
        itemsOf: ({ userDraftInfos }) => userDraftInfos,
        idOf,
      }),
  );
  return (
    <PagedListView list={lineups} canRefresh={false} contentContainerStyle={styles.content}>
      {(items, options) => <Feed {...options} items={items.map(rowOf)} />}
    </PagedListView>
  );
}

const styles = StyleSheet.create({ content: { paddingBottom: 80 } });
