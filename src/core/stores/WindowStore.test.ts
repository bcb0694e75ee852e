/*
 * Sets window sizes and insets on the shared `WindowStore` and compares the sizes it derives from
 * them. The store keeps its state between tests, so each sets the dimensions or insets it depends
 * on.
 */
import { reaction, runInAction } from 'mobx';
import { testAs } from '@/core/testAs';
import { WindowStore } from './WindowStore';

function resize(width: number, height: number) {
  runInAction(() => {
    WindowStore.dimensions = { width, height };
  });
}

const notch = { top: 47, bottom: 34, left: 0, right: 0 };

test('sizes on a phone', () => {
  WindowStore.SetInsets(notch);
  resize(390, 844);
  // The height for 16 to 9 shows the rounding: 390 * 9 / 16 is 219.375, and 220 is expected.
  expect(WindowStore).toMatchObject({
    LargeDrawerHeightStyle: { height: 713 },
    MaxDrawerHeightStyle: { maxHeight: 713 },
    MediumDrawerHeightStyle: { height: 594 },
    Aspect16To9Height: 220,
    CompactCardStyle: { width: 167, height: 220 },
    UltraCompactCardWidth: 111,
    UltraCompactCardHeight: 146,
    BannerHeight: 156,
    MaxWidthMessage: 293,
  });
});

test.each([
  { window: 300, compact: { width: 140, height: 184 } },
  { window: 391, compact: { width: 168, height: 221 } },
  { window: 1024, compact: { width: 228, height: 300 } },
])('a compact card in a window $window wide', ({ window, compact }) => {
  // The height is the same in each row, so the differences come from the width.
  resize(window, 800);
  expect(WindowStore.CompactCardStyle).toEqual(compact);
});

test('equal insets and styles tell nobody', () => {
  WindowStore.SetInsets(notch);
  const handleStyle = jest.fn();
  const dispose = reaction(() => WindowStore.VerticalInsetPadding, handleStyle);
  // Only `left` differs, which the vertical padding does not contain, so the reaction must stay
  // silent.
  WindowStore.SetInsets({ ...notch, left: 10 });
  expect(handleStyle).not.toHaveBeenCalled();
  // Here `top` changes the padding. The bottom padding is expected to be 34 even with a bottom
  // inset of 0.
  WindowStore.SetInsets({ ...notch, top: 44, bottom: 0 });
  expect(handleStyle.mock.lastCall?.[0]).toEqual({ paddingTop: 44, paddingBottom: 34 });
  dispose();
});

describe('the web app', () => {
  testAs('web');

  // The content is 620 wide from 1280 on and 560 just below that; a window of 500 is filled
  // completely.
  test.each([
    [1280, 620],
    [1279, 560],
    [500, 500],
  ])('in a browser window %i wide the content is %i wide', (window, width) => {
    resize(window, 900);
    expect(WindowStore.Width).toBe(width);
  });
});
