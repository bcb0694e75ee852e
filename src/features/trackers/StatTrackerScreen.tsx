/*
 * Lets the user choose a sport and a day, and hands both to the content below. A change of sport
 * requests that sport's days, and the answer selects the latest of them; the selected day then
 * mounts a content component, which loads its own trackers. Choosing another day therefore needs
 * no request here.
 */
import { actionBound, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { Api } from '@/api/Api';
import type { Day } from '@/api/records/common';
import { SportFeatures, type SportTypes } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { HomeStore } from '@/core/stores/HomeStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { DaySelector } from '@/shared/days/DaySelector';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Loaded } from '@/ui/feedback/Loaded';
import { SportSwitcher } from '@/ui/inputs/SportSwitcher';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { StatTrackerScreenContent } from './StatTrackerScreenContent';

type DayList = Awaited<ReturnType<typeof Api.Home.GetHomeDayList>>;

const hasTrackers = (sport: SportTypes) =>
  HomeStore.GetIsSportFeatureEnabled(sport, SportFeatures.StatTracking);

/** The user's trackers, by sport and day. */
@FetchEnabled
@observer
export class StatTrackerScreen extends ScreenComponent<ScreenProps<'StatTrackers'>> {
  /**
   * The route's sport goes before the home one, and either is read just once: from then on the
   * switcher decides.
   */
  @observable private accessor sport = this.props.route.params?.sport ?? HomeStore.Sport;
  @observableRef private accessor dayList: DayList | null = null;
  @observable private accessor selectedDay: Day | null = null;

  Fetch = { Default: () => Api.Home.GetHomeDayList({ sport: this.sport, type: 'condensed' }) };

  HandleFetch: FetchHandlers<StatTrackerScreen> = {
    Default: (dayList) => {
      this.dayList = dayList;
      // A new answer moves the selection to its latest day, whatever was selected before, since
      // the old day may not be in the new list.
      this.selectedDay = dayList.latestDay;
    },
  };

  @actionBound private changeSport(sport: SportTypes) {
    // Has to be set before the request, because the fetch reads `this.sport` when it is called.
    this.sport = sport;
    void this.Request('Default', { isReset: true });
  }

  @actionBound private selectDay(day: Day) {
    this.selectedDay = day;
  }

  /**
   * The keys decide what starts afresh. A new sport or day changes the content's key, so it is
   * mounted anew and cannot show the former day's trackers. The day selector is keyed by the
   * latest week, so it stays mounted while the user moves between days.
   */
  private readonly renderDays = () => {
    const { sport, dayList, selectedDay } = this;
    if (!dayList?.days?.length) return <EmptyState />;
    // A day that is not in the list gives an undefined week, which the content accepts.
    const week = dayList.days.find(({ day }) => day === selectedDay)?.weekNum;
    return (
      <>
        <DaySelector
          key={dayList.latestWeek ?? 'default'}
          {...dayList}
          sport={sport}
          selectedDay={selectedDay}
          onChange={this.selectDay}
          style={ThemeStore.LightBottomBorderStyle}
        />
        {selectedDay && (
          <StatTrackerScreenContent
            key={`${sport}-${selectedDay}`}
            sport={sport}
            day={selectedDay}
            week={week}
          />
        )}
      </>
    );
  };

  override render() {
    return (
      <>
        <SportSwitcher selectedSport={this.sport} sportFilter={hasTrackers} onChange={this.changeSport} />
        <Loaded load={this.Load()}>{this.renderDays}</Loaded>
      </>
    );
  }
}
