import { range } from 'es-toolkit';
import { PlayFeedViewFrames, TimeZones } from '../../src/constants/SharedConstants';

const easternDate = new Intl.DateTimeFormat('en-CA', {
  timeZone: TimeZones.Eastern,
  year: 'numeric',
  month: '2-digit',
  day: '2-digit',
});

const hourMs = 3_600_000;

/** The day that a game counts for, as YYYY-MM-DD. It turns at 7 in the morning, US Eastern time. */
export function sportsDayOf(time: number): string {
  return easternDate.format(time - 7 * hourMs);
}

export function addDays(day: string, days: number): string {
  return new Date(Date.parse(`${day}T00:00:00Z`) + days * 24 * hourMs).toISOString().slice(0, 10);
}

/** Whether the calendar has it. `Date` takes 31 February for a day in March. */
export const isDay = (text: string) =>
  /^\d{4}-\d\d-\d\d$/.test(text) && !Number.isNaN(Date.parse(text)) && addDays(text, 0) === text;

/** Today and the days before it, the latest first. */
export function lastDays(count: number): string[] {
  const today = sportsDayOf(Date.now());
  return range(count).map((back) => addDays(today, -back));
}

/** How many days a view frame spans, if it is measured in days. */
export const daysOfFrame: Partial<Record<string, number>> = {
  [PlayFeedViewFrames.Day]: 1,
  [PlayFeedViewFrames.Week]: 7,
  [PlayFeedViewFrames.Month]: 30,
};
