/*
 * Pins how periods are named across sports, in a full and a short form, and how a play's clock is
 * put into words. One table covers the names and the other the timing, and each row is checked
 * against two methods.
 */
import { SeasonTypes, SportTypes } from '@/constants/SharedConstants';
import { PeriodDisplayTools } from './PeriodDisplayTools';

const { NBA, NCAAM, NFL, NHL, MLB, Soccer, FIFA, Golf, UFC } = SportTypes;
/**
 * Changes hockey's fifth period from "SO" to "2OT".
 */
const playoffs = { seasonType: SeasonTypes.Postseason };

// After the options come the full and the short name. For baseball even an empty `additionalInfo`
// matters: it turns the short form from an ordinal into "Bot 7".
test.each([
  [NBA, 4, {}, '4th', 'Q4'],
  [NBA, 5, { includeQualifier: true }, 'OT', 'OT'],
  [NBA, 7, {}, '3OT', '3OT'],
  [NCAAM, 2, { includeQualifier: true }, '2nd half', 'H2'],
  [NCAAM, 4, {}, '2OT', '2OT'],
  [NFL, 6, {}, 'OT', 'OT'],
  [NHL, 3, { includeQualifier: true }, '3rd period', 'P3'],
  [NHL, 5, {}, 'SO', 'SO'],
  [NHL, 4, playoffs, 'OT', 'OT'],
  [NHL, 5, playoffs, '2OT', '2OT'],
  [MLB, 11, {}, '11', '11th'],
  [MLB, 7, { additionalInfo: {} }, '7', 'Bot 7'],
  [Soccer, 2, {}, 'H2', 'H2'],
  [Soccer, 5, {}, 'PK', 'PK'],
  [Soccer, 6, {}, 'ET', 'ET'],
  [FIFA, 5, {}, 'PK', 'ET'],
  [Golf, 2, {}, 'Round 2', 'R2'],
  [Golf, 5, { isLeaderboard: true }, 'Playoff', 'R4'],
  [UFC, 5, {}, 'R5', 'R5'],
])('%s, period %i with %j, is %s or %s', (sport, period, options, full, short) => {
  expect(PeriodDisplayTools.GetPeriodNameDisplay({ sport, period, ...options })).toBe(full);
  expect(PeriodDisplayTools.GetPeriodNameShortDisplay({ sport, period, ...options })).toBe(short);
});

// A full clock reads as the start of a period and 0:00 as its end, while the soccer row shows the
// play's own detail.
test.each([
  [NFL, 1, 15, 0, 'Start of 1st', '15:00 Q1'],
  [NFL, 1, 0, 0, 'End of 1st · 24-20', 'Q1'],
  [NHL, 2, 20, 7, 'Start of 2nd · 24-20', '20:07 P2'],
  [Soccer, 1, 0, 45, 'Half time', '0:45 H1'],
])('%s, period %i at %i:%i, reads "%s" and "%s"', (sport, period, minutes, seconds, timing, context) => {
  const clock = { timeRemainingMinutes: minutes, timeRemainingSeconds: seconds };
  const play = { sport, period, ...clock, detail: 'Half time', awayTeamScore: 24, homeTeamScore: 20 };
  expect(PeriodDisplayTools.GetFullPeriodTimingDisplay(play)).toBe(timing);
  expect(PeriodDisplayTools.GetGameContextDisplay(play)).toBe(context);
});
