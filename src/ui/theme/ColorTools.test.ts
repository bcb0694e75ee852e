/*
 * Checks the colour arithmetic against fixed results, along with the fallbacks for texts that
 * cannot be read as colours.
 */
import { ColorTools } from './ColorTools';

// Swapping the blue and the purple changes the distance, as the first colour's chroma scales the
// gaps. Alpha digits are cut off, and 0 also stands for an unreadable colour.
test.each([
  ['#000000', '#FFFFFF', 100],
  ['#0483D7', '#7856ff', 26.9],
  ['#7856ff', '#0483D7', 18.9],
  ['#0483D7', '#FFFFFF', 49.4],
  ['#0483D7BB', '#0483D7', 0],
  ['#FFF', '#000000', 0],
  [null, '#000000', 0],
])('%s and %s lie %d apart', (colorA, colorB, distance) => {
  expect(ColorTools.GetColorSimilarity(colorA, colorB)).toBeCloseTo(distance, 1);
});

test('shades and blends, and what becomes of texts that are no colour', () => {
  expect(ColorTools.Lighten('#0483D7', 0.3)).toBe('#4FA8E3');
  expect(ColorTools.Darken('#0483D7', 0.3)).toBe('#035C97');
  expect(ColorTools.Lighten('0483D7', 0.3)).toBe('#FFFFFF');
  expect(ColorTools.Darken('#0483D7BB', 0.3)).toBe('#000000');
  // Red goes nine tenths of the way from 4 to 213: 192.1, written C0.
  expect(ColorTools.Blend('#0483D7', '#d5dee0', 0.9)).toBe('#C0D5DF');
  expect(ColorTools.Blend('#abc', '#000000')).toBe('#AABBCC');
  // Unreadable colours are not mixed: from 0.5 on the second text is returned, below that the
  // first.
  expect(ColorTools.Blend('red', '#000000', 0.5)).toBe('#000000');
  expect(ColorTools.Blend('red', '#000000', 0.4)).toBe('red');
});

test('of several pairs the first that can be told apart well is taken', () => {
  const near = ['#0483D7', '#0363A3'] as const;
  // About 50 apart, just past the limit of 48, so the later black and white pair is not taken.
  const far = ['#000000', '#777777'] as const;
  expect(ColorTools.GetLargestColorDifference([near, far, ['#000000', '#FFFFFF']])).toMatchObject({
    colorB: '#777777',
  });
  expect(ColorTools.GetLargestColorDifference([])).toBeNull();
});

test.each([
  ['#A14500', '#FFFFFF'],
  ['#00764A', '#FFFFFF'],
  ['#48A4E2', '#000000'],
  ['#CCA100', '#000000'],
])('text on %s is %s', (ground, text) => {
  expect(ColorTools.GetTextOn(ground)).toBe(text);
});

// The shades go towards white or black in steps of a fifth: the first row needs two, the last
// none.
test.each([
  ['#0C2340', '#000000', '#6D7B8C'],
  ['#B5432CFF', '#1A1A1A', '#C46956'],
  ['#FFB612', '#FFFFFF', '#996D0B'],
  ['#D9D9D9', '#000000', '#D9D9D9'],
])('%s is read on %s as %s', (color, ground, shade) => {
  expect(ColorTools.GetReadable(color, ground)).toBe(shade);
});
