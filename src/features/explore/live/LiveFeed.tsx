/*
 * Shows a sport's newest plays and keeps them current from two sources, pages fetched through the
 * API and pushes from the socket. Both end up in one LivePlays, from which the rows are drawn. The
 * scroll position reaches it through Reactions, so plays pushed while the reader is further down
 * wait for the return to the top. The reload field tells a visible refresh from a silent one,
 * which decides how plays pushed meanwhile are treated and whether a failure is announced.
 */
import { actionBound, computed, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { SocketHandlers, SocketParams } from '@/api/sockets/SocketProtocol';
import { SocketTypes } from '@/constants/SharedConstants';
import { ContentRegistrationEnabled } from '@/core/screens/ContentRegistrationEnabled';
import {
  FetchEnabled,
  type FetchErrorHandlers,
  type FetchHandlers,
  type FetchOptions,
} from '@/core/screens/FetchEnabled';
import { ReactionEnabled } from '@/core/screens/ReactionEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { SocketEnabled } from '@/core/screens/SocketEnabled';
import { HomeStore } from '@/core/stores/HomeStore';
import { ToastStore } from '@/core/stores/ToastStore';
import type { ExplorePageProps, FeedFilterValue } from '@/features/explore/ExplorePageProps';
import { PlayStore } from '@/models/sports/PlayStore';
import { AnimationTools } from '@/ui/AnimationTools';
import { Loaded } from '@/ui/feedback/Loaded';
import { PillToggle } from '@/ui/inputs/PillToggle';
import { FeedBufferButton } from '@/ui/lists/feed/FeedBufferButton';
import { IncrementalLoadFooter } from '@/ui/lists/IncrementalLoadFooter';
import { PageEnd } from '@/ui/lists/PageEnd';
import { TabScrollComponent } from '@/ui/tabs/TabScrollComponent';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { HiddenPlaysRow } from './HiddenPlaysRow';
import { LivePlayRows } from './LivePlayRows';
import { LivePlays, type Reload } from './LivePlays';

interface LiveFeedProps extends ExplorePageProps {
  /** Fixed for the life of the feed, as the sport is. */
  minValue: number | null;
  /**
   * Marks the chosen pill and decides whether Params names a last play. What is fetched and kept
   * follows minValue instead.
   */
  feedFilterValue: FeedFilterValue;
  onFeedFilterChange: (value: FeedFilterValue) => void;
  onShowAllPlays: () => void;
  hideFilterToggle?: boolean;
}

const FeedFilterOptions = [
  { label: 'Live', value: 'all' },
  { label: '3+', value: 3 },
  { label: '4+', value: 4 },
  { label: '5+', value: 5 },
  { label: '6+', value: 6 },
] as const;

/** From here on new plays are held back: they would push away what is being read. */
const HoldingOffset = 140;

/** The newest plays of a sport, as they happen. */
@SocketEnabled(SocketTypes.LiveFeed)
@FetchEnabled
@ReactionEnabled
@ContentRegistrationEnabled
@observer
export class LiveFeed extends ScreenComponent<LiveFeedProps> {
  /**
   * Observable, so that isScrolledToTop is worked out again once the view is attached.
   */
  @observableRef private accessor list: TabScrollComponent | null = null;

  /**
   * Takes minValue once, whereas Fetch reads the prop at each call. The two agree as long as the
   * prop stays fixed.
   */
  private readonly feed = new LivePlays({
    minValue: this.props.minValue,
    // A function, so the id is looked up when it is needed and not while the fields are being set
    // up.
    registrationId: () => this.ContentRegistrationId,
    onSlideIn: () => this.props.navigation.isFocused() && AnimationTools.LayoutDefault(),
  });
  /**
   * Set when a refresh starts and cleared by its answer or its failure. Null means that no refresh
   * is under way.
   */
  private reload: Reload = null;
  private lastAccessedAt?: number;

  /**
   * Must stand below feed: fields are set in order, and SetAtTop is read from it right here. The
   * reaction follows the boolean, so scrolling from 200 to 300 does not call the action, but
   * crossing the holding offset does.
   */
  readonly Reactions = [{ func: () => this.isScrolledToTop, action: this.feed.SetAtTop }];

  /**
   * An offset of 139 is still the top, 140 is not. Without a list the offset counts as 0, so plays
   * are not held back before the view exists.
   */
  @computed private get isScrolledToTop() {
    return (this.list?.scrollOffsetY ?? 0) < HoldingOffset;
  }

  Fetch = {
    Default: ({ isRefresh, silentRefresh }: FetchOptions) => {
      const { sport, minValue } = this.props;
      if (isRefresh) this.reload = silentRefresh ? 'silent' : 'visible';
      // The oldest play in the list is the cursor for the next page. A refresh sends null and an
      // empty feed undefined, so neither has a lower starting point.
      const before = isRefresh ? null : this.feed.plays.at(-1)?.createdAt;
      return Api.LiveFeed.GetFeed({ sport, minValue, before });
    },
  };

  HandleFetch: FetchHandlers<LiveFeed> = {
    Default: (answer, { isRefresh }) => {
      this.reload = null;
      // On a refresh the answer replaces the old list, but newer plays pushed meanwhile stay above
      // it.
      this.feed.TakeAnswer(answer, isRefresh);
      if (answer.liveGameInfo) HomeStore.SetLiveGameInfo(answer.liveGameInfo);
    },
  };

  HandleFetchError: FetchErrorHandlers<LiveFeed> = {
    Default: (error) => {
      // Read before the field is cleared. A failed page of older plays finds null here and is
      // announced like a refresh the user asked for.
      const isAskedFor = this.reload !== 'silent';
      this.reload = null;
      // After a failed first load there is no list to go back to, so the feed is left alone and no
      // toast appears.
      if (!this.Load().HasLoaded) return;
      // Lets the plays that were held back for the answer show after all.
      this.feed.GiveUpReload();
      if (isAskedFor) ToastStore.Error({ error });
    },
  };

  get Params(): SocketParams<'LiveFeed'> {
    const { sport, feedFilterValue } = this.props;
    // Under a filter the first play in the list need not be the newest one received, so it is not
    // given as the last one seen.
    return { sport, lastPlayId: feedFilterValue === 'all' ? this.feed.plays[0]?.id : null };
  }

  SocketHandlers: SocketHandlers<'LiveFeed'> = {
    InitialData: ({ refresh, resetSecondsThreshold }, isAfterGap) => {
      // The time of the previous InitialData. The first one has none and measures from now, which
      // makes the difference about 0.
      const before = this.lastAccessedAt ?? Date.now();
      this.lastAccessedAt = Date.now();
      if (!isAfterGap) return;
      // Without a new play too: the counts and corrections of those that are shown were missed.
      this.Request('Default', { isRefresh: true, silentRefresh: true });
      // Without a threshold from the server 600 seconds apply: a difference of 600,000 ms scrolls
      // up, one of 599,999 does not.
      if (refresh || this.lastAccessedAt - before >= (resetSecondsThreshold ?? 600) * 1000)
        this.scrollToTop();
    },
    // Before the first load, plays are treated as during a visible refresh and wait for the
    // answer, which would otherwise arrive under a list already begun.
    PlaysAdded: ({ plays }) => this.feed.Add(plays ?? [], this.Load().HasLoaded ? this.reload : 'visible'),
    // Corrections go to the shared models, so they also reach plays still waiting in the buffer.
    // Those without a model are skipped.
    PlaysUpdated: ({ plays }) => {
      for (const play of plays ?? []) PlayStore.Get(play.id)?.update(play);
    },
    MetadataUpdated: ({ playEmojis, playCommentCounts }) => {
      for (const entry of playEmojis ?? []) PlayStore.Get(entry.playId)?.SetEmojiCount(entry);
      for (const { playId, count } of playCommentCounts ?? []) PlayStore.Get(playId)?.SetCommentCount(count);
    },
  };

  /**
   * Reaching the top also releases the buffered plays, through Reactions. That is why the button
   * for new plays needs nothing more than this.
   */
  readonly scrollToTop = () => this.list?.scrollToTop();

  private readonly refresh = () => this.Request('Default', { isRefresh: true });

  private readonly loadOlder = () => {
    const { plays, isFull } = this.feed;
    // An empty feed has no cursor, a full one takes no more, and a second request during a running
    // one would use the same cursor.
    if (plays.length > 0 && !isFull && !this.Fetching.Default) this.Request();
  };

  /**
   * Bound once, so React sees the same ref function at each render and does not detach and attach
   * the list again. React passes null when the list goes away.
   */
  @actionBound private setList(list: TabScrollComponent | null) {
    this.list = list;
  }

  /**
   * PageEnd is keyed by the number of plays: a changed number mounts it anew, so it can report the
   * end again after a page has come in.
   */
  override render() {
    const { feed } = this;
    const { hideFilterToggle, feedFilterValue, onFeedFilterChange, onShowAllPlays } = this.props;
    const load = this.Load();
    return (
      <View style={styles.page}>
        {feed.bufferedPlays.length > 0 && (
          <FeedBufferButton display="New plays" onPress={this.scrollToTop} style={styles.button} />
        )}
        <TabScrollComponent
          ref={this.setList}
          testID="liveFeed"
          onRefresh={this.refresh}
          isRefreshing={this.Refreshing.Default}
          alwaysBounceVertical={false}
          ignoreMinHeight
          contentContainerStyle={styles.content}
        >
          {!hideFilterToggle && (
            <PillToggle<FeedFilterValue>
              options={FeedFilterOptions}
              value={feedFilterValue}
              onChange={onFeedFilterChange}
              style={[styles.filters, ThemeStore.ContextInfo.gray0Border]}
            />
          )}
          <HiddenPlaysRow feed={feed} onPress={onShowAllPlays} />
          <Loaded load={load}>{() => <LivePlayRows feed={feed} />}</Loaded>
          {/* It keeps its room: each change of height at the end would ask for another page. */}
          <IncrementalLoadFooter alwaysShow isLoading={this.LoadingMore.Default} />
          <PageEnd key={feed.plays.length} onReached={this.loadOlder} />
        </TabScrollComponent>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  button: { top: 48 },
  content: { paddingBottom: 48 },
  filters: { borderBottomWidth: 1 },
});
