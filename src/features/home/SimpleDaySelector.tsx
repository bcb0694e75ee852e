/*
 * Shows a horizontal strip of days, scrolls it to the chosen one and reports choices to the owner,
 * which holds the selection and hands it back as selectedDay. A day reaches onChange in two ways:
 * by a press on the strip, or through the calendar and the previous and next steps, which work on
 * the longer list in allDays. That list is fetched when the calendar is first opened and then
 * kept. Either way onFetch goes out before onChange. The first layout with a width places the
 * strip without animation and then makes it visible.
 */
import dayjs from 'dayjs';
import { actionBound, computed, observable, observableRef, runInAction } from 'mobx';
import { observer } from 'mobx-react';
import { createRef } from 'react';
import {
  type LayoutChangeEvent,
  type ScrollViewInstance,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Api } from '@/api/Api';
import type { Day } from '@/api/records/common';
import type { GameDay } from '@/api/records/games';
import { DaySelectorHeight, DaySelectorWidth, DaySelectorWidthLarge } from '@/constants/LayoutSizes';
import type { SportTypes } from '@/constants/SharedConstants';
import { ObservedComponent } from '@/core/screens/ObservedComponent';
import { oneAtATime } from '@/core/screens/oneAtATime';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { DaySelectorDay } from '@/shared/days/DaySelectorDay';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { HorizontalScrollView } from '@/ui/lists/HorizontalScrollView';
import { ThemeStore } from '@/ui/theme/ThemeStore';

interface SimpleDaySelectorProps {
  days: readonly GameDay[];
  sport: SportTypes;
  cohort: number;
  latestDay: Day | null;
  latestWeek: string | null;
  selectedDay: Day | null;
  /** A day that comes from the calendar's list brings its entry along. */
  onChange: (day: Day, info?: GameDay) => void;
  /** Comes before each change: for a finger, as soon as it is down. */
  onFetch: (day: Day) => void;
  /** Each entry stands for a month. */
  isMonthView?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The days around today, with a calendar for all the others. */
@observer
export class SimpleDaySelector extends ObservedComponent<SimpleDaySelectorProps> {
  @observableRef private accessor allDays: readonly GameDay[] = [];
  @observable private accessor hasScrolledToInitial = false;
  private readonly scrollView = createRef<ScrollViewInstance>();
  /**
   * The day whose press-in has already sent onFetch, so that the press that follows does not send
   * it twice. It is not observable because nothing is drawn from it.
   */
  private touchedDay: Day | null = null;

  /** The chosen day, if the strip does not show it. */
  @computed get calendarLabel() {
    // While allDays is still empty nothing can be found, so the result is null even for a day
    // outside the strip. A found entry for 2026-04-01 gives "Apr 1".
    const { days, selectedDay } = this.observedProps;
    const isSelected = ({ day }: GameDay) => day === selectedDay;
    const info = !days.some(isSelected) && this.allDays.find(isSelected);
    return info ? dayjs(info.dateTime || info.day).format('MMM D') : null;
  }

  /**
   * Loads the full list if there is none yet, then waits for the picker. A failed request leaves
   * allDays empty, so the next press asks again.
   */
  readonly openCalendar = oneAtATime(async () => {
    if (this.allDays.length === 0) {
      const { sport, cohort } = this.props;
      const list = await Api.Home.GetHomeDayList({ sport, cohort, type: 'all' }).catch(() => null);
      // The person may have gone on to another sport meanwhile.
      if (!list || !this.scrollView.current) return;
      runInAction(() => {
        this.allDays = list.days;
      });
    }
    // Read after the request, so the picker opens on the selection as it is now and not as it was
    // at the press.
    const { selectedDay, latestDay } = this.props;
    const { day } = await ModalStore.Modals.DayCalendarPicker({
      days: this.allDays,
      selectedDay: selectedDay ?? latestDay,
      latestDay,
    });
    // A picker that closes without a day changes nothing.
    if (day) this.choose(day);
  });

  goToPreviousDay() {
    this.step(-1);
  }

  goToNextDay() {
    this.step(1);
  }

  private step(by: number) {
    // The neighbour comes from allDays, not from the strip. A selected day that is not in the list
    // gives -1, and an index past either end gives undefined; in both cases the selection stays.
    const index = this.allDays.findIndex(({ day }) => day === this.props.selectedDay);
    if (index >= 0 && this.allDays[index + by]) this.choose(this.allDays[index + by]);
  }

  private choose(info: GameDay) {
    // The owner hears onFetch before onChange, the same order as for a press. The scroll does
    // nothing if the chosen day is not on the strip.
    this.props.onFetch(info.day);
    this.props.onChange(info.day, info);
    this.scrollTo(info.day);
  }

  private scrollTo(day: Day | null, animated?: boolean) {
    this.scrollToIndex(
      this.props.days.findIndex((info) => info.day === day),
      animated,
    );
  }

  /** Puts the day before it at the left edge. */
  scrollToIndex(index: number, animated = true) {
    const info = this.props.days.at(index);
    // The index is tested as well as the entry because at(-1) would return the last day, and a day
    // that was not found would scroll the strip to its end.
    if (index < 0 || !info) return;
    // One width serves for all the days before the index, so the sum holds for a strip whose
    // entries all have a week or all have none.
    const width = info.week ? DaySelectorWidthLarge : DaySelectorWidth;
    // For index 3 the offset is two day widths plus DaySelectorHeight. For index 0 the width is
    // subtracted, and the clamp keeps the offset from going below 0.
    this.scrollView.current?.scrollTo({ x: Math.max(0, (index - 1) * width + DaySelectorHeight), animated });
  }

  @actionBound private handleLayout({ nativeEvent }: LayoutChangeEvent) {
    // A layout without width is passed over, and the first one with a width ends the initial
    // placing. Later layouts must not pull the strip back from where the user has scrolled it.
    if (this.hasScrolledToInitial || !nativeEvent.layout.width) return;
    this.scrollTo(this.props.selectedDay ?? this.props.latestDay, false);
    // Set even if no day was found to scroll to, as the strip stays transparent until then.
    this.hasScrolledToInitial = true;
  }

  private readonly handlePressIn = (day: Day) => {
    this.touchedDay = day;
    this.props.onFetch(day);
  };

  private readonly handlePress = ({ day }: { day: Day }) => {
    // A key or a screen reader presses without touching down.
    if (this.touchedDay !== day) this.props.onFetch(day);
    // Cleared so that a later press by key on the same day fetches again.
    this.touchedDay = null;
    this.props.onChange(day);
    this.scrollTo(day);
  };

  override render() {
    const { days, latestDay, latestWeek, selectedDay, isMonthView, style } = this.props;
    const { Primary, TextSecondary } = ThemeStore.Colors;
    // Shared by the icons at both ends of the strip. The fill turns to the primary colour while
    // the chosen day is one that the strip does not show.
    const calendar = {
      name: 'calendar',
      'aria-label': 'Calendar',
      size: 18,
      fill: this.calendarLabel ? Primary : TextSecondary,
      hitSlop: null,
      onPress: this.openCalendar,
    } as const;
    // An end gets its calendar icon unless the outermost day is marked as the first or last there
    // is; an empty strip has no such mark and shows both. Without a selection the latest day
    // counts as selected.
    return (
      // Unseen until the chosen day is in place, so that the strip does not jump.
      <HorizontalScrollView
        ref={this.scrollView}
        style={[style, !this.hasScrolledToInitial && styles.unseen]}
      >
        <View style={styles.row} onLayout={this.handleLayout}>
          {days[0]?.pos !== 'first' && <TouchableIcon {...calendar} style={styles.before} />}
          <View role="tablist" style={styles.row}>
            {days.map(({ day, dateTime, week, detail }, index) => (
              <DaySelectorDay
                key={day}
                day={day}
                dateTime={dateTime}
                week={week}
                detail={detail}
                index={index}
                latestWeek={latestWeek}
                isMonthView={isMonthView}
                isLatest={day === latestDay}
                isSelected={day === (selectedDay ?? latestDay)}
                onPress={this.handlePress}
                onPressIn={this.handlePressIn}
              />
            ))}
          </View>
          {days.at(-1)?.pos !== 'last' && <TouchableIcon {...calendar} style={styles.after} />}
        </View>
      </HorizontalScrollView>
    );
  }
}

const styles = StyleSheet.create({
  unseen: { opacity: 0 },
  row: { flexDirection: 'row', height: DaySelectorHeight },
  before: { paddingLeft: 16, paddingRight: 8 },
  after: { paddingLeft: 8, paddingRight: 16 },
});
