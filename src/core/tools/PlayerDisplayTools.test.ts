/*
 * Checks which name is shown when parts are missing or blank, and that age counts completed years
 * by a frozen clock.
 */
import { PlayerDisplayTools } from './PlayerDisplayTools';

test.each([
  [{ firstName: 'Alex', lastName: 'Doe' }, 'Alex Doe', 'A. Doe'],
  [{ firstName: '  ', lastName: 'Ronaldo' }, 'Ronaldo', 'Ronaldo'],
  [{ firstName: null, lastName: 'Ronaldo' }, 'Ronaldo', 'Ronaldo'],
  [null, 'Player', 'Player'],
])('%j', (player, name, shortName) => {
  expect(PlayerDisplayTools.GetDisplayName(player)).toBe(name);
  expect(PlayerDisplayTools.GetShortName(player)).toBe(shortName);
});

test('a player is a year older on the birthday, not before', () => {
  jest.useFakeTimers({ now: new Date(2026, 5, 14, 12) });
  expect(PlayerDisplayTools.GetAgeInYears('2000-06-14')).toBe(26);
  // One day short of the birthday the difference is just under 26 years, and `diff` cuts it to 25.
  expect(PlayerDisplayTools.GetAgeInYears('2000-06-15')).toBe(25);
  expect(PlayerDisplayTools.GetAgeInYears('unknown')).toBeNull();
  expect(PlayerDisplayTools.GetAgeInYears(null)).toBeNull();
  jest.useRealTimers();
});
