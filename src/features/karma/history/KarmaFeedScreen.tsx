/*
 * Loads a person's karma events page by page and shows them under the figures that come with the
 * answers. The pages go through PagedList to KarmaHistory; the figures are kept apart in stats,
 * and are shown alone when there are no events.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { Api } from '@/api/Api';
import type { KarmaEventRecord, KarmaStats } from '@/api/records/achievements';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { PagedListView } from '@/ui/lists/PagedListView';
import { KarmaFeedStats } from './KarmaFeedStats';
import { KarmaHistory } from './KarmaHistory';

/** Where a person's karma came from. */
@observer
export class KarmaFeedScreen extends ScreenComponent<ScreenProps<'KarmaFeed'>> {
  private readonly params = this.props.route.params ?? {};
  @observableRef private accessor stats: KarmaStats | null = null;

  private readonly events = new PagedList({
    // Pages go on from the id of the last event held; for the first page there is none, so before
    // is undefined.
    request: ({ last }: Cursor<KarmaEventRecord>) =>
      Api.User.GetKarmaFeed({ userId: this.params.userId, before: last?.id }),
    itemsOf: ({ items, stats }, { isFirst }) => {
      // The first page replaces the figures, and a later page fills them in only while none are
      // held. The commentKarma feed never takes them, so it shows events alone.
      if (this.params.type !== 'commentKarma' && (isFirst || !this.stats)) this.stats = stats;
      return items;
    },
  });

  override render() {
    const { stats } = this;
    return (
      <PagedListView
        list={this.events}
        canRefresh={false}
        empty={stats ? <KarmaFeedStats stats={stats} /> : null}
      >
        {(events, options) => <KarmaHistory {...options} events={events} stats={stats} />}
      </PagedListView>
    );
  }
}
