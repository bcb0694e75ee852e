/*
 * Shows a paged ranking of plays with a selector for its order and span. The frame holds the
 * choice, the paged list reads it for its requests and its filter, and the feed draws the rows
 * that come back. Each row carries the two values from which the next page is asked for.
 */
import { observer } from 'mobx-react';
import { Component, createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { MetricPlayRecord } from '@/api/records/home';
import { SportTypes } from '@/constants/SharedConstants';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { PlayModel } from '@/models/sports/PlayModel';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { ViewFrameSelector } from '@/shared/feeds/ViewFrameSelector';
import { Feed } from '@/ui/lists/feed/Feed';
import type { FeedItem } from '@/ui/lists/feed/FeedItem';
import { PagedListView } from '@/ui/lists/PagedListView';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { TimeFrame } from './TimeFrame';

/**
 * The time and the measured value stay beside the model because the cursor reads them from the
 * last row.
 */
type MetricRow = FeedItem<'MetricPlay'> & Pick<MetricPlayRecord, 'id' | 'createdAt' | 'metricValue'>;

/** Not the shared model: the figures are those of this ranking. */
const rowOf = (play: MetricPlayRecord): MetricRow => ({
  type: 'MetricPlay',
  id: play.id,
  play: new PlayModel(play),
  createdAt: play.createdAt,
  metricValue: play.metricValue,
});

/** Plays ranked by something measured, such as their length. The opener's dates stay on offer. */
@observer
export class ExploreMetricPlaysScreen extends Component<ScreenProps<'ExploreMetricPlays'>> {
  /**
   * Read once, when the screen is made. It stands first because the frame below is built from it;
   * without params the sport is All and the frame is the top of the day.
   */
  private readonly params = this.props.route.params ?? {};
  private readonly frame = new TimeFrame(this.params);
  private readonly feed = createRef<Feed>();

  private readonly rows = new PagedList({
    // After a last play with the value 450, the next page is asked for with beforeValue 450 and
    // that play's time, which tells plays of equal value apart. Both are undefined for the first
    // page. The opener's viewFrameInfo comes after the spread on purpose: a choice drops it from
    // Chosen, yet it must still go with the request.
    request: ({ last }: Cursor<MetricRow>) =>
      Api.Explore.GetMetricPlays({
        sport: this.params.sport ?? SportTypes.All,
        ...this.frame.Chosen,
        viewFrameInfo: this.params.viewFrameInfo,
        before: last?.createdAt,
        beforeValue: last?.metricValue,
      }),
    itemsOf: ({ plays }) => plays.map(rowOf),
    // A choice replaces Chosen as a whole, so the filter then has a new value.
    filter: () => this.frame.Chosen,
  });

  /**
   * Undefined while no feed is mounted, as the list view draws it.
   */
  get scrollOffsetY() {
    return this.feed.current?.scrollOffsetY;
  }

  readonly scrollToTop = () => this.feed.current?.scrollToTop();

  override render() {
    const { viewFrameInfo, disclaimer } = this.params;
    // Plays that are not complete are left out only here, at drawing; they stay in the list.
    return (
      <>
        <View style={[StyleConstants.Row, ThemeStore.LightBottomBorderStyle]}>
          <ViewFrameSelector
            {...this.frame.Chosen}
            viewFrameInfo={viewFrameInfo}
            recentDisabled
            lowestDisabled
            onChange={this.frame.Choose}
            style={styles.selector}
          />
          {disclaimer ? (
            <KivoText type="label" color="secondary" style={styles.disclaimer}>
              {disclaimer}
            </KivoText>
          ) : null}
        </View>
        <PagedListView list={this.rows} canRefresh={false} contentContainerStyle={styles.content}>
          {(rows, options) => (
            <Feed ref={this.feed} {...options} items={rows.filter(({ play }) => play.isComplete)} />
          )}
        </PagedListView>
      </>
    );
  }
}

const styles = StyleSheet.create({
  content: { paddingBottom: 48 },
  selector: { flexGrow: 1, borderBottomWidth: 0 },
  disclaimer: { flexShrink: 1, paddingRight: StyleConstants.ScreenPadding },
});
