/*
 * Shows one of up to four pages under a row of pills, with the search bar and search results on
 * top. The search scope in HomeStore gives the sport, and the sport is part of the page's key, so
 * a new scope mounts a new page. A press on the Explore tab arrives as a signal in HomeStore,
 * which a reaction turns into a scroll to the top or a focus on the search bar. The chosen pill,
 * the feed filter and the focus state live here, so they outlast the pages.
 */
import { actionBound, computed, observable } from 'mobx';
import { observer } from 'mobx-react';
import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { SportTypes } from '@/constants/SharedConstants';
import { AppConfig } from '@/core/AppConfig';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ReactionEnabled } from '@/core/screens/ReactionEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { HomeStore } from '@/core/stores/HomeStore';
import { WindowStore } from '@/core/stores/WindowStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { MainMenuButton } from '@/ui/buttons/MainMenuButton';
import { KeyboardSpacer } from '@/ui/inputs/KeyboardSpacer';
import { PillToggle } from '@/ui/inputs/PillToggle';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { ExploreContent } from './content/ExploreContent';
import { ExploreForYouContent } from './content/ExploreForYouContent';
import type { ExplorePage, FeedFilterValue } from './ExplorePageProps';
import { LiveFeed } from './live/LiveFeed';
import { LiveFeedPolls } from './live/LiveFeedPolls';
import { ExploreSearch } from './search/ExploreSearch';
import { ExploreSearchBar } from './search/ExploreSearchBar';
import { dismissSearchTip, SearchTip } from './search/SearchTip';

const Pills = [
  { id: 'feed', label: 'Feed' },
  { id: 'polls', label: 'Polls' },
  { id: 'explore', label: 'Explore' },
  { id: 'you', label: 'You' },
] as const;

type Tab = (typeof Pills)[number]['id'];

/** A page that is scrolled no further counts as being at its top. */
const NearTop = 20;

/**
 * Defined once outside the class so that React sees the same ref callback on each render and does
 * not detach and attach the bar again. The void keeps any result of the store call from being
 * returned to React. On unmount the store receives null.
 */
const registerBar = (bar: ExploreSearchBar | null) => void HomeStore.SetExploreSearchBarRef(bar);

/** Four pages over the search bar, whose pills choose the sport of them all. Only the page in view exists. */
@ReactionEnabled
@observer
export class ExploreScreen extends ScreenComponent<ScreenProps<'Explore'>> {
  /**
   * What the user last picked, which may be a tab that is not on offer now. Rendering goes by the
   * computed tab below.
   */
  @observable private accessor chosenTab: Tab = 'feed';
  @observable private accessor feedFilterValue: FeedFilterValue = 'all';
  @observable private accessor isFocused = true;

  /**
   * Filled just by the "explore" and "you" pages. On "feed" and "polls" it is null, so a tab press
   * there goes to the search bar.
   */
  private readonly page = createRef<ExplorePage>();
  private stopListening: (() => void)[] = [];

  /**
   * The function picks what to watch and the action gets its value. handleTabPress is bound, so it
   * can be handed over without losing this.
   */
  readonly Reactions = [{ func: () => HomeStore.explore, action: this.handleTabPress }];

  @computed private get ExploreTabs() {
    return Pills.filter(({ id }) => id !== 'you' || AuthStore.LoggedIn);
  }

  /** Signing out takes "You" away. */
  @computed private get tab(): Tab {
    // chosenTab itself is left alone, so after signing out on "you" the feed shows, and signing in
    // again brings "you" back unless another pill was picked meanwhile.
    return this.ExploreTabs.some(({ id }) => id === this.chosenTab) ? this.chosenTab : 'feed';
  }

  /**
   * "members" is a search scope but not a sport, so the pages show all sports for it.
   */
  @computed private get ExploreResultsSport() {
    const scope = HomeStore.ExploreSearchOption;
    return scope === 'members' ? SportTypes.All : scope;
  }

  override componentDidMount() {
    const { navigation } = this.props;
    // addListener returns the function that removes the listener; both are kept for the unmount,
    // or they would go on calling a screen that is gone.
    this.stopListening = [
      navigation.addListener('focus', () => this.setFocused(true)),
      navigation.addListener('blur', () => this.setFocused(false)),
    ];
  }

  override componentWillUnmount() {
    for (const stop of this.stopListening) stop();
  }

  @actionBound private setFocused(isFocused: boolean) {
    this.isFocused = isFocused;
  }

  @actionBound private setTab(tab: Tab) {
    this.chosenTab = tab;
  }

  @actionBound private setFeedFilter(value: FeedFilterValue) {
    this.feedFilterValue = value;
  }

  private readonly showAllPlays = () => this.setFeedFilter('all');

  /**
   * A null signal is no press and is ignored. During a search the page lies hidden, so it is
   * passed over and the search bar gets the focus.
   */
  @actionBound private handleTabPress(isPressed: true | null) {
    if (!isPressed) return;
    const page = HomeStore.IsExploreSearchActive ? null : this.page.current;
    // An unknown offset counts as 0. At an offset of 20 the press focuses the search bar, at 21 it
    // scrolls the page up.
    if (page && (page.scrollOffsetY ?? 0) > NearTop) page.scrollToTop();
    else HomeStore.ExploreSearchBar?.focus();
    // Comes after the press has been dealt with, on both branches, so that the signal does not
    // stay set.
    HomeStore.ClearExplore();
  }

  private renderPage() {
    // A page keeps its sport for life, so the sport has to be in the key; without it React would
    // reuse the old page with a new sport.
    const { feedFilterValue, ExploreResultsSport: sport } = this;
    const page = { sport, navigation: this.props.navigation };
    switch (this.tab) {
      // The filter is in the key too, so going from "all" to 3 starts a fresh feed. "all" is a
      // word for the pills and reaches the feed as a null minValue.
      case 'feed':
        return (
          <LiveFeed
            key={`${sport}_${feedFilterValue}`}
            {...page}
            minValue={feedFilterValue === 'all' ? null : feedFilterValue}
            feedFilterValue={feedFilterValue}
            onFeedFilterChange={this.setFeedFilter}
            onShowAllPlays={this.showAllPlays}
          />
        );
      case 'polls':
        return <LiveFeedPolls key={sport} {...page} />;
      case 'explore':
        return <ExploreContent key={sport} scrollRef={this.page} {...page} />;
      case 'you':
        return <ExploreForYouContent key={sport} scrollRef={this.page} {...page} />;
    }
  }

  override render() {
    // The page stays mounted during a search and keeps its state as long as its key does not
    // change. It is just hidden from screen readers and, in the web app, from layout.
    const isSearching = HomeStore.IsExploreSearchActive;
    return (
      <View style={styles.fill}>
        {/* In the web app the search takes the page's place; in the others it lies over it. */}
        <View
          aria-hidden={isSearching}
          style={[styles.fill, isSearching && AppConfig.IsWeb && styles.hidden]}
        >
          <View style={[StyleConstants.Row, WindowStore.TopInsetPadding, ThemeStore.ItemBorderedStyle]}>
            <MainMenuButton style={styles.menu} />
            <PillToggle
              tabs={this.ExploreTabs}
              value={this.tab}
              onChange={this.setTab}
              ignoreFirstButtonStyles
              style={styles.pills}
            />
          </View>
          <View style={styles.fill}>{this.renderPage()}</View>
        </View>
        {isSearching && <ExploreSearch />}
        <ExploreSearchBar ref={registerBar} isFocused={this.isFocused} onFocus={dismissSearchTip} />
        <KeyboardSpacer useTextInputBuffer />
        <SearchTip sport={this.ExploreResultsSport} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  hidden: { display: 'none' },
  menu: { paddingRight: 8 },
  pills: { flexGrow: 1, marginVertical: 2 },
});
