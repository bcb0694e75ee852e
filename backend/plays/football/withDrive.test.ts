/** @jest-environment node */
import { SportTypes } from '../../../src/constants/SharedConstants';
import { passChartOf } from '../../boxScorePages/passChartOf';
import { Directory } from '../../directory/Directory';
import { Schedule } from '../../games/Schedule';
import { withDrive } from './withDrive';

const now = Date.parse('2026-03-14T22:00:00Z');
const [match] = new Schedule(new Directory(), 7, now).matchesOn(SportTypes.NFL, '2026-03-12', now);
/**
 * Made once and shared by the tests below, which only read it.
 */
const pages = match.plays.map((play) => withDrive(match, play));

test('the ball of every replay goes as far as the play says, towards the goal that is attacked', () => {
  // Plays without a snap have no telemetry. The count keeps the loop from passing because it had
  // nothing to check.
  const replayed = pages.filter(({ expandedInfo }) => expandedInfo?.telemetry);
  expect(replayed.length).toBeGreaterThan(50);
  for (const { expandedInfo, additionalInfo, primaryPlayerId } of replayed) {
    const { players = [], lineOfScrimmageX = 0 } = expandedInfo?.playParticipation ?? {};
    const { yardsToEndzone = 0, totalYardsGained } = additionalInfo ?? {};
    // The offence stands behind the line, so the side on which its first player is found tells the
    // direction.
    const direction = Math.sign(lineOfScrimmageX - (players.find(({ isOffense }) => isOffense)?.x ?? 0));
    // A line at 85 with 25 yards to go must give 110, and one at 35 must give 10.
    expect(lineOfScrimmageX + direction * yardsToEndzone).toBe(direction > 0 ? 110 : 10);
    expect(players).toHaveLength(22);
    expect(players.filter(({ id }) => id === primaryPlayerId)).toHaveLength(1);
    // JSON writes NaN and Infinity as null, so this finds any coordinate that went wrong in the
    // reckoning.
    expect(JSON.stringify(expandedInfo?.telemetry)).not.toContain('null');

    const end = expandedInfo?.telemetry?.frames?.at(-1)?.objectTelemetries?.ball?.x ?? 0;
    if (totalYardsGained !== undefined)
      expect(end).toBeCloseTo(lineOfScrimmageX + direction * totalYardsGained);
  }
});

test('the drive of a touchdown is the one that its card tells of', () => {
  const touchdowns = pages.filter(({ points }) => points === 6);
  expect(touchdowns).not.toEqual([]);
  // The card's label is made elsewhere, so this holds both wordings and both counts of plays and
  // yards together.
  for (const { display, expandedInfo } of touchdowns)
    expect(`Drive: ${expandedInfo?.driveLabel}`).toBe(display.extra?.[0].label);
});

test('the chart of a passer has each pass of the box score', () => {
  const [passer, runner] = match.home.players;
  const { cmp = 0, att = 0 } = match.book.totalOf(passer);
  expect(passChartOf(match, passer)?.completePasses).toHaveLength(cmp);
  // Whatever was thrown and not completed belongs here: 20 of 31 leaves 11.
  expect(passChartOf(match, passer)?.incompletePasses).toHaveLength(att - cmp);
  expect(passChartOf(match, runner)).toBeUndefined();
});
