/*
 * Shows one sport's games a month at a time, with a strip of months above a row of three pages.
 * The default fetch brings the list of months and the games of one of them; the rest are requested
 * when the user drags, uses the strip or lands on a page. Records go into the shared GameStore,
 * and two maps keyed by month decide whether a page counts as loaded, failed or waiting. A swipe
 * moves the strip's mark first and `selectedDay` on completion, after which the pages are laid out
 * around the new month.
 */
import { clamp } from 'es-toolkit';
import { action, actionBound, observable, observableRef, runInAction } from 'mobx';
import { observer } from 'mobx-react';
import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { Day, Id, Season } from '@/api/records/common';
import type { GameRecord } from '@/api/records/content';
import type { SocketHandlers } from '@/api/sockets/SocketProtocol';
import { SocketTypes, type SportTypes } from '@/constants/SharedConstants';
import { ScoresSocketManager } from '@/core/screens/ContentSocketManagers';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { SocketEnabled, type SocketProps } from '@/core/screens/SocketEnabled';
import { WindowStore } from '@/core/stores/WindowStore';
import type { GameModel } from '@/models/sports/GameModel';
import { GameStore } from '@/models/sports/GameStore';
import { DaySelector } from '@/shared/days/DaySelector';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Loaded } from '@/ui/feedback/Loaded';
import { PagerPage } from '@/ui/tabs/PagerPage';
import { SwipeableView } from '@/ui/tabs/SwipeableView';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { GameList } from './GameList';
import { type Month, monthKeyOf, monthsOf } from './monthsOf';

interface ScoresDisplayProps extends SocketProps {
  sport: SportTypes;
  /**
   * Narrows the list of months alone; the games of a month are asked for by their days.
   */
  season?: Season;
  teamId?: Id;
}

/** A season's games by month. The connection keeps their shared models current. */
@SocketEnabled(SocketTypes.Scores, ScoresSocketManager)
@FetchEnabled
@observer
export class ScoresDisplay extends ScreenComponent<ScoresDisplayProps> {
  /**
   * Earliest first, so a position in it serves as the pager's index and one step is the
   * neighbouring month.
   */
  @observableRef accessor months: readonly Month[] = [];
  @observable accessor latestDay: Day | null = null;
  /** The month in the middle of the pager. */
  @observable accessor selectedDay: Day | null = null;
  /** The month marked in the strip, which moves before the page does. */
  @observable accessor selectedDaySelectorDay: Day | null = null;
  /**
   * Keyed by the first day of a month, as `Month.day` is. An empty array still counts as loaded.
   */
  private readonly gamesByDay = observable.map<Day, readonly GameModel[]>([], { deep: false });
  /** Of each month that was asked for, whether the last request has failed. */
  private readonly hasFailed = observable.map<Day, boolean>();
  private readonly daySelector = createRef<DaySelector>();

  Fetch = {
    Default: () => {
      const { sport, season, teamId } = this.props;
      return Api.Game.GetGameDays({ sport, season, teamId, view: 'month' });
    },
    // Resets the failure before asking, so a retry leaves the failed state. The key stays in the
    // map afterwards, which tells `select` that the month has been requested.
    Games: async ({ month: { day, days } }: { month: Month }) => {
      const { sport, teamId } = this.props;
      this.hasFailed.set(day, false);
      try {
        // A month with the days 2024-10-01 and 2024-10-31 is asked for with the first as `day` and
        // the second as `beforeDay`; one with a single day sends it twice.
        return await Api.Game.GetGamesByDay({ sport, day, beforeDay: days.at(-1), teamId });
      } catch (error) {
        // After an await the code runs outside any MobX action, hence the wrapper. The error is
        // thrown on, so that the caller learns of it too.
        runInAction(() => this.hasFailed.set(day, true));
        throw error;
      }
    },
  };

  HandleFetch: FetchHandlers<ScoresDisplay> = {
    Default: ({ days, games, latestDay }) => {
      this.months = monthsOf(days ?? []);
      // A new list may give a month another first day and so another key, which is why nothing is
      // carried over.
      this.gamesByDay.clear();
      this.hasFailed.clear();
      // The server may name any day of the month whose games it sends.
      const sent = this.months.find(({ day }) => monthKeyOf(day) === monthKeyOf(latestDay));
      // If no month matches `latestDay`, the last one is opened and the games that were sent are
      // not kept. With no months at all, nothing is selected.
      const latest = sent ?? this.months.at(-1);
      this.latestDay = latest?.day ?? null;
      // Has to come before `select`, which would otherwise find the month missing and request it
      // again.
      if (sent) this.keepGames(sent.day, games);
      if (latest) this.select(latest.day);
    },
    // The `day` of the answer must equal the month's key, or the page won't find its games.
    Games: ({ day, games }) => this.keepGames(day, games),
  };

  get Params() {
    return { sport: this.props.sport };
  }

  SocketHandlers: SocketHandlers<'Scores'> = {
    // It has today's scores only, and those of last night may have been left in the third quarter.
    InitialData: (_, isAfterGap) => {
      // Until the first list arrives the selected day is null, which matches no month, so nothing
      // is requested.
      if (isAfterGap) this.fetchMonth(this.selectedDay);
    },
  };

  /**
   * It is -1 while nothing is selected; `renderMonths` leaves before using it when there are no
   * months.
   */
  private get activeIndex() {
    return this.months.findIndex(({ day }) => day === this.selectedDay);
  }

  private keepGames(day: Day, games: readonly GameRecord[] = []) {
    GameStore.AddGames({ games });
    // Looked up after `AddGames`, so the page holds the store's models and not the raw records. A
    // game that the store does not return is dropped.
    const models = games.flatMap(({ id, sport }) => GameStore.GetGame({ sport, gameId: id }) ?? []);
    this.gamesByDay.set(day, models);
  }

  /**
   * A day that is no month's key, or none at all, is ignored, which covers a drag past either end.
   * It asks even if the games are there, and those stay until the answer replaces them.
   */
  private readonly fetchMonth = (day?: Day | null) => {
    const month = this.months.find((each) => each.day === day);
    if (month) void this.Request('Games', { month, key: month.day });
  };

  /**
   * Brings page and strip to the same month. A month that has failed is not requested again just
   * by landing on it, since its key is in `hasFailed`; a jump does request it.
   */
  @actionBound private select(day: Day, isJump?: boolean) {
    this.selectedDay = day;
    this.selectedDaySelectorDay = day;
    // A screen reader presses without a finger going down first.
    if (isJump || !(this.gamesByDay.has(day) || this.hasFailed.has(day))) this.fetchMonth(day);
  }

  /**
   * Stays within the list: with five months, a step right from index 4 gives 4 again, and a step
   * left from 0 gives 0.
   */
  private neighbourIndex(isLeft: boolean) {
    return clamp(this.activeIndex + (isLeft ? -1 : 1), 0, this.months.length - 1);
  }

  @action private moveStrip(index: number) {
    this.selectedDaySelectorDay = this.months[index].day;
    void this.daySelector.current?.scrollToIndex(index);
  }

  private renderPage(index: number, teamId?: Id) {
    const day = this.months[index]?.day;
    // Beyond either end an empty page fills the slot, so the selected month remains the middle one
    // of three.
    if (!day) return <PagerPage key={index} isActive={false} />;
    const games = this.gamesByDay.get(day);
    const load = {
      HasLoaded: Boolean(games),
      HasFailed: Boolean(this.hasFailed.get(day)),
      Retry: async () => this.fetchMonth(day),
    };
    // Keyed by month, so a page that moves from the side to the middle keeps its mounted list.
    return (
      <PagerPage key={day} isActive={day === this.selectedDay}>
        <Loaded load={load}>
          {() => <GameList games={games ?? []} isLatest={day === this.latestDay} teamId={teamId} />}
        </Loaded>
      </PagerPage>
    );
  }

  private renderMonths({ sport, teamId }: ScoresDisplayProps) {
    const { months, activeIndex } = this;
    if (months.length === 0) return <EmptyState displayPhrase="No games" />;
    // The row is three windows wide and pulled left by one: at a width of 400 it measures 1200 and
    // starts at -400, which puts the middle page on screen.
    return (
      <>
        <DaySelector
          ref={this.daySelector}
          isMonthView
          days={months}
          sport={sport}
          latestDay={this.latestDay}
          selectedDay={this.selectedDaySelectorDay}
          onChange={this.select}
          onFetch={this.fetchMonth}
          style={ThemeStore.LightBottomBorderStyle}
        />
        <SwipeableView
          offsetEnabled
          androidEnabled
          activeIndex={activeIndex}
          maxIndex={months.length - 1}
          onBeginDrag={(towardNext) => this.fetchMonth(months[activeIndex + (towardNext ? 1 : -1)]?.day)}
          onChange={(isLeft) => this.moveStrip(this.neighbourIndex(isLeft))}
          onComplete={(isLeft) => this.select(months[this.neighbourIndex(isLeft)].day)}
          style={[styles.pages, { width: 3 * WindowStore.Width, marginLeft: -WindowStore.Width }]}
        >
          {[-1, 0, 1].map((step) => this.renderPage(activeIndex + step, teamId))}
        </SwipeableView>
      </>
    );
  }

  override render() {
    const { props } = this;
    return (
      <View style={styles.screen}>
        <Loaded load={this.Load()}>{() => this.renderMonths(props)}</Loaded>
      </View>
    );
  }
}

/**
 * Clipping keeps the two side pages from showing outside the screen's frame.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  pages: { flexDirection: 'row' },
});
