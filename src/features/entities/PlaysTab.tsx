/*
 * Puts a view selector above a paged feed of plays. Both read the same source: the selector shows
 * its choice, the feed shows its list. A new choice goes back to the source, which resets the
 * list, and this component redraws because it observes the choice.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { PlayFeedViewAggregationTypes } from '@/constants/EntityDisplay';
import { PlayFeed } from '@/shared/feeds/PlayFeed';
import { ViewFrameSelector } from '@/shared/feeds/ViewFrameSelector';
import type { ViewChoice } from '@/shared/feeds/ViewFrameTools';
import { PagedTab, type PagedTabPageProps } from '@/ui/tabs/PagedTab';
import type { EntityPlays } from './EntityPlays';

/** The choice of view stands outside the list, so that it stays while that loads. */
export const PlaysTab = observer(function PlaysTab(props: PagedTabPageProps & { source: EntityPlays }) {
  const { source, ...tab } = props;
  // Depends on the view alone; another span in the same view keeps the aggregation.
  const aggregationType = PlayFeedViewAggregationTypes[source.choice.view];
  const choose = (choice: ViewChoice) => {
    // The tab's scroll is reset first, then the list is replaced.
    tab.onScrollResetTab('Plays');
    source.choose(choice);
  };
  return (
    <View style={styles.tab}>
      <ViewFrameSelector {...source.choice} onChange={choose} />
      <PagedTab {...tab} list={source.list}>
        {(plays, options) => (
          <PlayFeed {...options} plays={plays} aggregationType={aggregationType} hasViewFrame={false} />
        )}
      </PagedTab>
    </View>
  );
});

const styles = StyleSheet.create({ tab: { flex: 1 } });
