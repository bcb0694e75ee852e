/*
 * Blanks and signs without a picture give an empty text; joined emoji stay whole.
 */
import { visibleText } from './visibleText';

test.each([
  [' Anna ', 'Anna'],
  [' \n', ''],
  ['\u200b\u200b', ''],
  ['\u2060 \u00ad\ufeff', ''],
  ['👩‍👧', '👩‍👧'],
  [null, ''],
])('%j is seen as %j', (text, seen) => {
  expect(visibleText(text)).toBe(seen);
});
