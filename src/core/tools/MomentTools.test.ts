/*
 * Pins the Eastern sports day and the device-zone texts to fixed instants, partly as tables of a
 * time or distance and the text it must give. Where the current time matters, a case freezes the
 * clock with `setNow` first, and only then calls `before`, which measures from that frozen clock.
 * Real timers return after each test, so no frozen time reaches the next one. Inputs built from
 * local date parts keep the expected texts independent of the machine's zone.
 */
import { easternOffset } from './easternOffset';
import { MomentTools } from './MomentTools';

const Second = 1000;
const Minute = 60 * Second;
const Hour = 60 * Minute;
const Day = 24 * Hour;

const setNow = (time: string | Date) => jest.useFakeTimers({ now: new Date(time) });
const before = (distance: number) => new Date(Date.now() - distance).toISOString();

afterEach(() => jest.useRealTimers());

test('Eastern time agrees with the time-zone data of this machine', () => {
  const eastern = new Intl.DateTimeFormat('en-US', {
    timeZone: 'America/New_York',
    hour: 'numeric',
    hour12: false,
  });
  const wrong: string[] = [];
  // Steps of 7 hours share no factor with 24, so 24 steps, one week, meet each hour of the day
  // once.
  for (let instant = Date.UTC(2007, 0); instant < Date.UTC(2040, 0); instant += 7 * Hour) {
    const hour = new Date(instant + easternOffset(instant)).getUTCHours();
    // Some engines write midnight as 24 when `hour12` is false; the remainder turns that into the
    // 0 of `getUTCHours`.
    if (hour !== Number(eastern.format(instant)) % 24) wrong.push(new Date(instant).toISOString());
  }
  expect(wrong).toEqual([]);
});

// Seven hours come off the instant before its offset is looked up. So the day turns at 12:00Z in
// winter and 11:00Z in summer, but on 8 March 12:00Z is 8 a.m. by the new clock, and on 1 November
// 11:00Z is 6 a.m.
test.each([
  ['winter', '2026-12-18T11:59:59Z', '2026-12-17'],
  ['winter', '2026-12-18T12:00:00Z', '2026-12-18'],
  ['summer', '2026-07-04T10:59:59Z', '2026-07-03'],
  ['summer', '2026-07-04T11:00:00Z', '2026-07-04'],
  ['the day that daylight saving starts', '2026-03-08T11:59:59Z', '2026-03-07'],
  ['the day that daylight saving starts', '2026-03-08T12:00:00Z', '2026-03-08'],
  ['the day that daylight saving ends', '2026-11-01T10:59:59Z', '2026-10-31'],
  ['the day that daylight saving ends', '2026-11-01T11:00:00Z', '2026-11-01'],
])('sports day in %s at %s', (_season, time, day) => {
  setNow(time);
  expect(MomentTools.GetEasternNowDay()).toBe(day);
  expect(MomentTools.GetEasternDayForTimestamp(time)).toBe(day);
});

test('Eastern calendar', () => {
  setNow('2026-03-08T16:00:00Z');
  expect(MomentTools.GetEasternNowDateTime()).toBe('2026-03-08 12:00:00');
  // The clocks went forward that night, so noon of the day before lies only 23 hours back; a plain
  // 24 would read 11:00.
  expect(MomentTools.GetEasternNowDateTime({ dayDelta: -1 })).toBe('2026-03-07 12:00:00');
  expect(MomentTools.GetEasternNowDateTime({ dayDelta: -1, hoursDelta: -1 })).toBe('2026-03-07 11:00:00');
  expect(MomentTools.GetEasternNowMinute({ minutesDelta: 90 })).toBe('2026-03-08 13:30');

  setNow('2026-12-18T14:00:00Z');
  expect(MomentTools.GetEasternNowYesterdayTenAm()).toBe('2026-12-16');
  expect(MomentTools.GetEasternNowYesterday()).toBe('2026-12-17');
  expect(MomentTools.GetEasternNowDateString()).toBe('2026-DEC-18');
  expect(MomentTools.GetEasternNowWeek()).toBe('2026-12-13');
  expect(MomentTools.GetEasternNowMonth()).toBe('2026-12-01');
});

// 27 December 2026 is a Sunday whose Saturday is 2 January 2027, so its week is 1 while its day
// number runs on to 361.
test.each([
  ['2026-01-03T18:00:00Z', 1, 3],
  ['2026-01-04T18:00:00Z', 2, 4],
  ['2026-12-26T18:00:00Z', 52, 360],
  ['2026-12-27T18:00:00Z', 1, 361],
  ['2028-12-31T18:00:00Z', 1, 366],
])('at %s it is week %i and day %i', (time, week, day) => {
  setNow(time);
  expect(MomentTools.GetEasternNowWeekNumber()).toBe(week);
  expect(MomentTools.GetEasternNowYearDayNumber()).toBe(day);
});

test('every day of a span is listed once, over a clock change too', () => {
  // Noon less 7 hours is 5:00 at both ends. Where clocks go forward on 29 March, 72 hours from the
  // start would read 6:00 on the 30th, past the end, and lose that day; calendar days keep 5:00.
  const span = { startDate: new Date(2026, 2, 27, 12), endDate: new Date(2026, 2, 30, 12) };
  expect(MomentTools.GetEasternDays(span)).toEqual(['2026-03-27', '2026-03-28', '2026-03-29', '2026-03-30']);
  expect(MomentTools.GetEasternDays({ ...span, endDate: new Date(2026, 2, 20) })).toEqual([]);
});

test('dates in the zone of the device', () => {
  const tipOff = new Date(2026, 11, 17, 16, 59);
  expect(MomentTools.GetReadableTimestamp(tipOff)).toBe('Dec 17, 2026 at 4:59 PM');
  expect(MomentTools.GetReadableTimestamp('2026-07-04T03:05:00Z', 'America/New_York')).toBe(
    'Jul 3, 2026 at 11:05 PM',
  );
  expect(MomentTools.GetReadableTimestamp('2026-07-04T03:05:00Z', 'Asia/Tokyo')).toBe(
    'Jul 4, 2026 at 12:05 PM',
  );
  // The date library reads a bare date as local midnight, so this stays 1 December west of
  // Greenwich too.
  expect(MomentTools.GetDisplayDateRange('2026-12-01', tipOff)).toBe('Dec 1 - Dec 17, 2026');
  expect(MomentTools.GetDisplayDay(tipOff)).toBe('Thu, Dec 17');
  expect(MomentTools.GetScheduledGameTime(tipOff)).toBe('4:59 PM');
  expect(MomentTools.GetChartTimestampDisplay(tipOff.getTime(), true)).toBe('4PM');
  expect(MomentTools.GetChartTimestampDisplay(tipOff.getTime())).toBe('12/17');
  expect(MomentTools.GetTimezoneDisplay('America/New_York')).toBe('ET');
  expect(MomentTools.GetTimezoneDisplay('Asia/Tokyo')).toBe('GMT+9');

  setNow(new Date(2026, 11, 17, 0, 1));
  expect(MomentTools.GetShortDay(tipOff)).toBeNull();
  expect(MomentTools.GetShortDay(new Date(2026, 11, 16, 23, 59))).toBe('Wed');
});

test('a missing or unreadable time leaves its place empty', () => {
  for (const time of [undefined, null, 'soon']) {
    expect(MomentTools.GetDisplayDate(time)).toBe('');
    expect(MomentTools.GetReadableTimestamp(time, 'America/New_York')).toBe('');
  }
  // Only unreadable text is tried here: a missing time counts as the present in `GetFromNow` and
  // reads "1s".
  expect(MomentTools.GetFromNow('soon')).toBe('');
});

// Each unit is rounded from the full distance and gives way early: 330 days are 10.8 mean months,
// rounded to 11, which is no longer under 11, so years take over.
test.each([
  [0, '1s'],
  [44 * Second, '44s'],
  [45 * Second, '1m'],
  [90 * Second, '2m'],
  [44 * Minute, '44m'],
  [45 * Minute, '1h'],
  [21 * Hour, '21h'],
  [22 * Hour, '1d'],
  [25 * Day, '25d'],
  [26 * Day, '1mo'],
  [300 * Day, '10mo'],
  [330 * Day, '1y'],
  [730 * Day, '2y'],
])('%i ms away reads %s', (distance, text) => {
  setNow('2026-12-18T12:00:00Z');
  expect(MomentTools.GetFromNow(before(distance))).toBe(text);
  expect(MomentTools.GetFromNow(before(-distance))).toBe(text);
});

test.each([
  [-Hour, 'Now', 'Now'],
  [59 * Second, 'Now', 'Now'],
  [60 * Second, '1 minute ago', '1m'],
  [90 * Minute, '1 hour ago', '1h'],
  [47 * Hour, '1 day ago', '1d'],
  [7 * Day - Second, '6 days ago', '6d'],
  [7 * Day, 'December 11', '7d'],
  [365 * Day, 'December 18, 2025', '1y'],
])('%i ms old reads %s, in short %s', (age, text, short) => {
  setNow(new Date(2026, 11, 18, 12));
  expect(MomentTools.GetTimestampDisplay({ timestamp: before(age) })).toBe(text);
  expect(MomentTools.GetTimestampDisplay({ timestamp: before(age), shorthand: true })).toBe(short);
});

test('a countdown runs toward its deadline', () => {
  setNow('2026-12-18T12:00:00Z');
  const closesIn = (distance: number) =>
    MomentTools.GetTimestampDisplay({
      timestamp: before(0),
      now: before(-distance),
      isInFuture: true,
      soonText: 'a few seconds',
      shorthand: true,
    });
  // Past a week the shorthand measures to the deadline, because `isInFuture` is set; measured to
  // `timestamp`, the 9 days would read "1s".
  expect([30 * Second, 3 * Hour, 9 * Day].map(closesIn)).toEqual(['a few seconds', '3h', '9d']);
});

test.each([
  [-Second, 'A few seconds'],
  [45 * Second, '45s'],
  [Hour - Second, '59m 59s'],
  [Hour, '1h'],
  [Hour + Minute, '1h 1m'],
  [3 * Day + 4 * Hour, '3d 4h'],
])('%i ms ahead leaves %s', (distance, text) => {
  setNow('2026-12-18T12:00:00Z');
  expect(MomentTools.GetExactShorthandTimeDisplay({ timestamp: before(-distance) })).toBe(text);
});

test('spans of days in words', () => {
  // A month counts as 30 days: 67 leaves 7, one week. Once there is a month, single days beyond
  // whole weeks are dropped.
  expect([1, 14, 17, 30, 67].map(MomentTools.GetDisplayFromDays)).toEqual([
    '1 day',
    '2 weeks',
    '2 weeks 3 days',
    '1 month',
    '2 months 1 week',
  ]);
});
