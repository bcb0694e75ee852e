/*
 * Checks which word stands before the caret and whether it asks for a mention or an emoji.
 */
import { InlineTypes } from '@/constants/SharedConstants';
import { getActiveInfo, getInlineInfo } from './inlineText';

const { Mention, Emoji } = InlineTypes;

test.each([
  ['nice one @ma|', { type: Mention, value: 'ma' }],
  ['@|', { type: Mention, value: '' }],
  ['first\n:fi|re', { type: Emoji, value: 'fi' }],
  ['mara@kivo|', null],
  ['@mara |', null],
  ['|@mara', null],
  ['|', null],
])('with the caret at the bar, %j asks for %j', (marked, expected) => {
  const active = getActiveInfo(marked.replace('|', ''), marked.indexOf('|'));
  expect(getInlineInfo(active?.word)).toEqual(expected);
});

test('a caret that was reported before the text shrank counts as at its end', () => {
  // The caret of 40 is clipped to the length, 5.
  expect(getActiveInfo('hi @m', 40)).toEqual({ word: '@m', index: 3 });
});
