/*
 * Pins down the wording of birthplaces and team years, above all what is left out when a part is
 * missing.
 */
import { birthOf, yearsOf } from './bioTexts';

// The state counts just beside a city: "ON" with "Canada" gives the country, and "OR" alone gives
// the date by itself.
test.each([
  [{ birthCity: 'Salem', birthState: 'OR', birthCountry: 'USA' }, 'Mar 5, 1999 · Salem, OR'],
  [{ birthCity: 'Lyon', birthCountry: 'France' }, 'Mar 5, 1999 · Lyon'],
  [{ birthState: 'ON', birthCountry: 'Canada' }, 'Mar 5, 1999 · Canada'],
  [{ birthState: 'OR' }, 'Mar 5, 1999'],
])('born in %j reads %s', (place, text) => {
  expect(birthOf({ birthDate: '1999-03-05', ...place })).toBe(text);
});

// A current stint reads "Now" even when an end season is given.
test.each([
  ['2020', false, '2016-20'],
  ['2020', true, '2016-Now'],
  [undefined, false, '2016'],
])('years with a team until %s (current: %s) read %s', (seasonEnd, isCurrent, text) => {
  expect(yearsOf({ seasonStart: '2016', seasonEnd }, isCurrent)).toBe(text);
});
