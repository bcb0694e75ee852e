/*
 * Checks which group is picked when the asked one fits, is gone, does not fit the entity's keys,
 * or when none fits.
 */
import { chooseGroup } from './chooseGroup';

const hoops = { id: 1, name: 'Hoops', keys: ['NBA'] };
/**
 * Names no keys, and is expected to fit NBA and MLB alike.
 */
const owls = { id: 2, name: 'Owls' };

test.each([
  ['the one asked for, also by a link', [hoops, owls], '2', ['NBA'], owls],
  ['the first, after leaving the one asked for', [hoops, owls], 9, undefined, hoops],
  ['another, where the keys do not fit', [hoops, owls], 1, ['MLB'], owls],
  ['none, where no keys fit', [hoops], 1, [], undefined],
])('the group is %s', (_case, groups, askedId, keys, expected) => {
  expect(chooseGroup(groups, askedId, keys)).toBe(expected);
});
