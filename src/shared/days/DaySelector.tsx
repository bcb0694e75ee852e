/*
 * Shows days or months as a horizontal recycled list, with a button that leads back to the latest
 * one. Days from the props become rows in `dataProvider`, first at construction and later through
 * the reaction. A press goes from the cell to `handlePress`, which reports the day and glides to
 * it; the selection itself belongs to the parent and returns as `selectedDay`. The list's handle
 * is kept observable, so scrolling can wait for it and the jump button can follow what is in view.
 */
import { actionBound, computed, observableRef, when } from 'mobx';
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Day } from '@/api/records/common';
import { DaySelectorHeight, DaySelectorWidth, DaySelectorWidthLarge } from '@/constants/LayoutSizes';
import { SportTypes } from '@/constants/SharedConstants';
import { ObservedComponent } from '@/core/screens/ObservedComponent';
import { ReactionEnabled } from '@/core/screens/ReactionEnabled';
import { Spinner } from '@/ui/feedback/Spinner';
import { ListDataProvider } from '@/ui/lists/ListDataProvider';
import { ListLayoutProvider } from '@/ui/lists/ListLayoutProvider';
import type { ListHandle, RowInfo } from '@/ui/lists/listProps';
import { RecyclerListView } from '@/ui/lists/RecyclerListView';
import { DaySelectorDay, type SelectorDay } from './DaySelectorDay';
import { JumpToLatestButton } from './JumpToLatestButton';

interface DaySelectorProps {
  days?: readonly SelectorDay[] | null;
  selectedDay?: Day | null;
  latestDay?: Day | null;
  latestWeek?: string | null;
  sport?: SportTypes;
  /** Each entry stands for a month. */
  isMonthView?: boolean;
  isLoading?: boolean;
  /** `isJump`: no `onFetch` has come before. */
  onChange: (day: Day, isJump?: boolean) => unknown;
  /** A finger is down on the day. */
  onFetch?: (day: Day) => unknown;
  style?: StyleProp<ViewStyle>;
}

/**
 * `indexOf` looks days up among the provider's keys, so the day doubles as the row's id.
 */
type Row = SelectorDay & { id: Day };

/**
 * Makes new objects on every call; missing days give an empty strip.
 */
const rowsOf = (days: DaySelectorProps['days']): Row[] =>
  days?.map((each) => ({ ...each, id: each.day })) ?? [];

/** The strip from which a screen's day or month is chosen. */
@ReactionEnabled
@observer
export class DaySelector extends ObservedComponent<DaySelectorProps> {
  @observableRef private accessor list: ListHandle | null = null;

  private readonly dataProvider = new ListDataProvider({
    data: rowsOf(this.props.days),
    // Compares by identity. As `rowsOf` copies each day, new data counts every row as changed,
    // even one with equal contents.
    rowHasChanged: (old, next) => old !== next,
  });
  /**
   * All cells are of one type and differ in nothing that matters to layout, so one width serves
   * the strip.
   */
  private readonly layoutProvider = new ListLayoutProvider({
    getLayoutTypeForIndex: () => 'Day',
    setLayoutForType: ({ dimension }) => {
      dimension.width = this.cellWidth;
    },
  });

  /**
   * Later days arrive here; the provider's initial data covers only those present at construction.
   */
  readonly Reactions = [
    {
      func: () => this.observedProps.days,
      action: (days: DaySelectorProps['days']) => this.dataProvider.SetData(rowsOf(days)),
    },
  ];

  /**
   * `DaySelectorDay` chooses its own width by whether the day has a week. The two must agree, or
   * cells would not fit the places laid out for them.
   */
  @computed private get cellWidth() {
    return this.observedProps.sport === SportTypes.NFL ? DaySelectorWidthLarge : DaySelectorWidth;
  }

  /** Glides until the day before stands at the start. */
  async scrollToIndex(position: number) {
    // A call may come before the list is mounted, for example while days are still loading, and
    // then waits here. Position 5 scrolls to 4, so that one earlier day stays in reach; 0 and -1
    // both end at 0.
    await when(() => this.list !== null);
    this.list?.scrollToIndex(Math.max(0, position - 1), true);
  }

  /**
   * Gives -1 both for no day and for a day that is not in the strip; callers clamp it or pass it
   * on.
   */
  private indexOf(day: Day | null | undefined) {
    return day ? this.dataProvider.Keys.indexOf(day) : -1;
  }

  /**
   * Bound once, so the ref callback stays the same between renders. It receives null when the list
   * goes away, which makes `scrollToIndex` wait for the next one.
   */
  @actionBound private handleListRef(list: ListHandle | null) {
    this.list = list;
  }

  private readonly handlePress = ({ day, index }: { day: Day; index: number }) => {
    this.props.onChange(day);
    void this.scrollToIndex(index);
  };

  /**
   * Glides back even if the latest day is already selected, but reports a change only if it is
   * not. The `true` tells the parent that no finger went down on a cell, so nothing has been
   * fetched ahead.
   */
  private readonly handleJump = () => {
    const { latestDay, selectedDay, onChange } = this.props;
    void this.scrollToIndex(this.indexOf(latestDay));
    if (latestDay && latestDay !== selectedDay) onChange(latestDay, true);
  };

  private readonly renderDay = (
    _: string,
    { day, dateTime, week, detail, count }: Row,
    { index }: RowInfo<undefined>,
  ) => {
    const { selectedDay, latestDay, latestWeek, isMonthView, onFetch } = this.observedProps;
    return (
      <DaySelectorDay
        day={day}
        dateTime={dateTime}
        week={week}
        detail={detail}
        count={count}
        index={index}
        latestWeek={latestWeek}
        isMonthView={isMonthView}
        isSelected={day === selectedDay}
        isLatest={day === latestDay}
        onPress={this.handlePress}
        onPressIn={onFetch}
      />
    );
  };

  /**
   * Keying the list by `Size` builds it anew when the number of days changes, so that
   * `initialRenderIndex` applies again; other days in the same number keep the list and its
   * position. It starts at the selected day, else the latest, else 0. With no days and no loading
   * the strip stays empty but keeps its height.
   */
  override render() {
    const { selectedDay, latestDay, isLoading, style } = this.props;
    const { Size } = this.dataProvider;
    return (
      <View style={[styles.strip, style]}>
        {Size === 0 && isLoading && <Spinner style={styles.spinner} />}
        {Size > 0 && (
          <View role="tablist" style={styles.days}>
            <RecyclerListView
              key={Size}
              ref={this.handleListRef}
              isHorizontal
              dataProvider={this.dataProvider}
              layoutProvider={this.layoutProvider}
              rowRenderer={this.renderDay}
              renderAheadOffset={100}
              initialRenderIndex={Math.max(0, this.indexOf(selectedDay ?? latestDay))}
              showsHorizontalScrollIndicator={false}
            />
          </View>
        )}
        {latestDay ? (
          <JumpToLatestButton
            list={this.list}
            latestIndex={this.indexOf(latestDay)}
            onPress={this.handleJump}
          />
        ) : null}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  strip: { height: DaySelectorHeight },
  spinner: { marginTop: 10 },
  days: { flex: 1 },
});
