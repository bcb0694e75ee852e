/*
 * Shows any pair of paged rows and empty texts as a feed, with the server's words when there are
 * no rows.
 */
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import type { PagedList } from '@/core/screens/PagedList';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Feed } from '@/ui/lists/feed/Feed';
import type { FeedItem } from '@/ui/lists/feed/FeedItem';
import { PagedListView } from '@/ui/lists/PagedListView';
import type { EmptyTexts } from './Placings';

interface PlacingsFeedProps<Row, Answer> {
  /**
   * Asks for a shape, not a class, so both RankedGames and RankedDays fit.
   */
  placings: { Rows: PagedList<Row, Answer>; Texts: EmptyTexts };
}

export const PlacingsFeed = observer(function PlacingsFeed<Row extends FeedItem, Answer>(
  props: PlacingsFeedProps<Row, Answer>,
) {
  // Texts is read inside the observer, so the empty state is drawn again when an answer replaces
  // it. Before the first answer it is an empty object and both phrases are undefined.
  const { Rows, Texts } = props.placings;
  const empty = <EmptyState displayPhrase={Texts.description} displayInstructions={Texts.instructions} />;
  return (
    <PagedListView list={Rows} canRefresh={false} empty={empty} contentContainerStyle={styles.rows}>
      {(rows, options) => <Feed {...options} items={rows} />}
    </PagedListView>
  );
});

const styles = StyleSheet.create({ rows: { paddingTop: 0, paddingBottom: 80 } });
