/*
 * Loads and draws one sport's home screen, with `HomeDays` as the store between the two. The first
 * load brings the list of days and the content of the latest; a day that is chosen then makes its
 * own request, and the answer is filed under that day. Drawing looks at the selected day: held
 * content comes first, then a failure, then a skeleton. A socket connection can set off a refresh,
 * and a press on the home tab scrolls up or moves to the next sport.
 */
import dayjs from 'dayjs';
import { actionBound, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { BySport, Day } from '@/api/records/common';
import type { EmojiUsageRecord } from '@/api/records/content';
import type { ContentPage } from '@/api/records/home';
import type { SquadRecord } from '@/api/records/stats';
import type { HomeUpdateInfo } from '@/api/sockets/SocketPayloads';
import type { SocketHandlers } from '@/api/sockets/SocketProtocol';
import { DaySelectorHeight } from '@/constants/LayoutSizes';
import { SocketTypes, type SportTypes } from '@/constants/SharedConstants';
import { ContentRegistrationEnabled } from '@/core/screens/ContentRegistrationEnabled';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ReactionEnabled } from '@/core/screens/ReactionEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { SocketEnabled, type SocketProps } from '@/core/screens/SocketEnabled';
import { HomeStore } from '@/core/stores/HomeStore';
import { ProductStore } from '@/core/stores/ProductStore';
import { TimeStore } from '@/core/stores/TimeStore';
import { ContentDisplayTools } from '@/shared/contentDisplay/ContentDisplayTools';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { Settling } from '@/ui/feedback/Settling';
import { Spinner } from '@/ui/feedback/Spinner';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { AprilFoolsHomeScreen } from './dating/AprilFoolsHomeScreen';
import { HomeScreenDay } from './day/HomeScreenDay';
import { HomeScreenDaySkeleton } from './day/HomeScreenDaySkeleton';
import type { SquadsChange } from './day/HomeSquadsDisplay';
import { HomeDays } from './HomeDays';
import { HomeSocketManager } from './HomeSocketManager';
import { HomeStart } from './HomeStart';
import { SimpleDaySelector } from './SimpleDaySelector';

interface HomeScreenContentProps extends SocketProps {
  /** Both are fixed for the life of the content: key it by them. */
  sport: SportTypes;
  cohort: number;
  squadsBySport: BySport<readonly SquadRecord[]>;
  onSquadsChange: (change: SquadsChange) => void;
  onNewUpdates: (updates: readonly HomeUpdateInfo[]) => void;
  /** Those above, whose coming and going moves all of this. */
  notices?: string;
}

/** A connection that comes back sooner has missed too little to load again. */
const StaleAfterSeconds = 10;

/** The strip of days and the chosen day. The connection keeps the shared games current, and each tile follows its own. */
@SocketEnabled(SocketTypes.Home, HomeSocketManager)
@FetchEnabled
@ReactionEnabled
@ContentRegistrationEnabled
@observer
export class HomeScreenContent extends ScreenComponent<HomeScreenContentProps> {
  @observableRef private accessor home = new HomeDays();
  /**
   * Observable because the day's header takes its calendar label from here: the ref is filled
   * after the strip is first drawn, and the day must then be drawn again.
   */
  @observableRef private accessor daySelector: SimpleDaySelector | null = null;
  /** Rises with each refresh, for the blocks of a day that load by themselves. */
  @observable private accessor customContentNonce = 1;
  private lastUpdatedAt = dayjs();
  private readonly display = createRef<HomeScreenDay>();

  Fetch = {
    Default: () => HomeStart.Load(this.scope),
    // A failure is handled like an answer without content: it is this day's alone.
    Day: ({ day }: { day: Day }) => Api.Home.GetHomeDay({ ...this.scope, day }).catch(() => null),
  };

  HandleFetch: FetchHandlers<HomeScreenContent> = {
    Default: ({ sport, days, cohortOptions, latestDay, latestWeek, liveGameInfo, ...day }, { isReset }) => {
      // A reset starts from an empty store, so nothing held before it can show. A plain refresh
      // keeps the store, and the held days stay on screen.
      if (isReset) this.home = new HomeDays();
      this.home.SetLatest(latestDay, latestWeek);
      this.home.SetDays(days);
      HomeStore.SetCohortOptions({ sport, cohortOptions });
      // `day` is the rest of the answer here and not a date. Its content is filed under
      // `latestDay` even when another day is selected.
      this.storeDay(latestDay, day.latestDayContent, day.emojiUsages);
      if (liveGameInfo) HomeStore.SetLiveGameInfo(liveGameInfo);
    },
    Day: (answer, { day }) => this.storeDay(day, answer?.content, answer?.emojiUsages),
  };

  SocketHandlers: SocketHandlers<'Home'> = {
    InitialData: ({ actualLatestDay, latestWeek, updates }) => {
      if (updates?.length) this.props.onNewUpdates(updates);
      // Before the first load has landed there is nothing to refresh. The updates have been handed
      // on by then.
      if (!this.HasFetched.Default) return;
      // A new day refreshes whatever the age. Otherwise whole seconds count: after 9.9 the
      // difference is 9 and nothing happens, after 10 it loads. A missing `actualLatestDay` goes
      // by age alone.
      const isNewDay = actualLatestDay && actualLatestDay !== this.home.latestDay;
      if (isNewDay) this.home.SetLatest(actualLatestDay, latestWeek);
      else if (dayjs().diff(this.lastUpdatedAt, 'second') < StaleAfterSeconds) return;
      // Set at the request and not at its answer, so a second connection right after this one does
      // not load again.
      this.lastUpdatedAt = dayjs();
      this.refresh(true);
    },
  };

  /**
   * The handler clears `HomeStore.home`, which can run this again with null; its first check ends
   * that round.
   */
  readonly Reactions = [{ func: () => HomeStore.home, action: () => this.handleTabPress() }];

  get Params() {
    // Moves the local time by the gap between `TimeStore` and the device clock, in milliseconds:
    // with a gap of 5000, 12:00:00 becomes 12:00:05.
    const inServerTime = this.lastUpdatedAt.add(TimeStore.Present - Date.now());
    return { ...this.scope, lastUpdatedAt: inServerTime.toISOString() };
  }

  private get scope() {
    return { sport: this.props.sport, cohort: this.props.cohort };
  }

  private storeDay(day: Day, content: ContentPage | undefined, emojiUsages?: EmojiUsageRecord[]) {
    // An empty `items` is a valid day and is stored; a missing one marks the day as failed.
    // Content held from before stays and goes on showing.
    if (!content?.items) return this.home.SetFailed(day, true);
    const contentRegistrationId = this.ContentRegistrationId;
    this.home.Store(
      day,
      ContentDisplayTools.GetItemFromContent({ content, emojiUsages, contentRegistrationId }),
    );
  }

  /** Also for a day that is held: that shows at once, and is replaced by the answer. */
  private readonly fetchDay = (day: Day) => {
    // Takes the failure back first, so that a retry shows the skeleton and not the old message.
    this.home.SetFailed(day, false);
    // The day comes back to the handler with the answer, so a late one is filed under the day it
    // was asked for, whichever is selected by then.
    void this.Request('Day', { day, key: day });
  };

  @actionBound private refresh(silentRefresh = false) {
    this.customContentNonce++;
    void this.Request('Default', { isRefresh: true, silentRefresh });
  }

  /**
   * Drops whatever the caller passes along, which `refresh` would otherwise take for
   * `silentRefresh`.
   */
  private readonly handlePull = () => this.refresh();

  private handleTabPress() {
    if (!HomeStore.home) return;
    HomeStore.ClearHome();
    // Without a mounted day there is nothing to scroll, so the press goes to the next sport, as it
    // does within `ScrolledTopBuffer` of the top.
    const day = this.display.current;
    if (day && day.scrollOffsetY > StyleConstants.ScrolledTopBuffer) day.scrollToTop();
    else HomeStore.GoToNextSport();
  }

  @actionBound private handleDaySelectorRef(daySelector: SimpleDaySelector | null) {
    this.daySelector = daySelector;
  }

  /**
   * Each looks up the selector when it is pressed, because the strip can be made anew and the ref
   * changes with it.
   */
  private readonly prefixHandlers = {
    onHeaderPrefixPress: () => this.daySelector?.openCalendar(),
    onHeaderPrefixLeftIconPress: () => this.daySelector?.goToPreviousDay(),
    onHeaderPrefixRightIconPress: () => this.daySelector?.goToNextDay(),
  };

  /**
   * The key holds the latest day and week: when 2025-03-06 follows 2025-03-05, the strip is
   * mounted afresh and its own state is dropped.
   */
  private renderStrip() {
    const { days, latestDay, latestWeek, selectedDay, Select } = this.home;
    return (
      <SimpleDaySelector
        key={`${latestDay}_${latestWeek}`}
        ref={this.handleDaySelectorRef}
        {...this.scope}
        days={days}
        latestDay={latestDay}
        latestWeek={latestWeek}
        selectedDay={selectedDay}
        onChange={Select}
        onFetch={this.fetchDay}
      />
    );
  }

  private renderDay() {
    const { sport, cohort, navigation, squadsBySport, onSquadsChange, notices } = this.props;
    const {
      selectedDay: day,
      selectedDayContent: item,
      selectedDayInfo: info,
      hasSelectedDayFailed,
    } = this.home;
    if (!day) return null;
    // Matches by month and day, so 2025-04-01 and 2026-04-01 both count. Once disabled, the normal
    // day is drawn with a way to enable it again.
    const isFirstOfApril = ProductStore.aprilFoolsMode && day.endsWith('-04-01');
    if (isFirstOfApril && !ProductStore.aprilFoolsDisabled) {
      return (
        <AprilFoolsHomeScreen key={day} sport={sport} day={day} onDisable={ProductStore.DisableAprilFools} />
      );
    }

    const prefix = { headerPrefix: this.daySelector?.calendarLabel, ...this.prefixHandlers };
    // Only for a day with nothing held. The retry asks for this day alone, and the strip above
    // stays.
    if (!item && hasSelectedDayFailed) return <LoadFailed load={{ Retry: () => this.fetchDay(day) }} />;
    if (!item)
      return <HomeScreenDaySkeleton {...prefix} count={Number(info?.count)} alignment={info?.alignment} />;
    return (
      <HomeScreenDay
        key={day}
        ref={this.display}
        {...prefix}
        item={item}
        day={day}
        sport={sport}
        cohort={cohort}
        navigation={navigation}
        onSquadsChange={onSquadsChange}
        isRefreshing={this.Refreshing.Default}
        onRefresh={this.handlePull}
        customContentNonce={this.customContentNonce}
        notices={notices}
        defaultSquads={squadsBySport[sport]}
        onReEnableAprilFools={isFirstOfApril ? ProductStore.EnableAprilFools : null}
      />
    );
  }

  override render() {
    const load = this.Load();
    if (load.HasFailed) return <LoadFailed load={load} />;
    return (
      <View style={styles.content}>
        <View style={[styles.bar, ThemeStore.ItemBorderedStyle]}>
          {load.HasLoaded ? this.renderStrip() : <Spinner />}
          <Settling after={this.props.notices} />
        </View>
        {load.HasLoaded && this.renderDay()}
      </View>
    );
  }
}

/**
 * The bar is as high with the spinner as with the strip, so it keeps its size when the load ends.
 */
const styles = StyleSheet.create({
  content: { flex: 1 },
  bar: { height: DaySelectorHeight, justifyContent: 'center', zIndex: 1 },
});
