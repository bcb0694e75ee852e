/*
 * Draws a cell of two lines, date above and weekday below, or the month's name below in a month
 * view. It reports the finger going down and the completed press separately, so a parent can start
 * loading before the choice is made. Being memoized, it is drawn again only when a prop changes.
 */
import dayjs from 'dayjs';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import type { Day } from '@/api/records/common';
import type { GameDay } from '@/api/records/games';
import { DaySelectorHeight, DaySelectorWidth, DaySelectorWidthLarge } from '@/constants/LayoutSizes';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

export type SelectorDay = Pick<GameDay, 'day' | 'dateTime' | 'week' | 'detail'> &
  Partial<Pick<GameDay, 'count'>>;

interface DaySelectorDayProps extends SelectorDay {
  /** Its place in the strip. */
  index: number;
  latestWeek?: string | null;
  isSelected?: boolean;
  isLatest?: boolean;
  isMonthView?: boolean;
  /**
   * Receives day and index together, so that a strip can pass one unchanging handler to all its
   * cells; a new function per cell would defeat the memo.
   */
  onPress: (choice: { day: Day; index: number }) => void;
  /** The finger is down: time to start loading. */
  onPressIn?: (day: Day) => unknown;
}

/** One day, or one month, of a strip. */
export const DaySelectorDay = memo(function DaySelectorDay(props: DaySelectorDayProps) {
  const { day, index, week, detail, isSelected, isMonthView, onPress, onPressIn } = props;
  const date = dayjs(props.dateTime || day);
  // In a strip of weeks, every day of the latest week counts as current. The check for `week`
  // first keeps two missing weeks from matching.
  const isCurrent = props.isLatest || (week && week === props.latestWeek);
  // Selection wins over being current: a day that is both gets 'primary'.
  const color = isSelected ? 'primary' : isCurrent ? 'default' : 'secondary';
  // For January 5 without a detail this gives "Jan 5"; a detail goes in front, with a bullet
  // between. A month view leaves out the date, so the line may be empty.
  const upperLine = [detail, !isMonthView && date.format('MMM D')]
    .filter(Boolean)
    .join(StyleConstants.BulletSpaced);
  return (
    <KivoTouchable
      role="tab"
      aria-selected={Boolean(isSelected)}
      hitSlop={null}
      onPressIn={onPressIn && (() => onPressIn(day))}
      onPress={() => {
        HapticFeedbackTools.LightImpact();
        onPress({ day, index });
      }}
      style={[styles.cell, { width: week ? DaySelectorWidthLarge : DaySelectorWidth }]}
    >
      <KivoText type="fine" color={color} disableFontSizeScaling style={styles.upper}>
        {upperLine}
      </KivoText>
      <KivoText bold color={color} disableFontSizeScaling style={styles.lower}>
        {date.format(isMonthView ? 'MMM' : 'ddd')}
      </KivoText>
    </KivoTouchable>
  );
});

/**
 * The upper line may not grow wider than its cell, however long the detail is.
 */
const styles = StyleSheet.create({
  cell: { height: DaySelectorHeight, alignItems: 'center', justifyContent: 'center' },
  upper: { maxWidth: '100%' },
  lower: { lineHeight: 19 },
});
