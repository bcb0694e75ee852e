/*
 * Fetches eight news records by id and draws each one as its page shows it, as a row and as a
 * compact row. The screen's load starts the default fetch, whose answers pass to the handler of
 * the same name; that handler sets `items`, and the observed render draws them.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import type { NewsRecord } from '@/api/records/news';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { Sample, Samples, Section } from '@/gallery/Sample';
import { NewsItem } from '@/shared/news/NewsItem';
import { NewsItemDisplay } from '@/shared/news/NewsItemDisplay';
import { Loaded } from '@/ui/feedback/Loaded';

/** The backend's seed has one of each kind, and one of a kind that only a newer app knows. */
const newsIds = [1, 2, 3, 4, 5, 6, 7, 8];

@FetchEnabled
@observer
export class NewsSamples extends ScreenComponent {
  @observableRef accessor items: readonly NewsRecord[] = [];

  /**
   * The requests run together, and `Promise.all` returns the answers in the order of `newsIds`
   * whichever finishes first. One failed request rejects the whole batch, so there is no partial
   * list.
   */
  Fetch = { Default: () => Promise.all(newsIds.map((newsId) => Api.News.GetNews({ newsId }))) };

  HandleFetch: FetchHandlers<NewsSamples> = {
    Default: (answers) => {
      // Replaces the array instead of pushing into it, because the field is observed by reference
      // and a change in place would not redraw the screen.
      this.items = answers.map(({ news }) => news);
    },
  };

  private renderItems() {
    // The title falls back to the id only when the type is null or undefined.
    return this.items.map((news) => (
      <Section key={news.id} title={String(news.type ?? news.id)}>
        <Sample label="on its page" isWide>
          <NewsItemDisplay news={news} interactive />
        </Sample>
        <Sample label="as a row, and compact" isWide>
          <NewsItem news={news} style={styles.row} />
          <NewsItem news={news} isCompact style={styles.row} />
        </Sample>
      </Section>
    ));
  }

  override render() {
    // The list is passed as a function, so its sections are built when `Loaded` calls it and not
    // on every render beforehand.
    return (
      <Samples>
        <Loaded load={this.Load()}>{() => this.renderItems()}</Loaded>
      </Samples>
    );
  }
}

const styles = StyleSheet.create({ row: { marginHorizontal: -16 } });
