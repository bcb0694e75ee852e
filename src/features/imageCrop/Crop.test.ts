/*
 * Checks the crop's arithmetic on one photo: where it starts for several wanted shapes, and where
 * it ends after zooming and pushing it past the edges.
 */
import { Crop } from './Crop';

const photo = { width: 1600, height: 1000 };

// For 402 by 874 the width is 1000 * 402 / 874 = 459.95, cut down to 459, and x is (1600 - 459.95)
// / 2, cut down to 570.
test.each([
  [300, 300, { x: 300, y: 0, width: 1000, height: 1000 }],
  [800, 320, { x: 0, y: 180, width: 1600, height: 640 }],
  [402, 874, { x: 570, y: 0, width: 459, height: 1000 }],
])('for %i by %i it begins with all that fits, in the middle', (width, height, region) => {
  expect(new Crop(photo, { width, height }).wholeRegion).toEqual(region);
});

test('it zooms about its middle, and stays on the photo however it is moved and zoomed', () => {
  const crop = new Crop(photo, { width: 300, height: 300 });
  crop.zoomTo(2);
  expect(crop.region).toEqual({ x: 550, y: 250, width: 500, height: 500 });
  crop.moveBy(5000, -5000);
  expect(crop.region).toMatchObject({ x: 1100, y: 0 });
  // 0.2 is raised to 1. The width grows from 500 to 1000, so x goes from 1100 to 850 and is then
  // held at 600.
  crop.zoomTo(0.2);
  expect(crop.region).toEqual({ x: 600, y: 0, width: 1000, height: 1000 });
});
