/*
 * Draws one cell of a month's grid: the day's number with a short note under it. A cell from
 * outside the month is blank, and a day without a `gameDay` is drawn but disabled. Selection
 * overrides the other text colours, and a press hands the whole `gameDay` to `onPick`.
 */
import dayjs from 'dayjs';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GameDay } from '@/api/records/games';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import type { CalendarCell } from './calendarMonths';

interface CalendarDayProps extends CalendarCell {
  /** Only a day that has one can be picked. */
  gameDay?: GameDay;
  isSelected: boolean;
  isLatest: boolean;
  onPick: (day: GameDay) => void;
}

export function CalendarDay(props: CalendarDayProps) {
  const { dayKey, dayOfMonth, isInMonth, gameDay, isSelected, isLatest, onPick } = props;
  const { primaryBackground } = useContext(ThemeContext);
  // The blank keeps the size of a cell, so the other days of the week stay in their columns.
  if (!isInMonth) return <View style={styles.cell} />;

  // Only a count of exactly 0 means no games; a `gameDay` that gives no count is taken to have
  // some. A day with a count of 0 is greyed but can still be picked.
  const hasGames = gameDay !== undefined && gameDay.count !== 0;
  const plainColor = hasGames ? 'default' : 'tertiary';
  const unselectedColor = isLatest ? 'primary' : plainColor;
  // The detail wins over the count, and a count of 0 gives an empty note. With a count of 3 and no
  // detail, the screen reader's label is the date followed by ", 3"; an empty note is filtered
  // out, so no comma trails.
  const note = gameDay?.detail || gameDay?.count || '';
  return (
    <KivoTouchable
      aria-label={[dayjs(dayKey).format('MMMM D'), note].filter(Boolean).join(', ')}
      aria-selected={isSelected}
      hitSlop={null}
      isDisabled={!gameDay}
      onPress={() => gameDay && onPick(gameDay)}
      style={[styles.cell, isSelected && primaryBackground]}
    >
      <KivoText type="comment" bold={hasGames} color={isSelected ? 'onPrimary' : unselectedColor}>
        {dayOfMonth}
      </KivoText>
      <KivoText type="fine" color={isSelected ? 'onPrimary' : 'secondary'} style={styles.note}>
        {note}
      </KivoText>
    </KivoTouchable>
  );
}

const styles = StyleSheet.create({
  cell: {
    flex: 1,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: StyleConstants.BorderRadius,
  },
  // Also when it is empty, so that the numbers of a week stand in line.
  note: { height: 14, maxWidth: '100%' },
});
