/*
 * Checks which reason, if any, warningOf gives for a player.
 */
import { warningOf } from './warningOf';

const threshold = { timeThreshold: 10, timeThresholdLabel: 'minutes' };

// The third row sits exactly on the threshold, where 10 >= 10 means no warning.
test.each([
  [{ injuryStatus: 'Questionable' }, threshold, 'Okafor is listed as Questionable.'],
  [{ injuryStatus: 'Probable', firstName: 'Bea' }, threshold, 'Bea is averaging under 10 minutes a game.'],
  [{ seasonAverages: { timePerGame: 10 } }, threshold, undefined],
  [{}, {}, undefined],
])('%j under %j warns: %s', (fields, given, reason) => {
  // Without a warning the optional chain yields undefined, which the last two rows expect.
  const warning = warningOf({ id: 1, sport: 'NBA', lastName: 'Okafor', ...fields }, given);
  expect(warning?.text.split(' Are you sure')[0]).toBe(reason);
});
