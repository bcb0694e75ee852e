/*
 * Lays the search overlay over Explore and picks one body for it from the state of a SearchSession
 * and of SearchStore. The session is followed from mount to unmount, and rendering only reads it.
 * The lists, the answer and the empty view are all handed the same scroll value and closeIfPulled,
 * so a pull fades and closes search alike in each. Closing goes through the search bar, which
 * holds the query and the open state.
 */
import { observer } from 'mobx-react';
import { Animated, StyleSheet } from 'react-native';
import { AppConfig } from '@/core/AppConfig';
import { PlatformInfo } from '@/core/PlatformInfo';
import { ContentRegistrationEnabled } from '@/core/screens/ContentRegistrationEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { HomeStore } from '@/core/stores/HomeStore';
import { WindowStore } from '@/core/stores/WindowStore';
import { IntelliSearchResults } from '@/features/explore/answers/IntelliSearchResults';
import { useNativeDriver } from '@/ui/AnimationTools';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { SearchLoading } from '@/ui/feedback/SearchLoading';
import { PagedListView } from '@/ui/lists/PagedListView';
import type { ScrollEvent } from '@/ui/lists/ScrollProgress';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { ExploreSearchEmpty } from './ExploreSearchEmpty';
import { ExploreSearchFeed } from './ExploreSearchFeed';
import { SearchSession } from './SearchSession';
import { SearchStore } from './SearchStore';

const FadeMs = 300;
/** A pull that is let go this far down and this fast closes search. */
const Closing = { offset: -30, velocity: -0.88 };
const GoneAtOffset = -100;

/**
 * Both limits must be met: let go at -40 with velocity -1 it closes, at -40 with -0.5 it does not.
 * A missing velocity counts as 0 and so never closes.
 */
function closeIfPulled({ nativeEvent: { contentOffset, velocity } }: ScrollEvent) {
  if (contentOffset.y <= Closing.offset && (velocity?.y ?? 0) <= Closing.velocity)
    HomeStore.ExploreSearchBar?.cancel();
}

/** Lies over the Explore tab while search is open: suggestions, results or an answer. */
@ContentRegistrationEnabled
@observer
export class ExploreSearch extends ScreenComponent {
  private readonly session = new SearchSession();
  private readonly entry = new Animated.Value(0);
  private readonly scroll = new Animated.Value(0);
  /**
   * The fade on entry plus a term that is 0 down to an offset of -30 and reaches -1 at -100. Once
   * entered, a pull to -65 gives 1 - 0.5 = 0.5. Without the clamp on the right, scrolling on
   * through the list would push the sum above 1.
   */
  private readonly opacity = Animated.add(
    this.entry,
    this.scroll.interpolate({
      inputRange: [GoneAtOffset, Closing.offset],
      outputRange: [-1, 0],
      extrapolateRight: 'clamp',
    }),
  );
  private stopFollowing?: () => void;

  override componentDidMount() {
    this.stopFollowing = this.session.Follow(this.ContentRegistrationId);
    Animated.timing(this.entry, {
      toValue: 1,
      duration: FadeMs,
      easing: StyleConstants.Easing1,
      useNativeDriver,
    }).start();
  }

  override componentWillUnmount() {
    this.stopFollowing?.();
  }

  private renderContent() {
    const { subject, results, answer, isLoading } = this.session;
    const { query, option } = subject;
    const isAsking = SearchStore.intellisearchLoading;
    const scrolling = {
      animatedScrollValue: this.scroll,
      onScrollEndDrag: closeIfPulled,
      bounces: PlatformInfo.IsIOS,
    };

    // An answer goes before results. While another is being asked for, the old one is hidden and
    // only the loading line of render is seen.
    if (answer)
      return isAsking ? null : <IntelliSearchResults key={answer.traceId} {...answer} {...scrolling} />;
    if (isLoading) return null;
    // Rows are tested before failure, so a list that has some keeps showing them whatever
    // HasFailed says.
    if (results?.list.Items.length) {
      return (
        <PagedListView key={`${option}_${query}`} list={results.list} canRefresh={false} {...scrolling}>
          {(items, options) => <ExploreSearchFeed items={items} sport={option} {...options} />}
        </PagedListView>
      );
    }
    // The answer may yet come where the results have failed or found nothing.
    if (isAsking) return null;
    if (results?.list.HasFailed) return <LoadFailed load={results.list} />;
    return <ExploreSearchEmpty key={option} tab={option} showNoResults={results !== null} {...scrolling} />;
  }

  override render() {
    const { subject, isLoading } = this.session;
    // Off the web the overlay is positioned absolutely, so it has to leave room itself for the
    // bar, whose height ExploreSearchBar measures into SearchStore.
    const place = AppConfig.IsWeb
      ? styles.inLayout
      : [styles.over, { top: WindowStore.insets.top, paddingBottom: SearchStore.searchInputHeight }];
    return (
      <Animated.View
        testID="search"
        style={[place, ThemeStore.ContextInfo.background, { opacity: this.opacity }]}
      >
        {(isLoading || SearchStore.intellisearchLoading) && (
          <SearchLoading value={subject.query} style={styles.loading} />
        )}
        {this.renderContent()}
      </Animated.View>
    );
  }
}

const styles = StyleSheet.create({
  over: { position: 'absolute', left: 0, right: 0, bottom: 0, zIndex: 10 },
  inLayout: { flex: 1 },
  loading: { paddingLeft: StyleConstants.ScreenPadding, paddingVertical: 12 },
});
