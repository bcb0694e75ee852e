/*
 * Guards the rules for shared values by walking the module's exports, so a new enumeration is
 * checked without being listed here.
 */
import * as SharedConstants from './SharedConstants';
import { GroupPermissions, SportFeatures } from './SharedConstants';

// Records keyed by an enumeration, not enumerations.
const tables = [
  'FinalGameStatuses',
  'InlineTriggerToType',
  'NonePrivacySettingTypes',
  'SocketRoomsForSocket',
  'SportToStatTypes',
];

const enumerations = Object.entries(SharedConstants).filter(
  (entry): entry is [string, Record<string, string | number>] =>
    typeof entry[1] === 'object' && !Array.isArray(entry[1]) && !tables.includes(entry[0]),
);

test('values are distinct, and texts survive being joined, put in a path and used as keys', () => {
  const punctuated = ['InlineTriggers', 'ServerHeaders', 'TimeZones'];
  const faults = enumerations.flatMap(([name, members]) => {
    const values = Object.values(members);
    // The lookahead rejects text made up of digits alone: "1B" passes, "12" does not.
    const unsafe = values.filter(
      (value) => typeof value === 'string' && !/^(?!\d+$)[A-Za-z\d]+$/.test(value),
    );
    // Punctuated enumerations skip the character check but must still have distinct values.
    return [
      ...(new Set(values).size < values.length ? [`${name} repeats a value`] : []),
      ...(punctuated.includes(name) ? [] : unsafe.map((value) => `${name}: "${value}"`)),
    ];
  });
  expect(faults).toEqual([]);
});

test.each([
  ['GroupPermissions', GroupPermissions],
  ['SportFeatures', SportFeatures],
])('%s are single bits', (_name, members) => {
  const bits = Object.values(members);
  // Order counts too: the third member must be 4, so append new bits at the end.
  expect(bits).toEqual(bits.map((_, index) => 2 ** index));
});
