const Hour = 3_600_000;

/** The given day of the month when that is a Sunday, else the last Sunday before it. */
const sundayUpTo = (year: number, month: number, day: number) =>
  day - new Date(Date.UTC(year, month, day)).getUTCDay();

/**
 * Milliseconds from UTC to US Eastern time at an instant. The rule in force since 2007, written out: phones
 * do not all bring time-zone data, and asking for it is far too slow for a list's rows. Daylight saving
 * starts on March's second Sunday at 2:00 and ends on November's first Sunday at 2:00.
 */
export function easternOffset(instant: number): number {
  const year = new Date(instant).getUTCFullYear();
  const start = Date.UTC(year, 2, sundayUpTo(year, 2, 14), 7);
  const end = Date.UTC(year, 10, sundayUpTo(year, 10, 7), 6);
  return (instant >= start && instant < end ? -4 : -5) * Hour;
}
