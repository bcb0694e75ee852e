import dayjs from 'dayjs';
import { chunk, range, uniq } from 'es-toolkit';

export interface CalendarCell {
  /** "YYYY-MM-DD" */
  dayKey: string;
  dayOfMonth: number;
  isInMonth: boolean;
}

/** Cut from the day's key: the instant at which a day starts falls into the month before in other time zones. */
export const monthOf = (dayKey: string) => dayKey.slice(0, 'YYYY-MM'.length);

/** The months that hold any of the days, newest first. */
export const monthsOf = (dayKeys: readonly string[]) => uniq(dayKeys.map(monthOf)).sort().reverse();

/** A month's name, and its weeks from Sunday to Saturday. */
export function layOutMonth(month: string) {
  const first = dayjs(`${month}-01`);
  const cellCount = Math.ceil((first.day() + first.daysInMonth()) / 7) * 7;
  const cells = range(cellCount).map((index): CalendarCell => {
    const date = first.add(index - first.day(), 'day');
    return {
      dayKey: date.format('YYYY-MM-DD'),
      dayOfMonth: date.date(),
      isInMonth: date.month() === first.month(),
    };
  });
  return { label: first.format('MMMM YYYY'), weeks: chunk(cells, 7) };
}
