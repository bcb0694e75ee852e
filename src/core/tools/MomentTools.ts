import dayjs, { type Dayjs, type QUnitType } from 'dayjs';
import timezone from 'dayjs/plugin/timezone';
import utc from 'dayjs/plugin/utc';
import { TimeZones } from '@/constants/SharedConstants';
import { TimeStore } from '@/core/stores/TimeStore';
import { easternOffset } from './easternOffset';
import { invariant } from './invariant';
import { StringTools } from './StringTools';

dayjs.extend(utc);
dayjs.extend(timezone);

/** An ISO 8601 text, milliseconds since 1970, or a value of the date library. */
export type TimeValue = string | number | Date | Dayjs;

/** Server records may lack a time; its text is then empty. */
type OptionalTime = TimeValue | null | undefined;

interface EasternShift {
  /** Calendar days, added first. */
  dayDelta?: number;
  /** Hours, added after them. */
  hoursDelta?: number;
}

interface FormatOptions {
  format?: string;
  uppercase?: boolean;
}

interface TimestampDisplayOptions {
  /** Left out, this or `now` is the current time. */
  timestamp?: OptionalTime;
  now?: OptionalTime;
  isInFuture?: boolean;
  soonText?: string;
  shorthand?: boolean;
}

const Second = 1000;
const Minute = 60 * Second;
const Hour = 60 * Minute;
const Day = 24 * Hour;
const MeanMonth = 30.436875 * Day;

const DayFormat = 'YYYY-MM-DD';
const LongDayFormat = 'YYYY-MMM-DD';
const ReadableFormat = 'MMM D, YYYY [at] h:mm A';

/** Games that run past midnight still belong to the evening they began: a sports day starts at 7 a.m. Eastern. */
const SportsDayShift = -7;

function toInstant(value: OptionalTime): number {
  return typeof value === 'number' ? value : dayjs(value ?? TimeStore.Present).valueOf();
}

function display(value: OptionalTime, format: string): string {
  const moment = dayjs(value);
  return value !== undefined && moment.isValid() ? moment.format(format) : '';
}

/**
 * The Eastern clock as it reads at an instant. The result counts as UTC, so that neither the device's own
 * zone nor its clock changes can move the hands; format and read it, but do not compare it with instants.
 */
function easternClock(instant: number): Dayjs {
  return dayjs.utc(instant + easternOffset(instant));
}

function easternNow({ dayDelta = 0, hoursDelta = SportsDayShift }: EasternShift = {}): Dayjs {
  const now = TimeStore.Present;
  const sameHour = now + dayDelta * Day;
  // A calendar day is an hour longer or shorter when the clocks change.
  const shifted = sameHour + easternOffset(now) - easternOffset(sameHour);
  return easternClock(shifted + hoursDelta * Hour);
}

const withUnit = (amount: number, label: string) => `${amount} ${StringTools.Pluralize({ amount, label })}`;

/** "2 weeks 3 days": the second part only when there is something left. */
const withRest = (text: string, rest: number, restText: string) => (rest ? `${text} ${restText}` : text);

/** Dates and times as people read them, in the device's zone, and the sports day in US Eastern time. */
export class MomentTools {
  static FormatDateString(
    value: Dayjs,
    { format = LongDayFormat, uppercase = true }: FormatOptions = {},
  ): string {
    invariant(dayjs.isDayjs(value), 'moment is required');
    invariant(format, 'format is required');
    const text = value.format(format);
    return uppercase ? text.toUpperCase() : text;
  }

  /** Dec 17, 2026 */
  static GetDisplayDate(timestamp: OptionalTime): string {
    return display(timestamp, 'MMM D, YYYY');
  }

  /** Dec 17 */
  static GetDisplayMonthDay(timestamp: OptionalTime): string {
    return display(timestamp, 'MMM D');
  }

  /** Dec 1 - Dec 17, 2026 */
  static GetDisplayDateRange(start: OptionalTime, end: OptionalTime): string {
    return `${MomentTools.GetDisplayMonthDay(start)} - ${MomentTools.GetDisplayDate(end)}`;
  }

  /** Thu, Dec 17 */
  static GetDisplayDay(timestamp: OptionalTime): string {
    return display(timestamp, 'ddd, MMM D');
  }

  /** Dec 2026 */
  static GetMonthDisplayDate(timestamp: OptionalTime): string {
    return display(timestamp, 'MMM YYYY');
  }

  /** Dec 17, 2026 at 4:59 PM */
  static GetReadableTimestamp(timestamp: OptionalTime, zone?: string): string {
    if (!zone) return display(timestamp, ReadableFormat);
    const moment = dayjs(timestamp);
    if (timestamp === undefined || !moment.isValid()) return '';
    const clock = zone === TimeZones.Eastern ? easternClock(moment.valueOf()) : moment.tz(zone);
    return clock.format(ReadableFormat);
  }

  /** 4PM or 12/17 */
  static GetChartTimestampDisplay(timestamp: OptionalTime, hourly = false): string {
    return display(timestamp, hourly ? 'hA' : 'M/D');
  }

  /** 7:30 PM */
  static GetScheduledGameTime(timestamp: OptionalTime): string {
    return display(timestamp, 'h:mm A');
  }

  /** Mon, or null for today. */
  static GetShortDay(timestamp: OptionalTime): string | null {
    return dayjs(timestamp).isSame(dayjs(TimeStore.Present), 'day') ? null : display(timestamp, 'ddd');
  }

  /** ET for EST and EDT alike. */
  static GetTimezoneDisplay(zone: string = dayjs.tz.guess()): string {
    return (dayjs().tz(zone).offsetName('short') ?? '').replace(/[ds]/i, '');
  }

  /** 45s, 12m, 3h, 25d, 1mo, 2y: how far away, whether before or ahead. */
  static GetFromNow(timestamp: OptionalTime): string {
    const distance = Math.abs(TimeStore.Present - toInstant(timestamp));
    if (Number.isNaN(distance)) return '';

    const seconds = Math.round(distance / Second);
    if (seconds <= 44) return `${Math.max(seconds, 1)}s`;
    const minutes = Math.round(distance / Minute);
    if (minutes < 45) return `${minutes}m`;
    const hours = Math.round(distance / Hour);
    if (hours < 22) return `${hours}h`;
    const days = Math.round(distance / Day);
    if (days < 26) return `${days}d`;
    const months = Math.round(distance / MeanMonth);
    if (months < 11) return `${months}mo`;
    return `${Math.round(distance / MeanMonth / 12)}y`;
  }

  /** Whole units since the timestamp; negative when it lies ahead. */
  static GetDiff(timestamp: TimeValue, unit: QUnitType = 'days'): number {
    return dayjs(TimeStore.Present).diff(timestamp, unit);
  }

  /** Whole seconds since a time that is UTC unless it says otherwise; 0 without one. */
  static GetSecondsSinceUtc(timestamp: OptionalTime): number {
    return timestamp ? dayjs(TimeStore.Present).diff(dayjs.utc(timestamp), 'second') : 0;
  }

  /** 3 days, 2 weeks 3 days, 2 months 1 week */
  static GetDisplayFromDays(numDays: number | string): string {
    const days = Number(numDays);
    if (days < 7) return withUnit(days, 'day');
    if (days < 30) {
      return withRest(withUnit(Math.floor(days / 7), 'week'), days % 7, withUnit(days % 7, 'day'));
    }
    const weeks = Math.floor((days % 30) / 7);
    return withRest(withUnit(Math.floor(days / 30), 'month'), weeks, withUnit(weeks, 'week'));
  }

  /** The time left, in its two largest units: 5m 3s, 2h 15m, 3d 4h. */
  static GetExactShorthandTimeDisplay({ timestamp }: { timestamp: TimeValue }): string {
    const seconds = Math.trunc((toInstant(timestamp) - TimeStore.Present) / Second);
    if (!(seconds >= 0)) return 'A few seconds';
    if (seconds < 60) return `${seconds}s`;
    const minutes = Math.floor(seconds / 60);
    if (minutes < 60) return withRest(`${minutes}m`, seconds % 60, `${seconds % 60}s`);
    const hours = Math.floor(minutes / 60);
    if (hours < 24) return withRest(`${hours}h`, minutes % 60, `${minutes % 60}m`);
    return withRest(`${Math.floor(hours / 24)}d`, hours % 24, `${hours % 24}h`);
  }

  /**
   * The time from `timestamp` to `now`: "12 minutes ago", in shorthand "12m". Countdowns swap the two: the
   * current time as `timestamp`, the deadline as `now`, and `isInFuture`.
   */
  static GetTimestampDisplay(options: TimestampDisplayOptions): string {
    const { timestamp, now, isInFuture = false, soonText = 'Now', shorthand = false } = options;
    const seconds = Math.trunc((toInstant(now) - toInstant(timestamp)) / Second);
    const elapsed = (amount: number, label: string) =>
      shorthand ? `${amount}${label.charAt(0)}` : `${withUnit(amount, label)} ago`;

    if (seconds < 60) return soonText;
    if (seconds < 3600) return elapsed(Math.floor(seconds / 60), 'minute');
    if (seconds < 86_400) return elapsed(Math.floor(seconds / 3600), 'hour');
    if (seconds < 604_800) return elapsed(Math.floor(seconds / 86_400), 'day');
    if (shorthand) return MomentTools.GetFromNow(isInFuture ? now : timestamp);
    const isSameYear = dayjs(timestamp).isSame(dayjs(now ?? TimeStore.Present), 'year');
    return display(timestamp, isSameYear ? 'MMMM D' : 'MMMM D, YYYY');
  }

  /** Reads as the Eastern clock does. Its own instant is shifted: do not compare it with other times. */
  static GetEasternNowMoment(shift?: EasternShift): Dayjs {
    return easternNow(shift);
  }

  /** Today's sports day. */
  static GetEasternNowDay(shift?: EasternShift): string {
    return easternNow(shift).format(DayFormat);
  }

  static GetEasternDayForTimestamp(
    timestamp: TimeValue,
    { hoursDelta = SportsDayShift }: { hoursDelta?: number } = {},
  ): string {
    return easternClock(toInstant(timestamp) + hoursDelta * Hour).format(DayFormat);
  }

  static GetEasternNowYesterday(): string {
    return MomentTools.GetEasternNowDay({ dayDelta: -1 });
  }

  static GetEasternNowYesterdayTenAm(): string {
    return MomentTools.GetEasternNowDay({ dayDelta: -1, hoursDelta: -10 });
  }

  /** 2026-DEC-17 */
  static GetEasternNowDateString({ format, uppercase, ...shift }: FormatOptions & EasternShift = {}): string {
    return MomentTools.FormatDateString(easternNow(shift), { format, uppercase });
  }

  static GetEasternNowYearDayNumber(shift?: Pick<EasternShift, 'hoursDelta'>): number {
    const today = easternNow(shift);
    return today.diff(today.startOf('year'), 'days') + 1;
  }

  /** The Sunday that the week began with. */
  static GetEasternNowWeek(shift?: EasternShift): string {
    return easternNow(shift).startOf('week').format(DayFormat);
  }

  /** Week 1 holds 1 January: a week counts for the year that its Saturday lies in. */
  static GetEasternNowWeekNumber(shift?: EasternShift): number {
    const saturday = easternNow(shift).endOf('week');
    return Math.floor(saturday.diff(saturday.startOf('year'), 'days') / 7) + 1;
  }

  static GetEasternNowMonth(shift?: EasternShift): string {
    return easternNow(shift).startOf('month').format(DayFormat);
  }

  static GetEasternNowMonthNumber(shift?: Pick<EasternShift, 'hoursDelta'>): number {
    return easternNow(shift).month() + 1;
  }

  static GetEasternNowYearNumber(shift?: Pick<EasternShift, 'hoursDelta'>): number {
    return easternNow(shift).year();
  }

  /** The Eastern clock itself, without the sports day's shift: 2026-12-17 16:59:07 */
  static GetEasternNowDateTime({ dayDelta = 0, hoursDelta = 0 }: EasternShift = {}): string {
    return easternNow({ dayDelta, hoursDelta }).format('YYYY-MM-DD HH:mm:ss');
  }

  static GetEasternNowMinute({ minutesDelta = 0 }: { minutesDelta?: number } = {}): string {
    return easternClock(TimeStore.Present + minutesDelta * Minute).format('YYYY-MM-DD HH:mm');
  }

  /** Every day from start to end, in the zone of the start value: the device's unless it carries another. */
  static GetEasternDays({
    startDate = TimeStore.Present,
    endDate = TimeStore.Present,
    hoursDelta = SportsDayShift,
  }: {
    startDate?: TimeValue;
    endDate?: TimeValue;
    hoursDelta?: number;
  } = {}): string[] {
    const start = dayjs(startDate).add(hoursDelta, 'hours');
    const end = toInstant(endDate) + hoursDelta * Hour;
    const days: string[] = [];
    for (let day = start; day.valueOf() <= end; day = start.add(days.length, 'days')) {
      days.push(day.format(DayFormat));
    }
    return days;
  }
}
