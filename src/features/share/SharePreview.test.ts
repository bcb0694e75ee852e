/*
 * Checks the preview's size in a window 390 wide for an unknown, a wide and a tall ratio.
 */
import { previewSize } from './SharePreview';

test.each([
  ['not measured yet', null, { width: 325, height: 100 }],
  ['wide', 0.6, { width: 325, height: 195 }],
  ['tall', 3, { width: 100, height: 300 }],
])('a picture that is %s fits the drawer', (_, ratio, size) => {
  expect(previewSize(390, ratio)).toEqual(size);
});
