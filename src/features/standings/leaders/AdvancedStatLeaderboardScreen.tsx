/*
 * Shows players ranked by one advanced stat, page by page. The route parameters say what to ask
 * for, the paged list does the asking, and each answer also brings the label for the heading above
 * the rows.
 */
import { observable } from 'mobx';
import { observer } from 'mobx-react';
import { Component } from 'react';
import { Api } from '@/api/Api';
import { RankingEntities } from '@/constants/SharedConstants';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { HomeStore } from '@/core/stores/HomeStore';
import { ListHeading } from '@/features/standings/ListHeading';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { PagedListView } from '@/ui/lists/PagedListView';
import { type StatLeaderEntry, StatLeaderList } from './StatLeaderList';

@observer
export class AdvancedStatLeaderboardScreen extends Component<ScreenProps<'AdvancedStatLeaderboard'>> {
  @observable private accessor label = '';

  private readonly leaders = new PagedList({
    // The first page has no last entry, so before is null; later pages continue from the pagedRank
    // of the last row.
    request: ({ last }: Cursor<StatLeaderEntry>) => {
      // Without a sport in the route, the one in HomeStore at the time of the request counts. The
      // parameters left in span are passed on as they are.
      const { sport = HomeStore.Sport, statType = '', ...span } = this.props.route.params ?? {};
      return Api.Player.GetAdvancedStatLeaderboard({
        ...span,
        sport,
        statType,
        before: last?.pagedRank || null,
      });
    },
    itemsOf: ({ players, label = '' }) => {
      // The label comes with the page but is no row, so it is stored here, and each page
      // overwrites it.
      this.label = label;
      return players;
    },
  });

  override render() {
    return (
      <>
        {this.leaders.Items.length > 0 && <ListHeading label={this.label} />}
        <PagedListView list={this.leaders} canRefresh={false}>
          {(items, options) => <StatLeaderList {...options} items={items} type={RankingEntities.Player} />}
        </PagedListView>
      </>
    );
  }
}
