/*
 * Checks which way a football picture is turned and where players land in it, with plain numbers
 * and no rendering. One table places two players through their own cropped window; the other feeds
 * replays with differing knowledge of the sides.
 */
import type { Telemetry } from '@/api/records/footballPlays';
import { calculateCroppedBounds, placeIn, replayWindow } from './fieldWindow';

test.each([
  ['yard 120', 30, 40, 'right'],
  ['yard 0', 40, 30, 'left'],
])('an offence that attacks %s lines up below the defence', (_, offenseX, defenseX, side) => {
  const players = [
    { isOffense: true, x: offenseX, y: 10 },
    { isOffense: false, x: defenseX, y: 40 },
  ];
  // From x 30 and 40 the margin is 2.4, the larger of 1 and 2% of 120, so the window spans 27.6 to
  // 42.4, which is 14.8 yards.
  const [offense, defense] = players.map((player) => placeIn(player, calculateCroppedBounds(players)));
  expect(offense.top).toBeCloseTo(12.4 / 14.8);
  expect(defense.top).toBeCloseTo(2.4 / 14.8);
  expect(offense.left > defense.left ? 'right' : 'left').toBe(side);
});

const frames = [{ teamTelemetries: { 1: { 11: { x: 30, y: 5 } }, 2: { 21: { x: 40, y: 5 } } } }];

// The second row has usable frames too: a filled participation map rules them out even when it
// names one side.
test.each<[string, Telemetry, number | undefined, boolean]>([
  ['by its players', { playerParticipationMap: { 11: { isOffense: true, x: 30 }, 21: { x: 40 } } }, 2, true],
  ['not by one side alone', { frames, playerParticipationMap: { 11: { isOffense: true, x: 30 } } }, 1, false],
  ['by the first frame without players', { frames }, 1, true],
  ['not for the team that attacks yard 0', { frames }, 2, false],
  ['not without a team in possession', { frames }, undefined, false],
])('a replay is turned %s', (_, telemetry, possessionTeamId, shouldFlip) => {
  expect(replayWindow(telemetry, possessionTeamId).shouldFlip).toBe(shouldFlip);
});
