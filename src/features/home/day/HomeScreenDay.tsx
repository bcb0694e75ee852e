/*
 * Draws one day of the home tab as a scrolling page. The prepared sections go to `ContentDisplay`,
 * and the empty note, the replays, the blocks for a logged-in user and the April Fools button are
 * handed to it as children. The day's games and sections come in through `item`, and a pull to
 * refresh goes out through `onRefresh`. The ref of the scroll view feeds both the content cap and
 * the scroll members that an owner can call.
 */
import { observer } from 'mobx-react';
import { Component } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { Day } from '@/api/records/common';
import type { SquadRecord } from '@/api/records/stats';
import { IsDemoing, SportFeatures, type SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import type { SocketProps } from '@/core/screens/SocketEnabled';
import { HomeStore } from '@/core/stores/HomeStore';
import { TrendingBannerHeight } from '@/features/home/trending/TrendingBanner';
import { ContentCap } from '@/shared/contentDisplay/ContentCap';
import { ContentDisplay } from '@/shared/contentDisplay/ContentDisplay';
import type { PreparedContent } from '@/shared/contentDisplay/ContentDisplayTools';
import { SectionGap, sectionStyles } from '@/shared/contentDisplay/sectionStyles';
import { TextButton } from '@/ui/buttons/TextButton';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { LateBlock } from '@/ui/feedback/LateBlock';
import { Settling } from '@/ui/feedback/Settling';
import { TabScrollComponent } from '@/ui/tabs/TabScrollComponent';
import type { HeaderPrefixProps } from '@/ui/text/ContentDisplayHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { HomeBoostControl } from './HomeBoostControl';
import { HomeDraftControl } from './HomeDraftControl';
import { HomeSquadsDisplay, type SquadsChange } from './HomeSquadsDisplay';
import { ReplayGames } from './ReplayGames';

interface HomeScreenDayProps extends HeaderPrefixProps, Pick<SocketProps, 'navigation'> {
  item: PreparedContent;
  day: Day;
  sport: SportTypes;
  cohort: number;
  isRefreshing?: boolean;
  onRefresh: () => void;
  /**
   * Reaches only the squads block, as its `nonce`. The draft and boost blocks do not get it.
   */
  customContentNonce: number;
  /**
   * Not displayed here: `Settling` takes it as the value to settle after.
   */
  notices?: string;
  defaultSquads?: readonly SquadRecord[];
  onSquadsChange: (change: SquadsChange) => void;
  /**
   * Null leaves the button out. A function both shows it and handles its press.
   */
  onReEnableAprilFools: (() => unknown) | null;
  style?: StyleProp<ViewStyle>;
}

/** One day: its games and sections, and between them the blocks that only the home tab has. */
@observer
export class HomeScreenDay extends Component<HomeScreenDayProps> {
  /**
   * One cap serves the whole life of the page, so `ContentDisplay` and `ReplayGames` read the same
   * `IsCapped`. A cap made in `render` would never be given the view, because the ref callback
   * does not run again on a plain re-render.
   */
  private readonly cap = new ContentCap();
  private scrollView: TabScrollComponent | null = null;

  /**
   * Reads 0 before the scroll view has mounted and again after it has gone, so callers need no
   * check of their own.
   */
  get scrollOffsetY() {
    return this.scrollView?.scrollOffsetY ?? 0;
  }

  scrollToTop() {
    this.scrollView?.scrollToTop();
  }

  /**
   * An arrow field keeps one identity over all renders. React would call a new function on each
   * render, first the old one with null and then the new one with the view, and the cap would be
   * told to watch again each time. On unmount the cap gets the null as well.
   */
  private readonly handleScrollViewRef = (view: TabScrollComponent | null) => {
    this.scrollView = view;
    this.cap.Watch(view);
  };

  /**
   * Runs only for a day with games and a logged-in user. The conditions of the three blocks are
   * independent, so the fragment can also come out empty.
   */
  private renderOwnControls() {
    const { item, day, sport, cohort, navigation, customContentNonce, defaultSquads, onSquadsChange } =
      this.props;
    // Without a config both values are undefined and neither the draft nor the boost block is
    // drawn. The squads block does not depend on the config.
    const { dailyDraftInfo, showBoostControl } = item.config ?? {};
    // A pass for another sport does not count. A second pass for this sport leaves the value true,
    // so the key of the boost control stays the same and the control is not mounted anew.
    const hasPass = AuthStore.Passes.some((pass) => pass.sport === sport);
    return (
      <>
        {dailyDraftInfo && (
          <LateBlock>
            <HomeDraftControl navigation={navigation} info={dailyDraftInfo} />
          </LateBlock>
        )}
        {showBoostControl && (
          <LateBlock>
            {/* It loads anew with the first pass of the sport, and without the last. */}
            <HomeBoostControl key={`${sport}_${hasPass}`} day={day} sport={sport} cohort={cohort} />
          </LateBlock>
        )}
        {!IsDemoing && HomeStore.GetIsSportFeatureEnabled(sport, SportFeatures.Squads) && (
          <LateBlock>
            <HomeSquadsDisplay
              day={day}
              sport={sport}
              defaultSquads={defaultSquads}
              onSquadsChange={onSquadsChange}
              nonce={customContentNonce}
            />
          </LateBlock>
        )}
      </>
    );
  }

  override render() {
    const { item, sport, isRefreshing, onRefresh, onReEnableAprilFools, headerPrefix } = this.props;
    const { onHeaderPrefixPress, onHeaderPrefixLeftIconPress, onHeaderPrefixRightIconPress } = this.props;
    // The defaults cover undefined, not null. `items` has none, so prepared content must bring at
    // least an empty list, whose length is read below.
    const { games = [], replayGames = [], items } = item;
    // With no games and two replays, the empty note is left out, the replays take
    // `styles.leading`, and the blocks for a logged-in user stay away.
    const hasGames = games.length > 0;
    return (
      <TabScrollComponent
        ref={this.handleScrollViewRef}
        isRefreshing={isRefreshing}
        onRefresh={onRefresh}
        scrollEventThrottle={200}
        ignoreMinHeight
        style={this.props.style}
      >
        <ContentDisplay
          item={item}
          sport={sport}
          headerPrefix={headerPrefix}
          onHeaderPrefixPress={onHeaderPrefixPress}
          onHeaderPrefixLeftIconPress={onHeaderPrefixLeftIconPress}
          onHeaderPrefixRightIconPress={onHeaderPrefixRightIconPress}
          isCapped={this.cap.IsCapped}
          showStandings={item.config?.showStandings}
          style={styles.page}
        >
          {!hasGames && replayGames.length === 0 && items.length === 0 && (
            <EmptyState displayPhrase="No games" style={sectionStyles.spaced} />
          )}
          {replayGames.length > 0 && (
            <ReplayGames
              games={replayGames}
              config={item.replayConfig}
              isCapped={this.cap.IsCapped}
              style={hasGames ? sectionStyles.spaced : styles.leading}
            />
          )}
          {hasGames && AuthStore.LoggedIn && this.renderOwnControls()}
          {onReEnableAprilFools && (
            <TextButton text="Re-enable dating mode" type="label" onPress={onReEnableAprilFools} />
          )}
        </ContentDisplay>
        <Settling after={this.props.notices} />
      </TabScrollComponent>
    );
  }
}

const { ScreenPadding } = StyleConstants;

/**
 * The bottom padding adds the banner's 48 to the usual screen padding, so the last section ends
 * that much higher.
 */
const styles = StyleSheet.create({
  page: { paddingTop: ScreenPadding, paddingBottom: ScreenPadding + TrendingBannerHeight },
  leading: { marginBottom: SectionGap },
});
