/*
 * Shows one month at a time and answers with the day that is pressed. The days are indexed by
 * their date, and the months that contain any are listed with the newest first. The month on show
 * is a starting index plus the steps the user has taken, held within that list. Each cell then
 * looks up its own record by date.
 */
import { clamp, keyBy } from 'es-toolkit';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GameDay } from '@/api/records/games';
import { TimeStore } from '@/core/stores/TimeStore';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { CalendarDay } from '@/ui/pickers/CalendarDay';
import { layOutMonth, monthOf, monthsOf } from '@/ui/pickers/calendarMonths';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { DrawerScrollView } from './DrawerScrollView';
import type { ModalProps } from './ModalProps';

interface DayCalendarPickerModalProps extends ModalProps<{ day: GameDay }> {
  /** Those that can be picked, in any order. */
  days: readonly GameDay[];
  selectedDay?: string | null;
  latestDay?: string | null;
}

/**
 * Sunday comes first, and this order has to agree with the columns of the weeks that `layOutMonth`
 * returns.
 */
const Weekdays = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];

/** Lets the user pick a day from a calendar. Months without any of the days are skipped. */
export function DayCalendarPickerModal(props: DayCalendarPickerModalProps) {
  const { days, selectedDay, latestDay, onConfirm } = props;
  // Keyed by the `day` text, not by `dateTime`, which can fall on another date. If a day is listed
  // twice, the later record wins.
  const gameDays = useMemo(() => keyBy(days, ({ day }) => day), [days]);
  const months = useMemo(() => monthsOf(Object.keys(gameDays)), [gameDays]);
  /** How many months the user has gone back. */
  const [monthOffset, setMonthOffset] = useState(0);
  // Has to come after the hooks, which must run in the same order on each render. Below this line
  // there is at least one month to show.
  if (months.length === 0) return null;

  // Without a selected day, today's month is looked for. `indexOf` gives -1 for a month that has
  // no days, and `Math.max` turns that into 0, the newest month.
  const startIndex = Math.max(0, months.indexOf(monthOf(selectedDay || TimeStore.Now.format('YYYY-MM-DD'))));
  // The list can shrink while the calendar is open, so the sum is clamped. With months March and
  // January and a day in January selected, the start is 1; one step forward makes the offset -1
  // and the index 0.
  const index = clamp(startIndex + monthOffset, 0, months.length - 1);
  const { label, weeks } = layOutMonth(months[index]);

  // A positive `by` goes to an older month. The new offset is reckoned from the index on show, not
  // from the old offset, so steps that were clamped away do not pile up.
  const goBack = (by: number) => {
    HapticFeedbackTools.LightImpact();
    setMonthOffset(index + by - startIndex);
  };
  // Answers with the whole record of the day, not just its date.
  const handlePick = (day: GameDay) => {
    HapticFeedbackTools.LightImpact();
    onConfirm({ day });
  };

  // A cell whose date is not listed gets no `gameDay`. The selected and latest days are compared
  // as text, so no time zone can shift them.
  return (
    <DrawerScrollView contentContainerStyle={styles.calendar}>
      <View style={styles.header}>
        <TouchableIcon
          name="chevronLeft"
          aria-label="Previous month"
          isDisabled={index === months.length - 1}
          onPress={() => goBack(1)}
          style={styles.chevron}
        />
        <KivoText type="heading4" bold role="heading">
          {label}
        </KivoText>
        <TouchableIcon
          name="chevronRight"
          aria-label="Next month"
          isDisabled={index === 0}
          onPress={() => goBack(-1)}
          style={styles.chevron}
        />
      </View>
      <View style={[StyleConstants.Row, styles.weekdays]}>
        {Weekdays.map((weekday) => (
          <KivoText key={weekday} type="timestamp" color="secondary" centered style={styles.weekday}>
            {weekday}
          </KivoText>
        ))}
      </View>
      {weeks.map((week) => (
        <View key={week[0].dayKey} style={StyleConstants.Row}>
          {week.map((cell) => (
            <CalendarDay
              key={cell.dayKey}
              {...cell}
              gameDay={gameDays[cell.dayKey]}
              isSelected={cell.dayKey === selectedDay}
              isLatest={cell.dayKey === latestDay}
              onPick={handlePick}
            />
          ))}
        </View>
      ))}
    </DrawerScrollView>
  );
}

const styles = StyleSheet.create({
  // Room for six weeks, so that the chevrons stay under the finger from month to month.
  calendar: { minHeight: 406, paddingVertical: 12, paddingHorizontal: StyleConstants.ScreenPadding },
  header: { ...StyleConstants.Row, justifyContent: 'space-between' },
  chevron: { width: 44, height: 44 },
  weekdays: { height: 26 },
  weekday: { flex: 1 },
});
